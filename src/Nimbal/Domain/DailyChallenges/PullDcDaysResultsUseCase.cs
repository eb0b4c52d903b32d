using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Which days of whom are pulled.</summary>
public readonly record struct PullDcDaysResultsUseCaseArgs(string UserId, long StartDate, long EndDate);

/// <summary>Copies a range of days of the cloud into the local records.</summary>
public interface IPullDcDaysResultsUseCase : IAsyncCommand<int, PullDcDaysResultsUseCaseArgs>;

/// <inheritdoc />
public sealed class PullDcDaysResultsUseCase(
    IDatabase database,
    ILocalDcDaysResultsRepository localDcDaysResultsRepository,
    ILocalDcGamesSavesRepository localDcGamesSavesRepository,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository)
    : IPullDcDaysResultsUseCase
{
    private readonly PulledDcDays _pulledDays = new(database, localDcDaysResultsRepository, localDcGamesSavesRepository);

    public async Task<int> Execute(PullDcDaysResultsUseCaseArgs args)
    {
        _pulledDays.Store(
            args.UserId, await remoteDcDaysResultsRepository.GetRemoteDcDaysResults(args.UserId, args.StartDate, args.EndDate));
        return 0;
    }
}
