/*
 * Assembles the action that starts an application session, taking its repositories from one
 * factory and its logging functions from the other. The action is only built here; running it is
 * up to the caller.
 */
using Kestrova.Common.Domain.Actions;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public sealed class CommonActionsFactory(ICommonFunctionsFactory functionsFactory, ICommonRepositoriesFactory repositoriesFactory) : ICommonActionsFactory
{
    /// <summary>
    /// With CommonFunctionsFactory behind it, one call makes 40 repositories: five for the action
    /// itself and seven for each of the five log functions. Firebase, player prefs and session data
    /// are thus made six times each, and the instances share no fields of their own.
    /// </summary>
    public IStartApplicationSessionAction CreateStartApplicationSessionAction() => new StartApplicationSessionAction(
        repositoriesFactory.CreateUserRetentionRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreateDailyDataRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        functionsFactory.CreateLogNDayRetentionFunction(),
        functionsFactory.CreateLogRDayRetentionFunction(),
        functionsFactory.CreateLogSDayRetentionFunction(),
        functionsFactory.CreateLogAppOpenFunction(),
        functionsFactory.CreateLogFirstAppOpenFunction());
}
