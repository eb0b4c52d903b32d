using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>Finds somebody to play with, and a bot when nobody is there.</summary>
public interface IBrindleMatchmakingModel : IDisposable
{
    IProperty<BrindleRoom> ActiveRoom();

    IProperty<GameEvent> GameStartedEvent();

    IProperty<BrindlePlayer> MainPlayer();

    IProperty<BrindlePlayer> OpponentPlayer();

    ISource OnSearchPaused();

    void Connect();

    /// <summary>Ends the search for good: this model finds no other game.</summary>
    void Disconnect();

    void PauseGameSearch();

    void ResumeGameSearch();

    /// <summary>Shows the others who this device's player is.</summary>
    void Login();

    void FindGame(GameId gameId);

    /// <summary>Stops waiting for people.</summary>
    void StartBotMatch();
}
