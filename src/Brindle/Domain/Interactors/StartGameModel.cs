using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class StartGameModel : IStartGameModel
{
    public ISource<StartGameResult> OnStartGameResult() => throw new NotImplementedException();

    public Task<StartGameResult> CanStartGame(BrindleGameId gameId) => throw new NotImplementedException();

    public void StartGame(BrindleGameId gameId) => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
