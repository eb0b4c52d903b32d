/*
 * Builds the list of a player's months in order of time, with one entry for each month of the
 * range. The remote source first pulls the cloud's months into the local records, and from there
 * both sources take the same path. Stored months are indexed by their timestamp, the range is
 * derived from the lowest and highest of these and from today, and each month without a stored one
 * is filled with an empty summary.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges;
using Kestrova.Nimbal.Data.DailyChallenges.Local;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Whose months are wanted, and from where.</summary>
public readonly record struct GetDcMonthsSummariesUseCaseArgs(string UserId, DataSource DataSource);

/// <summary>Builds a calendar without gaps, from January of the year of the first played month to this month.</summary>
public interface IGetDcMonthsSummariesUseCase
    : IAsyncCommand<IReadOnlyList<DcMonthSummary>, GetDcMonthsSummariesUseCaseArgs>;

/// <inheritdoc />
public sealed class GetDcMonthsSummariesUseCase(
    IDcMonthsRepositorty dcMonthsRepositorty,
    ILocalDcMonthsSummariesRepository localDcMonthsSummariesRepository,
    IPullDcMonthsSummariesUseCase pullDcMonthsSummariesUseCase,
    IFactory<DcMonthSummary, EmptyDcMonthSummaryFactoryArgs> emptyDcMonthSummaryFactory,
    IFactory<DcMonthSummary, DcMonthSummaryFromLocalEntityFactoryArgs> dcMonthSummaryFromLocalEntityFactory)
    : IGetDcMonthsSummariesUseCase
{
    public async Task<IReadOnlyList<DcMonthSummary>> Execute(GetDcMonthsSummariesUseCaseArgs args)
    {
        if (args.DataSource == DataSource.Remote)
            await pullDcMonthsSummariesUseCase.Execute(new(args.UserId));

        // Keyed by month number, since both the stored rows and the empty months below need the
        // reward of their calendar month.
        var rewardItems = dcMonthsRepositorty.GetDcMonths().ToDictionary(month => month.Id, month => month.RewardCatalogItem);
        // A row that fails its signature check stays in this dictionary as an empty summary, so it
        // still counts for the range. Two rows with the same month timestamp would make
        // ToDictionary throw.
        var played = localDcMonthsSummariesRepository.GetLocalDcMonthsSummaries(args.UserId)
            .Select(summary => dcMonthSummaryFromLocalEntityFactory.Create(new(summary, rewardItems[summary.Result.DcMonthResult.MonthId])))
            .ToDictionary(summary => summary.MonthTimestamp);

        // The player's own month: in Auckland it is January while the rest of the world still has December.
        var today = UnixTime.GetDateTime(WallClock.Now.GetMonthTimestamp());
        // Min and Max throw on an empty sequence, so a player without stored months gets the
        // current month as both ends.
        var first = played.Count == 0 ? today : UnixTime.GetDateTime(played.Keys.Min());
        // A stored month later than the current one moves the end forward, so it is not cut off.
        var last = played.Count == 0 ? today : UnixTime.GetDateTime(Math.Max(played.Keys.Max(), today.GetTimestamp()));

        List<DcMonthSummary> calendar = [];
        // With November 2023 as the first stored month and February 2024 as today, this runs from
        // January 2023 to February 2024 and gives 14 entries.
        for (var month = new DateTime(first.Year, 1, 1); month <= last; month = month.AddMonths(1))
        {
            var timestamp = month.GetMonthTimestamp();
            calendar.Add(played.TryGetValue(timestamp, out var summary)
                ? summary
                : emptyDcMonthSummaryFactory.Create(new(args.UserId, timestamp, rewardItems[month.Month])));
        }

        return calendar;
    }
}
