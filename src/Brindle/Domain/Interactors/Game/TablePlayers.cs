/*
 * Keeps two players up to date from the repository's streams: Follow subscribes to both, and
 * Forget puts both players back to None. Disposing what Follow returns ends the updates but leaves
 * the last players in place.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>The player of this device and the one he plays with.</summary>
internal sealed class TablePlayers(IGameRepository gameRepository)
{
    private readonly BehaviorProperty<BrindlePlayer> _main = new(BrindlePlayer.None);
    private readonly BehaviorProperty<BrindlePlayer> _opponent = new(BrindlePlayer.None);

    public IProperty<BrindlePlayer> Main => _main;

    /// <summary>Stays known after he has left.</summary>
    public IProperty<BrindlePlayer> Opponent => _opponent;

    public IDisposable Follow() => new CompositeDisposable(
        gameRepository.GetPlayersState().Subscribe(SetOpponent),
        gameRepository.GetLocalPlayersState().Subscribe(_main.Set));

    /// <summary>
    /// Leaves the subscriptions alone, so a later update fills the players in again.
    /// </summary>
    public void Forget()
    {
        _main.Set(BrindlePlayer.None);
        _opponent.Set(BrindlePlayer.None);
    }

    private void SetOpponent(List<BrindlePlayer> players)
    {
        // Takes the first player who is not me; a list without one keeps the last opponent.
        if (players.Find(static player => !player.IsMe) is { } opponent)
            _opponent.Set(opponent);
    }
}
