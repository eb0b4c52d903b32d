using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Copies all months of the cloud into the local records.</summary>
public interface IPullDcMonthsSummariesUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PullDcMonthsSummariesUseCase(
    IDatabase database,
    ILocalDcMonthsResultsRepository localDcMonthsResultsRepository,
    ILocalDcUsersMonthsRewardsRepository localDcUsersMonthsRewardsRepository,
    IRemoteDcMonthsSummariesRepository remoteDcMonthsSummariesRepository)
    : IPullDcMonthsSummariesUseCase
{
    private readonly PulledDcMonths _pulledMonths =
        new(localDcMonthsResultsRepository, localDcUsersMonthsRewardsRepository);

    public async Task<int> Execute(UserIdArgument args)
    {
        var summaries = await remoteDcMonthsSummariesRepository.GetRemoteDcMonthsSummaries(args.UserId);
        database.InTransaction(() => _pulledMonths.Store(args.UserId, summaries));
        return 0;
    }
}
