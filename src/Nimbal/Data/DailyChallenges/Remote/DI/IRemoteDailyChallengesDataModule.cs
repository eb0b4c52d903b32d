/*
 * Exposes the cloud repositories for days' results and months' summaries through providers, so
 * callers depend on interfaces alone.
 */
using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote.DI;

/// <summary>Hands out the daily challenges' cloud repositories.</summary>
public interface IRemoteDailyChallengesDataModule
{
    IProvider<IRemoteDcDaysResultsRepository> GetRemoteDcDayResultsRepositoryProvider();

    IProvider<IRemoteDcMonthsSummariesRepository> GetRemoteDcMonthsSummariesRepositoryProvider();
}
