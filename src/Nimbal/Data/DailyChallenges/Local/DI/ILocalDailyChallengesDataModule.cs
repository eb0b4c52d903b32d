/*
 * Gives access to the repositories for daily challenges: results of days and months, rewards,
 * saved games, summaries and the configured months. Each comes behind its own provider, so a
 * caller can take just those it needs.
 */
using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local.DI;

/// <summary>Hands out the daily challenges' local repositories.</summary>
public interface ILocalDailyChallengesDataModule
{
    IProvider<ILocalDcMonthsResultsRepository> GetLocalDcMonthsResultsRepositoryProvider();

    IProvider<ILocalDcUsersMonthsRewardsRepository> GetLocalDcUsersMonthsRewardsRepositoryProvider();

    IProvider<ILocalDcDaysResultsRepository> GetLocalDcDaysResultsRepositoryProvider();

    IProvider<ILocalDcGamesSavesRepository> GetLocalDcGameSavesRepositoryProvider();

    IProvider<ILocalDcMonthsSummariesRepository> GetLocalDcMonthsSummariesRepositoryProvider();

    IProvider<IDcMonthsRepositorty> GetDcMonthsRepositortyProvider();
}
