using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>Decides whether the player may begin a game.</summary>
public interface IStartGameModel : IDisposable
{
    /// <summary>The answers to <see cref="StartGame"/>; that to the last request only.</summary>
    ISource<StartGameResult> OnStartGameResult();

    /// <summary>Only looks, and tells nobody else.</summary>
    Task<StartGameResult> CanStartGame(BrindleGameId gameId);

    void StartGame(BrindleGameId gameId);

    /// <summary>The game that waits for the player's return, if any.</summary>
    Task<RunningGame?> FindRunningGame();
}
