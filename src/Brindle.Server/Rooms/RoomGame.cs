using System.Text.Json;
using Kestrova.Brindle.Server.Games;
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
    private readonly DateTimeOffset _startTime;
    private readonly long _start;
    private int _created;
    private long _turnStart;

    /// <param name="log">What has happened here before. Where it doesn't lead to a game, this throws.</param>
    public RoomGame(IEnumerable<RoomMessage> log, TimeProvider clock)
    {
        foreach (var message in log)
        {
            var id = GameCommand.DeserializeCommandSignature(message.Command).Command;
            if (id != GameCommandId.CreateGame && message.Number != Last + 1)
                throw new InvalidDataException($"Between {Last} and {message.Number} something is missing.");

            _copy.HandleRemoteGameCommand(message.Command);
            Keep(message, id);
        }

        _clock = clock;
        _start = _turnStart = clock.GetTimestamp();
        _startTime = clock.GetUtcNow();
        if (_log.Count > 0 && _log[^1].Time > _startTime.ToUnixTimeMilliseconds())
            _startTime = DateTimeOffset.FromUnixTimeMilliseconds(_log[^1].Time);
    }

    public RoomLife Life => _copy.IsPlaying ? RoomLife.Playing : _copy.IsOver ? RoomLife.Over : RoomLife.Waiting;

    public GameId Variant => _copy.ActiveGame;

    /// <summary>The commands that are still of use.</summary>
    public IReadOnlyList<RoomMessage> Log => _log;

    /// <summary>How long the present turn has lasted. A server that is started anew counts from its start.</summary>
    public TimeSpan TurnTime => _clock.GetElapsedTime(_turnStart);

    /// <summary>How long ago the latest command came, also where another server took it.</summary>
    public TimeSpan IdleTime => _clock.GetUtcNow() - DateTimeOffset.FromUnixTimeMilliseconds(_log[^1].Time);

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

        // A game's time goes on evenly, whatever is done to the server's date meanwhile.
        var time = _startTime + _clock.GetElapsedTime(_start);
        var message = new RoomMessage(Last + 1, BrindleGameService.GameServiceDataCode, command, time.ToUnixTimeMilliseconds());
        Keep(message, id);
        if (TurnClock.IsNewTurn(id))
            _turnStart = _clock.GetTimestamp();
        return message;
    }

    /// <summary>How the game that is over ended for the player. It took as long as his own copy says, which goes by the same times.</summary>
    public GameOutcome FindOutcome(string player) =>
        GameOutcome.Of(_copy.TakeDataSnapshot(), player, TimeSpan.FromMilliseconds(_log[^1].Time - _log[_created + 1].Time));

    /// <summary>What has happened since.</summary>
    /// <remarks>A new copy needs nothing of a game that is over, but learns what is played here.</remarks>
    public List<RoomMessage> Since(long known)
    {
        if (known > 0)
            return _log.FindAll(message => message.Number > known);

        return Life == RoomLife.Over ? [_log[_created] with { Number = Last }] : _log[_created..];
    }

    /// <summary>Forgets all games but the present one and the one before: somebody may have been cut off from its end.</summary>
    private void Keep(RoomMessage message, GameCommandId id)
    {
        if (id == GameCommandId.CreateGame)
        {
            // One that was created and never started is replaced.
            if (_created == _log.Count - 1)
                _log.RemoveAt(_created);
            else
                _log.RemoveRange(0, _created);
            _created = _log.Count;
        }

        _log.Add(message);
    }
}
