using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc />
public sealed class BrindleMatchmakingModel : IBrindleMatchmakingModel
{
    public IProperty<BrindleRoom> ActiveRoom() => throw new NotImplementedException();

    public IProperty<GameEvent> GameStartedEvent() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> MainPlayer() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> OpponentPlayer() => throw new NotImplementedException();

    public ISource OnSearchPaused() => throw new NotImplementedException();

    public void Connect() => throw new NotImplementedException();

    public void Disconnect() => throw new NotImplementedException();

    public void PauseGameSearch() => throw new NotImplementedException();

    public void ResumeGameSearch() => throw new NotImplementedException();

    public void Login() => throw new NotImplementedException();

    public void FindGame(GameId gameId) => throw new NotImplementedException();

    public void StartBotMatch() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
