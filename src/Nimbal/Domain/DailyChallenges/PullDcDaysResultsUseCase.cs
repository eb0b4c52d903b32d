using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Which days of whom are pulled: those of whole months.</summary>
public readonly record struct PullDcDaysResultsUseCaseArgs(string UserId, long StartDate, long EndDate);

/// <summary>Copies a range of days of the cloud into the local records.</summary>
public interface IPullDcDaysResultsUseCase : IAsyncCommand<int, PullDcDaysResultsUseCaseArgs>;

/// <inheritdoc />
public sealed class PullDcDaysResultsUseCase(
    PulledDcDays pulledDays,
    DcMonthsCount monthsCount,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository)
    : IPullDcDaysResultsUseCase
{
    public async Task<int> Execute(PullDcDaysResultsUseCaseArgs args)
    {
        pulledDays.Store(
            args.UserId, await remoteDcDaysResultsRepository.GetRemoteDcDaysResults(args.UserId, args.StartDate, args.EndDate));
        for (var month = UnixTime.GetDateTime(args.StartDate); month < UnixTime.GetDateTime(args.EndDate); month = month.AddMonths(1))
            monthsCount.Update(args.UserId, month);
        return 0;
    }
}
