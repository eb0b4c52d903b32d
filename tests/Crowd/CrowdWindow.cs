/*
 * Keeps what one player's window has seen of its games, for the player to ask about later. The
 * table's events feed it: a start adds a deal, an end files the final state under the latest deal.
 * It also serves as the host repository of the models it opens, and reports the host as reachable
 * every time.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Tests.Data.Rooms;

namespace Kestrova.Crowd;

/// <summary>A player's window: his table, and the games that he sees begin and end there.</summary>
internal sealed class CrowdWindow : IHostRepository
{
    private readonly List<string> _deals = [];
    private readonly Dictionary<string, GameState> _endings = [];

    public CrowdWindow(SeatedPlayer seat, Action<GameEvent> note)
    {
        Seat = seat;
        Games = new(seat.Table);
        seat.Table.OnGameEvent.Subscribe(OnGameEvent);
        seat.Table.OnGameEvent.Subscribe(note);
    }

    public SeatedPlayer Seat { get; }

    public GameRepository Games { get; }

    /// <summary>The first tiles of the latest game, by which it is known.</summary>
    public string Deal => _deals.Count > 0 ? _deals[^1] : "";

    public GameState? FindEnding(string deal) => _endings.GetValueOrDefault(deal);

    /// <summary>
    /// The caller owns the connected model and has to dispose of it when the game is left.
    /// </summary>
    public RemoteGameModel OpenTable()
    {
        var model = new RemoteGameModel(Games, this);
        model.Connect();
        return model;
    }

    public Task<bool> GetHostReachability() => Task.FromResult(true);

    private void OnGameEvent(GameEvent gameEvent)
    {
        // Relies on the start coming before the end; an end without one would be filed under the
        // empty deal.
        if (gameEvent.Id == GameEventId.GameStart)
            _deals.Add(SeatedPlayer.BoardOf(gameEvent.DataSnapshot!));
        else if (gameEvent.Id == GameEventId.GameOver)
            _endings[Deal] = gameEvent.DataSnapshot!;
    }
}
