using System.Text.Json;
using Kestrova.Common.Data.Game;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A room's own copy of the game, which knows what is allowed, and the commands that led to it.</summary>
internal sealed class RoomGame
{
    private readonly BrindleGameService _copy = new(new LocalTableChannel(), new SystemGameClock(), isWatched: false);
    private readonly List<RoomMessage> _log = [];
    private readonly TimeProvider _clock;
    private int _created;
    private DateTimeOffset _turnStart;

    public RoomGame(IEnumerable<RoomMessage> log, TimeProvider clock)
    {
        (_clock, _turnStart) = (clock, clock.GetUtcNow());
        foreach (var message in log)
        {
            _copy.HandleRemoteGameCommand(message.Command);
            Keep(message, GameCommand.DeserializeCommandSignature(message.Command).Command);
        }
    }

    public bool IsPlaying => _copy.IsPlaying;

    public GameId Variant => _copy.ActiveGame;

    /// <summary>The commands that are still of use.</summary>
    public IReadOnlyList<RoomMessage> Log => _log;

    /// <summary>How long the present turn has lasted. A server that is started anew counts from its start.</summary>
    public TimeSpan TurnTime => _clock.GetUtcNow() - _turnStart;

    /// <summary>The number of the latest command; 0 before the first one.</summary>
    public long Last => _log.Count > 0 ? _log[^1].Number : 0;

    /// <returns>None when the rules don't allow it.</returns>
    public RoomMessage? TryPlay(string command, GameCommandId id)
    {
        try
        {
            _copy.HandleRemoteGameCommand(command);
        }
        catch (Exception exception) when (exception is DesyncException or InvalidDataException or JsonException)
        {
            return null;
        }

        var message = new RoomMessage(Last + 1, BrindleGameService.GameServiceDataCode, command, _clock.GetUtcNow().ToUnixTimeMilliseconds());
        Keep(message, id);
        if (TurnClock.IsNewTurn(id))
            _turnStart = _clock.GetUtcNow();
        return message;
    }

    /// <summary>What has happened since. A new copy needs nothing of games that are over.</summary>
    public List<RoomMessage> Since(long known) => known == 0 ? _log[_created..] : _log.FindAll(message => message.Number > known);

    /// <summary>Forgets the games before the one that begins: all who sit here have seen their end.</summary>
    private void Keep(RoomMessage message, GameCommandId id)
    {
        if (id == GameCommandId.StartGame)
        {
            _log.RemoveRange(0, _created);
            _created = 0;
        }
        else if (id == GameCommandId.CreateGame)
        {
            // One that was created and never started is replaced.
            if (_created == _log.Count - 1)
                _log.RemoveAt(_created);
            _created = _log.Count;
        }

        _log.Add(message);
    }
}
