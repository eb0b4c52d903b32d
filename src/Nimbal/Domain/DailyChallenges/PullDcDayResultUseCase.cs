using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Which day of whom is pulled.</summary>
public readonly record struct PullDcDayResultUseCaseArgs(string UserId, long DayTimestamp);

/// <summary>Copies one day of the cloud into the local records.</summary>
public interface IPullDcDayResultUseCase : IAsyncCommand<int, PullDcDayResultUseCaseArgs>;

/// <inheritdoc />
public sealed class PullDcDayResultUseCase(
    PulledDcDays pulledDays,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository)
    : IPullDcDayResultUseCase
{
    public async Task<int> Execute(PullDcDayResultUseCaseArgs args)
    {
        if (await remoteDcDaysResultsRepository.GetRemoteDcDayResult(args.UserId, args.DayTimestamp) is { } result)
            pulledDays.Store(args.UserId, [result]);
        return 0;
    }
}
