using System.Text.Json;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Game.Network.Mappers;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Data.Game.Service.Net.Commands;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Cloud.Data;
using Microsoft.AspNetCore.SignalR;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A table with two seats. It puts the commands of its guests in order, checks them, and gives each back to all.</summary>
/// <remarks>All that it tells is sent while its gate is closed, so that everybody hears it in the same order.</remarks>
internal sealed class Room
{
    private const int LongestCommand = 4096;
    private const int LongestLine = 200;
    private const int HighestScore = 10_000;

    private static readonly GameVariantMapper s_variants = new();

    private readonly Lock _gate = new();
    private readonly RoomArchive _archive;
    private readonly IHubClients<IRoomGuest> _guests;
    private readonly List<Seat> _seats;
    private readonly Lazy<RoomGame> _game;
    private string _master;
    private bool _isOpen;
    private long _version;

    public Room(SavedRoom saved, RoomArchive archive, IHubClients<IRoomGuest> guests, TimeProvider clock)
    {
        (_archive, _guests) = (archive, guests);
        (Id, Properties, _master, _isOpen, _version) = (saved.Room.Id, saved.Room.Properties, saved.Room.MasterId, saved.Room.IsOpen, saved.Room.Version);
        _seats = [.. saved.Room.Players.Select(player => new Seat(player, Connection: null, Guid.Empty, player.IsBot))];
        _game = new(() => new(saved.Log, clock));
    }

    public string Id { get; }

    public BrindleRoomProperties Properties { get; }

    public bool IsPlaying
    {
        get
        {
            lock (_gate)
                return _game.Value.IsPlaying;
        }
    }

    /// <summary>Whether a stranger may sit down with somebody who waits here.</summary>
    public bool IsWaiting
    {
        get
        {
            lock (_gate)
                return _isOpen && Properties.RoomType == BrindleRoomType.Matchmaking && _seats is [{ IsPresent: true }];
        }
    }

    public bool IsDeserted
    {
        get
        {
            lock (_gate)
                return !_seats.Exists(static seat => seat.IsPresent);
        }
    }

    /// <summary>Whether the player sits here with another device.</summary>
    public bool HasOtherDevice(string player, Guid visit)
    {
        lock (_gate)
            return _seats.Exists(seat => seat.IsPresent && seat.Id == player && seat.Visit != visit);
    }

    /// <summary>The running game, for a player who may come back to it.</summary>
    public RunningGameData? FindGame(string player)
    {
        lock (_gate)
        {
            if (!_game.Value.IsPlaying || !_seats.Exists(seat => seat.Id == player))
                return null;

            return new()
            {
                RoomId = Id,
                GameType = GameIdConverter.ToCloud(_game.Value.Variant),
                IsLobby = Properties.RoomType == BrindleRoomType.Lobby,
                OpponentName = _seats.Find(seat => seat.Id != player)?.Player.Name,
            };
        }
    }

    /// <summary>Seats the player, at his old place if he had one.</summary>
    /// <returns>None where no seat is free.</returns>
    public RoomEntry? Enter(BrindlePlayer player, string connection, Guid visit, long known)
    {
        lock (_gate)
        {
            var place = _seats.FindIndex(seat => seat.Id == player.Id);
            if (place < 0)
            {
                if (_game.Value.IsPlaying)
                    return null;

                _seats.RemoveAll(static seat => !seat.IsPresent);
                if (_seats.Count == RoomData.Seats)
                    return null;

                place = _seats.Count;
                _seats.Add(null!);
            }

            Dismiss(_seats[place]?.Connection);
            _seats[place] = new(player, connection, visit, HasStandIn: false);
            Change(except: connection);
            return new(Data, _game.Value.Since(known), _game.Value.TurnTime.TotalSeconds);
        }
    }

    /// <summary>The player is cut off, or goes. A running game keeps his seat.</summary>
    /// <param name="connection">None for whichever he has.</param>
    /// <returns>False when he had come back over another connection.</returns>
    public bool Leave(string player, string? connection)
    {
        lock (_gate)
        {
            var place = _seats.FindIndex(seat => seat.Id == player && (connection is null || seat.Connection == connection));
            if (place < 0)
                return false;

            if (connection is null)
                Dismiss(_seats[place].Connection);
            if (_game.Value.IsPlaying)
            {
                // In a lobby nobody's clock runs out, so his friend would wait for ever.
                _seats[place] = _seats[place] with { Connection = null, HasStandIn = Properties.RoomType == BrindleRoomType.Lobby };
            }
            else
            {
                _seats.RemoveAt(place);
                _isOpen = true;
            }

            Change();
            return true;
        }
    }

    public void Dress(string connection, string dicesStyle, string applicationStyle)
    {
        lock (_gate)
        {
            if (FindSeat(connection) is not (>= 0 and var place))
                return;

            var player = _seats[place].Player with { DicesStyle = dicesStyle, ApplicationStyle = applicationStyle };
            if (player == _seats[place].Player)
                return;

            _seats[place] = _seats[place] with { Player = player };
            Change();
        }
    }

    public void StandIn(string connection, string[] playersIds)
    {
        lock (_gate)
        {
            if (!IsMaster(connection))
                return;

            var replaced = 0;
            for (var place = 0; place < _seats.Count; place++)
            {
                if (_seats[place] is { IsPresent: false, HasStandIn: false } seat && playersIds.Contains(seat.Id))
                {
                    _seats[place] = seat with { HasStandIn = true };
                    replaced++;
                }
            }

            if (replaced > 0)
                Change();
        }
    }

    public void SetClosed(string connection, bool closed)
    {
        lock (_gate)
        {
            if (!IsMaster(connection) || _isOpen == !closed)
                return;

            _isOpen = !closed;
            Change();
        }
    }

    /// <returns>False for a command that is not allowed, or not any more.</returns>
    public bool Post(string connection, byte code, string command)
    {
        if (command.Length > LongestCommand)
            return false;

        lock (_gate)
        {
            if (FindSeat(connection) is not (>= 0 and var place))
                return false;

            try
            {
                return code switch
                {
                    BrindleGameService.GameServiceDataCode => Play(_seats[place], command),
                    ChatCommand.DataCode => Say(_seats[place], command),
                    _ => false,
                };
            }
            catch (JsonException)
            {
                return false;
            }
        }
    }

    private RoomData Data => new(Id, _version, _master, _isOpen, Properties, _seats.ConvertAll(static seat => seat.Shown));

    private bool Play(Seat sender, string command)
    {
        var signature = GameCommand.DeserializeCommandSignature(command);
        if (!MayPlay(sender, signature, command) || _game.Value.TryPlay(command, signature.Command) is not { } message)
            return false;

        // A new game has others forgotten.
        if (signature.Command is GameCommandId.CreateGame or GameCommandId.StartGame)
            _archive.Save(new(Data, _game.Value.Log));
        else
            _archive.Append(Id, message);

        Tell(guest => guest.Received(message));
        return true;
    }

    private bool MayPlay(Seat sender, GameCommand signature, string command) => signature.Command switch
    {
        GameCommandId.CreateGame => IsFromMaster(sender, signature) && Fits(GameCommand.Deserialize<CreateGameCommand>(command)),
        GameCommandId.StartGame => IsFromMaster(sender, signature) && Fits(GameCommand.Deserialize<StartGameCommand>(command)),
        GameCommandId.StartRound => IsFromMaster(sender, signature),
        _ => signature.InstigatorId == sender.Id
            || (sender.Id == _master && _seats.Exists(seat => seat.HasStandIn && seat.Id == signature.InstigatorId))
            || (Properties.RoomType == BrindleRoomType.Matchmaking && _game.Value.TurnTime >= TurnClock.OwnTime),
    };

    private bool IsFromMaster(Seat sender, GameCommand signature) =>
        sender.Id == _master && signature.InstigatorId == BrindleGameModel.GameManagerInstigatorId;

    /// <summary>Strangers play what both were looking for.</summary>
    private bool Fits(CreateGameCommand create) => Properties.RoomType == BrindleRoomType.Matchmaking
        ? create.MaxScore == Properties.MaxGameScore && s_variants.Map(create.Game) == Properties.ActiveGameId
        : create.MaxScore is > 0 and <= HighestScore;

    private bool Fits(StartGameCommand start) =>
        _seats.TrueForAll(static seat => seat.IsPresent) && start.Data.PlayersIds.Order().SequenceEqual(_seats.Select(static seat => seat.Id).Order());

    private bool Say(Seat sender, string command)
    {
        var post = ChatCommand.Deserialize<PostMessageCommand>(command);
        var line = PlainText.Clean(post.Message, LongestLine);
        if (post.Command != ChatCommandId.PostMessage || post.InstigatorId != sender.Id || line.Length == 0)
            return false;

        var message = new RoomMessage(0, ChatCommand.DataCode, new PostMessageCommand(sender.Id, line) { Id = post.Id }.Serialized());
        Tell(guest => guest.Received(message));
        return true;
    }

    /// <summary>The player goes on with another device, or at another table.</summary>
    private void Dismiss(string? connection)
    {
        if (connection is not null)
            _guests.Client(connection).Replaced();
    }

    private void Change(string? except = null)
    {
        _version++;
        if (!_seats.Exists(seat => seat.IsPresent && seat.Id == _master))
            _master = _seats.Find(static seat => seat.IsPresent)?.Id ?? _master;

        _archive.Save(new(Data, _game.Value.Log));
        var room = Data;
        Tell(guest => guest.Changed(room), except);
    }

    /// <summary>Speaks to each by himself: to reach several at once, the hub would look through the guests of all rooms.</summary>
    private void Tell(Func<IRoomGuest, Task> tell, string? except = null)
    {
        foreach (var seat in _seats)
        {
            if (seat.Connection is { } connection && connection != except)
                tell(_guests.Client(connection));
        }
    }

    private bool IsMaster(string connection) => FindSeat(connection) is >= 0 and var place && _seats[place].Id == _master;

    private int FindSeat(string connection) => _seats.FindIndex(seat => seat.Connection == connection);
}
