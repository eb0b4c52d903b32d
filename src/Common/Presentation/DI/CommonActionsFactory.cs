using Kestrova.Common.Domain.Actions;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public sealed class CommonActionsFactory(ICommonRepositoriesFactory repositoriesFactory) : ICommonActionsFactory
{
    public IStartApplicationSessionAction CreateStartApplicationSessionAction() => new StartApplicationSessionAction(
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreateDailyDataRepository());
}
