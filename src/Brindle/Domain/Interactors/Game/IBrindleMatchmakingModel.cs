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

    /// <summary>The player wants to meet people, and nobody can be reached any more; or the game that he came back to is over.</summary>
    ISource OnServerLost();

    void Connect();

    /// <summary>Ends the search for good: this model finds no other game.</summary>
    void Disconnect();

    void PauseGameSearch();

    void ResumeGameSearch();

    /// <summary>Shows the others who this device's player is.</summary>
    void Login();

    void FindGame(GameId gameId);

    /// <summary>Goes on with a game that the player has begun already.</summary>
    void ReturnToGame(string roomId);

    /// <summary>Stops waiting for people.</summary>
    void StartBotMatch();
}
