using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges.Local;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Counts the days of a month, after a game and after a pull alike: a month may be finished on two devices.</summary>
public sealed class DcMonthsCount(
    ILocalDcDaysResultsRepository localDaysResults, ILocalDcMonthsResultsRepository localMonthsResults)
{
    public static (long Start, long End) GetRange(DateTime month) =>
        (month.GetMonthTimestamp(), new DateTime(month.Year, month.Month, 1).AddMonths(1).GetMonthTimestamp());

    /// <summary>Stores what the days give, and marks it for the cloud when it is news.</summary>
    public void Update(string userId, DateTime month)
    {
        var (start, end) = GetRange(month);
        var progress = localDaysResults.GetDcDaysProgress(userId, start, end);
        var stored = localMonthsResults.GetLocalDcMonthResult(userId, start);
        if (progress == (stored is { } known && LocalDcMonthResultAuthenticator.IsAuthentic(known) ? GetProgress(known) : default))
            return;

        var now = UnixTime.GetUnixTimestamp();
        var daysTotal = month.GetDaysInMonth();
        var state = progress.DaysCompleted == daysTotal ? DcMonthState.Completed : DcMonthState.InProgress;
        var result = new DcMonthResult(
            userId, start, month.Month, state, daysTotal, progress.DaysCompleted, progress.DaysInProgress, now, now);
        localMonthsResults.AddOrUpdateDcMonthResult([LocalDcMonthResult.Sign(result, isDirty: true)]);
    }

    private static DcDaysProgress GetProgress(LocalDcMonthResult row) =>
        new(row.DcMonthResult.DaysInProgress, row.DcMonthResult.DaysCompleted);
}
