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

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A table with two seats. It puts the commands of its guests in order, checks them, and gives each back to all.</summary>
/// <remarks>All that it tells is sent while its gate is closed, so that everybody hears it in the same order.</remarks>
internal sealed class Room
{
    private const int LongestCommand = 4096;
    private const int LongestLine = 200;
    private const int HighestScore = 10_000;

    /// <summary>After which a player who has lost his line goes on by himself.</summary>
    private static readonly TimeSpan s_returnTime = TimeSpan.FromSeconds(15);

    private static readonly GameVariantMapper s_variants = new();

    private readonly Lock _gate = new();
    private readonly RoomArchive _archive;
    private readonly RoomResults _results;
    private readonly List<Seat> _seats;
    private readonly RoomGame _game;
    private string _master;
    private bool _isOpen;
    private long _version;
    private bool _isSaved;

    public Room(SavedRoom saved, RoomArchive archive, RoomResults results, TimeProvider clock)
    {
        (_archive, _results) = (archive, results);
        (Id, Properties, _master, _isOpen, _version) = (saved.Room.Id, saved.Room.Properties, saved.Room.MasterId, saved.Room.IsOpen, saved.Room.Version);
        _game = new(saved.Log, clock);
        _seats = [.. saved.Room.Players.Select(player => new Seat(player, Guest: null, Guid.Empty, player.IsBot || IsLobby, saved.Leavers.Contains(player.Id)))];

        // The server before may have ended between the last move and its outcome.
        if (_game.Life == RoomLife.Over)
            NoteResults(_seats.Where(seat => seat.HasLeft || (WasPresent(seat) && _game.IdleTime < s_returnTime)));
        FreeSeats();
    }

    public string Id { get; }

    public BrindleRoomProperties Properties { get; }

    public RoomLife Life
    {
        get
        {
            lock (_gate)
                return _game.Life;
        }
    }

    /// <summary>Whether a stranger may sit down with somebody who waits here.</summary>
    public bool IsWaiting
    {
        get
        {
            lock (_gate)
                return _game.Life == RoomLife.Waiting && _isOpen && !IsLobby && _seats.Count == 1;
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

    /// <summary>Whether the player's game is played to its end here, by himself or by somebody who plays for him.</summary>
    public bool HasPlayer(string player)
    {
        lock (_gate)
            return _game.Life != RoomLife.Waiting && _seats.Exists(seat => seat.Id == player && !seat.PlaysAlone);
    }

    /// <summary>Whether a game that is to be played, or is, counts on the player.</summary>
    public bool KeepsSeat(string player)
    {
        lock (_gate)
            return _game.Life != RoomLife.Over && _seats.Exists(seat => seat.Id == player);
    }

    /// <summary>The player has ended the game by himself, so nothing leads him back to it. Whoever plays on here does not notice.</summary>
    /// <returns>False when he is here after all.</returns>
    public bool Finish(string player)
    {
        lock (_gate)
        {
            var place = _seats.FindIndex(seat => seat.Id == player);
            if (place < 0)
                return true;
            if (_seats[place].IsPresent)
                return false;

            _seats[place] = _seats[place] with { HasLeft = true };
            _isSaved = Save();
            return true;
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
            if (_game.Life != RoomLife.Playing || !_seats.Exists(seat => seat.Id == player))
                return null;

            return new()
            {
                RoomId = Id,
                GameType = GameIdConverter.ToCloud(_game.Variant),
                IsLobby = IsLobby,
                OpponentName = _seats.Find(seat => seat.Id != player)?.Player.Name,
            };
        }
    }

    /// <summary>Seats the player, at his old place if he had one.</summary>
    /// <param name="known">The last command that his copy of the game knows.</param>
    /// <returns>None where no seat is free.</returns>
    public RoomEntry? Enter(BrindlePlayer player, Guest guest, Guid visit, long known)
    {
        lock (_gate)
        {
            // Where the disk has lost commands that a player knows, the copies can't be brought together again.
            if (known > _game.Last)
                return null;

            var place = _seats.FindIndex(seat => seat.Id == player.Id);
            if (place < 0)
            {
                if (!HasSeatFor(known))
                    return null;

                place = _seats.Count;
                _seats.Add(null!);
            }

            // A device that lost its line may have tried twice. Whichever of its lines is the live one, it comes back from there.
            if (_seats[place]?.Visit == visit)
                _seats[place].Guest?.CutOff();
            else
                _seats[place]?.Guest?.Tell(static line => line.Replaced());
            _seats[place] = new(player, guest, visit, HasStandIn: false);
            if (_game.Life == RoomLife.Over)
                NoteResults([_seats[place]]); // now he sees how it ended here
            Change(except: guest);
            return new(Data, _game.Since(known), _game.TurnTime.TotalSeconds);
        }
    }

    /// <summary>The player is cut off, or goes. A running game keeps his seat.</summary>
    /// <param name="guest">None for whichever connection he has.</param>
    /// <param name="forGood">Whether he means to go, and was not merely cut off.</param>
    /// <returns>False when he had come back over another connection.</returns>
    public bool Leave(string player, Guest? guest, bool forGood)
    {
        lock (_gate)
        {
            var place = _seats.FindIndex(seat => seat.Id == player && (guest is null || seat.Guest == guest));
            if (place < 0)
                return false;

            // He goes on at another table.
            if (guest is null)
                _seats[place].Guest?.Tell(static line => line.Replaced());

            // A line may be dead for a while before that shows, so he may not have heard of the end.
            if (_game.Life == RoomLife.Over && _seats[place].IsPresent && !forGood)
                _results.Withdraw(Id, player);

            // In a lobby nobody's clock runs out, so his friend would wait for ever.
            var hasLeft = _seats[place].HasLeft || (forGood && _seats[place].IsPresent && _seats.Exists(seat => seat.IsPresent && seat.Id != player));
            _seats[place] = _seats[place] with { Guest = null, HasStandIn = IsLobby, HasLeft = hasLeft };
            FreeSeats();
            Change();
            return true;
        }
    }

    public void Dress(Guest guest, string dicesStyle, string applicationStyle)
    {
        lock (_gate)
        {
            if (FindSeat(guest) is not (>= 0 and var place))
                return;

            var player = _seats[place].Player with { DicesStyle = dicesStyle, ApplicationStyle = applicationStyle };
            if (player == _seats[place].Player)
                return;

            _seats[place] = _seats[place] with { Player = player };
            Change();
        }
    }

    public void StandIn(Guest guest, string[] playersIds)
    {
        lock (_gate)
        {
            if (!IsMaster(guest))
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

    public void SetClosed(Guest guest, bool closed)
    {
        lock (_gate)
        {
            // Whoever is alone again by now waits for somebody else.
            if (!IsMaster(guest) || _isOpen == !closed || (closed && _seats.Count < RoomData.Seats))
                return;

            _isOpen = !closed;
            Change();
        }
    }

    /// <returns>False for a command that is not allowed, or not any more.</returns>
    public bool Post(Guest guest, byte code, string command)
    {
        if (command.Length > LongestCommand)
            return false;

        lock (_gate)
        {
            if (FindSeat(guest) is not (>= 0 and var place))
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

    private bool IsLobby => Properties.RoomType == BrindleRoomType.Lobby;

    private RoomData Data => new(Id, _version, _master, _isOpen, Properties, _seats.ConvertAll(static seat => seat.Shown));

    private bool Play(Seat sender, string command)
    {
        var signature = GameCommand.DeserializeCommandSignature(command);
        if (!MayPlay(sender, signature, command) || _game.TryPlay(command, signature.Command) is not { } message)
            return false;

        // A new game has older ones forgotten.
        _isSaved = _isSaved && signature.Command != GameCommandId.CreateGame ? _archive.Append(Id, message) : Save();
        if (_game.Life == RoomLife.Over)
            NoteResults(_seats.Where(static seat => !seat.PlaysAlone));
        Tell(line => line.Received(message));
        if (_game.Life == RoomLife.Over)
            EndGame();
        return true;
    }

    /// <summary>Whether the player sat here himself when the server before wrote the room down.</summary>
    private static bool WasPresent(Seat seat) => seat.Player is { IsOnline: true, IsBot: false };

    /// <summary>Friends in a lobby play for nothing.</summary>
    private void NoteResults(IEnumerable<Seat> seats)
    {
        if (!IsLobby)
            _results.Note(Id, [.. seats.Select(seat => (seat.Id, _game.FindOutcome(seat.Id)))]);
    }

    /// <summary>The game has just been decided: from now on nobody's place is kept for him.</summary>
    private void EndGame()
    {
        if (FreeSeats())
            Change();
    }

    /// <summary>Only a running game keeps the seats of those who are away.</summary>
    private bool FreeSeats()
    {
        if (_game.Life == RoomLife.Playing || _seats.RemoveAll(static seat => !seat.IsPresent) == 0)
            return false;

        _isOpen = true;
        return true;
    }

    /// <summary>A game of strangers that is over only takes back whoever was cut off from its end.</summary>
    private bool HasSeatFor(long known) => _seats.Count < RoomData.Seats && _game.Life switch
    {
        RoomLife.Playing => false,
        RoomLife.Over => IsLobby || known > 0,
        _ => true,
    };

    private bool MayPlay(Seat sender, GameCommand signature, string command) => signature.Command switch
    {
        GameCommandId.CreateGame => IsFromMaster(sender, signature) && MayPlayAnother && Fits(GameCommand.Deserialize<CreateGameCommand>(command)),
        GameCommandId.StartGame => IsFromMaster(sender, signature) && _game.Life == RoomLife.Waiting && Fits(GameCommand.Deserialize<StartGameCommand>(command)),
        GameCommandId.StartRound => IsFromMaster(sender, signature),
        _ => signature.InstigatorId == sender.Id
            || (sender.Id == _master && _seats.Exists(seat => seat.HasStandIn && seat.Id == signature.InstigatorId))
            || (!IsLobby && _game.TurnTime >= TurnClock.OwnTime),
    };

    /// <summary>Strangers have paid for one game.</summary>
    private bool MayPlayAnother => IsLobby || _game.Life == RoomLife.Waiting;

    private bool IsFromMaster(Seat sender, GameCommand signature) =>
        sender.Id == _master && signature.InstigatorId == BrindleGameModel.GameManagerInstigatorId;

    /// <summary>Strangers play what both were looking for.</summary>
    private bool Fits(CreateGameCommand create) => IsLobby
        ? create.MaxScore is > 0 and <= HighestScore
        : create.MaxScore == Properties.MaxGameScore && s_variants.Map(create.Game) == Properties.ActiveGameId;

    private bool Fits(StartGameCommand start) =>
        _seats.TrueForAll(static seat => seat.IsPresent) && start.Data.PlayersIds.Order().SequenceEqual(_seats.Select(static seat => seat.Id).Order());

    private bool Say(Seat sender, string command)
    {
        var post = ChatCommand.Deserialize<PostMessageCommand>(command);
        var line = PlainText.Clean(post.Message, LongestLine);
        if (post.Command != ChatCommandId.PostMessage || post.InstigatorId != sender.Id || line.Length == 0 || !sender.Guest!.MaySpeak())
            return false;

        var message = new RoomMessage(0, ChatCommand.DataCode, new PostMessageCommand(sender.Id, line) { Id = post.Id }.Serialized());
        Tell(line => line.Received(message));
        return true;
    }

    private void Change(Guest? except = null)
    {
        _version++;
        if (!_seats.Exists(seat => seat.IsPresent && seat.Id == _master))
            _master = _seats.Find(static seat => seat.IsPresent)?.Id ?? _master;

        _isSaved = Save();
        var room = Data;
        Tell(line => line.Changed(room), except);
    }

    private bool Save() => _archive.Save(new(Data, _game.Log, [.. _seats.Where(static seat => seat.HasLeft).Select(static seat => seat.Id)]));

    /// <summary>Speaks to each by himself: to reach several at once, the hub would look through the guests of all rooms.</summary>
    private void Tell(Func<IRoomGuest, Task> tell, Guest? except = null)
    {
        foreach (var seat in _seats)
        {
            if (seat.Guest != except)
                seat.Guest?.Tell(tell);
        }
    }

    private bool IsMaster(Guest guest) => FindSeat(guest) is >= 0 and var place && _seats[place].Id == _master;

    private int FindSeat(Guest guest) => _seats.FindIndex(seat => seat.Guest == guest);
}
