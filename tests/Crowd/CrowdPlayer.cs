/*
 * Plays one simulated player against the real server and throws a CrowdFault as soon as something
 * breaks the rules. Live signs in, opens a window and then repeats a round: a stranger's game or a
 * lobby, the unsent results, the balance check, and at last leaving or dying. A fault ends only
 * its round, as Live hands it to the crowd and goes on. The seat belongs to the current window and
 * is replaced with it, while the account, the expected chips, the paid rooms and the lost game
 * outlive it.
 */
using System.Diagnostics;
using System.Net;
using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Tests.Data.Rooms;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Crowd;

/// <summary>One of the crowd. He searches, hosts and visits as he likes, leaves when he likes, and keeps books of his chips.</summary>
internal sealed class CrowdPlayer(Crowd crowd, string name, Random random)
{
    private const int Price = 100;
    private const int Prize = 200;
    private const int MaxScore = 50;
    private const HttpStatusCode TooEarly = (HttpStatusCode)425;

    /// <summary>More than anything here takes, even on a busy machine.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(15);

    /// <summary>After which whoever waits for company does something else.</summary>
    private static readonly TimeSpan s_boredom = TimeSpan.FromSeconds(2);

    private readonly Player _account = new(crowd.Rooms.Address);
    /// <summary>
    /// Rooms whose price is already booked. Coming back to one must not lower the expected balance
    /// again, and a fresh search must not lead to one.
    /// </summary>
    private readonly HashSet<string> _paidRooms = [];

    /// <summary>Nobody here thinks, so a game may be over sooner than the server believes.</summary>
    private readonly Queue<SendGameResultForm> _unsent = [];
    private CrowdWindow _window = null!;
    /// <summary>
    /// Goes along with the next search as the room just left. A new window starts without it.
    /// </summary>
    private string _leftRoom = "";

    /// <summary>Where he was last, or wanted to be.</summary>
    private string _place = "";

    /// <summary>The game that he was torn from, and its room.</summary>
    private (string Deal, BrindleRoom Room) _lost = ("", BrindleRoom.Unreachable);

    /// <summary>
    /// The balance that the server should report. It moves with each price and each accepted win,
    /// and takes over the server's figure at each check.
    /// </summary>
    private long _chips = 100_000;

    private SeatedPlayer Seat => _window.Seat;

    private BrindleRoom Room => Seat.Room;

    /// <summary>A game to which somebody comes back may end at once.</summary>
    private bool HasBegun => Seat.IsPlaying || Seat.IsOver;

    /// <summary>
    /// Other players ask this through the crowd, perhaps before this one has signed in and opened
    /// his first window, hence the null check.
    /// </summary>
    public bool IsPlaying(string deal) => _window is not null && _window.Deal == deal && Seat.IsPlaying;

    public async Task Live()
    {
        await _account.SignIn(_chips);
        OpenWindow();
        // Looked at only between rounds, so a game that is under way when the crowd closes can
        // still come to its end.
        while (!crowd.IsClosing)
        {
            try
            {
                await (random.Next(3) == 0 ? VisitLobby() : PlayStranger());
                await SendResults();
                await CheckChips();
            }
            catch (Exception exception)
            {
                // A CrowdFault explains itself, while any other exception is told with its stack.
                // Without a seat the room has no use, so the last known place stands in for it.
                crowd.Complain(name, Room.IsUnreachable ? _place : Room.Id, exception is CrowdFault ? exception.Message : exception.ToString());
            }

            if (random.Next(8) == 0)
                await Die();
            else
                Leave();
        }
    }

    /// <summary>Searches until a game has begun, and plays it.</summary>
    private async Task PlayStranger()
    {
        // Whoever was torn from his game wants to go on with it.
        var (deal, lost) = _lost;
        // Searching with the very properties of the lost room is what lets the server lead him
        // back. Otherwise one of three games is drawn, as Next(1, 4) gives 1 to 3.
        var search = lost.Properties.RoomType == BrindleRoomType.Matchmaking ? lost.Properties : RoomsOnServer.Search((GameId)random.Next(1, 4), MaxScore);
        var wasRunning = search == lost.Properties && crowd.IsPlaying(deal);
        using var opening = new GameOpening(_window.Games, search, static () => throw new CrowdFault("Nobody plays a bot here"))
        {
            OnFilled = static () => { },
            AcceptsBots = static () => false,
            OnLeftAlone = static () => { },
            OnStarted = static _ => { },
        };
        _place = "";
        crowd.Tally.Searches++;
        Demand(await Enter(new RoomForm(search, "", "") { LeftRoomId = _leftRoom }), "The search led to no table");
        Note($"sits down for {search.ActiveGameId}, {Describe(Room)}");

        // Back means the same room with a game still on, or one that was on before the search,
        // since the opponent may have ended it meanwhile.
        var isBack = Room.Id == lost.Id && (Seat.IsPlaying || wasRunning);
        if (isBack)
            crowd.Tally.Returns++;
        Demand(isBack || !Seat.IsOver, "The search led to a finished table");
        Demand(isBack || !_paidRooms.Contains(Room.Id), "The search led to a table where the player has played before");
        // Asked anew after the search: if the opponent's game has ended since wasRunning was read,
        // landing at another table is no fault.
        Demand(isBack || !wasRunning || !crowd.IsPlaying(deal), "The search did not lead back to the player's running game");

        // Some go just when somebody comes.
        var boredom = random.Next(4) == 0 ? s_boredom * random.NextDouble() / 20 : s_boredom;
        // One in four waits at most 0.1 s (2 s / 20), and for him a missing game proves nothing.
        // Who has waited the full 2 s at a filled table, being online, grants 15 s more before he
        // complains, and stops waiting if the opponent goes.
        if (!await Within(boredom, () => HasBegun) && boredom == s_boredom && Room is { IsFilled: true, IsOnline: true })
            Demand(await Within(s_patience, () => HasBegun || Room is not { IsFilled: true, IsOnline: true }), $"Both sit at the table, and no game begins: {Describe(Room)}");
        if (!HasBegun)
            return;

        // Add is false on a return to a paid room, so the price is booked once, though Spend is
        // sent each time with the same room.
        if (_paidRooms.Add(Room.Id))
            _chips -= Price;
        await _account.Spend(Price, Room.Id);
        if (await PlayGame() is { } ending)
            _unsent.Enqueue(Describe(ending));
    }

    /// <summary>Follows an invitation, or opens a table and invites. Whoever is the host begins one game after another.</summary>
    private async Task VisitLobby()
    {
        var (deal, lost) = _lost;
        var wasRunning = lost.Properties.RoomType == BrindleRoomType.Lobby && crowd.IsPlaying(deal);
        // The running game comes first, then an invitation, then a code of his own. An invitation
        // is taken from the queue only when there is no game to return to, so none is wasted.
        var code = wasRunning ? lost.Id : crowd.Invitations.TryDequeue(out var invitation) ? invitation : "";
        var isInvited = code.Length > 0;
        if (!isInvited)
            code = RoomCode.New();
        _place = code;
        if (!await Enter(new RoomForm(BrindleRoomProperties.Lobby("1.0", isInvited ? "" : code), "", "") { RoomId = code }))
        {
            // Only a guest may find the door shut. A lobby under a new code has to open.
            Demand(isInvited, "No lobby could be opened");
            Demand(!wasRunning || !crowd.IsPlaying(deal), "The player finds no way back to his running lobby game");
            return; // the host has gone meanwhile, or has another guest
        }

        Note($"is in the lobby, {Describe(Room)}");
        if (wasRunning && Seat.IsPlaying)
            crowd.Tally.Returns++;
        // One to four games, cut short when the crowd closes or when he does not see one through.
        for (var games = random.Next(1, 5); games > 0 && !crowd.IsClosing; games--)
        {
            if (!await BeginLobbyGame())
                return;

            crowd.Tally.LobbyGames++;
            if (await PlayGame() is null)
                return;
        }
    }

    /// <returns>False when nobody has come, or begun.</returns>
    private async Task<bool> BeginLobbyGame()
    {
        // After a game, a seat may be held for a while for somebody who has gone. It has to be
        // freed, or its owner be back, before the next game can be arranged.
        Demand(
            Seat.IsPlaying || await Within(s_patience, () => Seat.IsPlaying || Room.Players.All(static player => player is { IsOnline: true, IsBot: false })),
            $"The game is over, and a seat is still held for somebody who has gone: {Describe(Room)}");

        // The condition below runs once a frame, and these flags keep it from inviting or starting
        // every time. An emptied seat resets isStarting, so the host starts again for the next
        // guest; the invitation goes out once in a call.
        var isInviting = false;
        var isStarting = false;
        var hasBegun = await Within(s_boredom, () =>
        {
            // A guest can only wait for the host to begin.
            if (Seat.IsPlaying || !Room.IsMaster)
                return Seat.IsPlaying;

            if (!Room.IsFilled)
            {
                if (!isInviting)
                    crowd.Invitations.Enqueue(Room.Id);
                (isInviting, isStarting) = (true, false);
            }
            else if (!isStarting)
            {
                isStarting = true;
                Start();
            }

            return false;
        });
        // The start may have been given just before the time ran out, so it gets 15 s of its own.
        // A guest who leaves in that time excuses the host.
        Demand(hasBegun || !isStarting || !Room.IsFilled || await Within(s_patience, () => Seat.IsPlaying || !Room.IsFilled), $"The host starts the game, and nothing happens: {Describe(Room)}");
        return Seat.IsPlaying;
    }

    /// <summary>As the lobby's button does.</summary>
    private void Start()
    {
        Note("starts the next game");
        // With no game yet, a first one is created. After a finished one, the same game and score
        // limit are taken again. Any other state has a game waiting that only needs to be started.
        var last = Seat.State;
        if (last.IsEmpty)
            Seat.Table.CreateGame(GameId.AllFives, MaxScore);
        else if (last.RoundResults.Count > 0 && last.GameRunningState != TriggerState.Active)
            Seat.Table.CreateGame(last.Game, last.MaxScore);
        Seat.Table.StartGame();
    }

    /// <summary>Plays until the game is over, and reads its result for a while. It may come otherwise.</summary>
    /// <returns>None where he has not stayed until the end.</returns>
    private async Task<GameState?> PlayGame()
    {
        using var table = _window.OpenTable();
        var deal = _window.Deal;
        // Two in ten plan a mishap, 0 to quit and 1 to die, at a frame from 0 to 299. If the game
        // ends sooner, the mishap never comes.
        var (mishap, moment) = (random.Next(10), random.Next(300));
        var (seen, since) = (Seat.State, Stopwatch.GetTimestamp());
        GameState? ending;
        // The ending is looked up by the deal noted at the start, so it cannot be mistaken for
        // that of another game.
        while ((ending = _window.FindEnding(deal)) is null)
        {
            if (moment-- == 0 && mishap < 2)
            {
                await (mishap == 0 ? Quit() : Die());
                return null;
            }

            // Each change of state restarts the clock, so only 15 s without any change count as a
            // standstill, however long the game is.
            if (seen != Seat.State)
                (seen, since) = (Seat.State, Stopwatch.GetTimestamp());
            Demand(deal == _window.Deal, "A game was followed by the next before the player saw its end");
            Demand(Room is { IsUnreachable: false, IsOnline: true }, $"The player has lost his seat: {Describe(Room)}");
            Demand(Stopwatch.GetElapsedTime(since) < s_patience, $"The game stands still: {Describe(Room)}\n{Seat.Board}");
            // He acts in about one frame of four, so moves come at uneven times.
            if (seen.RoundRunningState == TriggerState.Active && random.Next(4) == 0)
                Seat.Play(random);
            await NextFrame();
        }

        Note($"sees the end, {Describe(Room)}");
        crowd.Compare(deal, name, Room.Id, SeatedPlayer.BoardOf(ending));
        // Zero in a third of the cases and at most 2 * 199 = 398 frames, so some leave at once and
        // others linger while the opponent goes.
        for (var frames = random.Next(3) * random.Next(200); frames > 0; frames--)
            await NextFrame();
        return ending;
    }

    /// <summary>
    /// The lost game is forgotten only once he has a seat. After a failed try the next round can
    /// still look for it.
    /// </summary>
    private async Task<bool> Enter(RoomForm form)
    {
        if (!await Seat.Enter(form))
            return false;

        _lost = ("", BrindleRoom.Unreachable); // nobody has seats in two rooms
        return true;
    }

    /// <summary>
    /// Opponent, game and room are read before Leave gives up the seat. The loss is sent directly
    /// and not queued, so a refusal reaches Live as a fault.
    /// </summary>
    private async Task Quit()
    {
        Note("quits");
        crowd.Tally.Quits++;
        var isPaid = Room.Properties.RoomType == BrindleRoomType.Matchmaking;
        var opponent = Room.Players.FirstOrDefault(player => player.Id != Seat.Id)?.FirebasePlayerId;
        var game = Seat.State.Game;
        var room = Room.Id;
        Leave();
        if (isPaid)
            await Send(new(CloudBrindleGameIdMapper.Map(game), 0, 0, 0, false, 0, opponent) { PaymentId = room });
    }

    /// <summary>The window is killed. The player opens another, now or later.</summary>
    private async Task Die()
    {
        if (Room.IsUnreachable)
            return;

        Note("dies");
        crowd.Tally.Deaths++;
        // Only a running game is worth coming back to. It has to be noted before OpenWindow
        // replaces the window that knows it.
        if (Seat.IsPlaying)
            _lost = (_window.Deal, Room);
        crowd.Rooms.CutLines(Seat.Token);
        Seat.Table.Leave(); // nobody hears it any more
        OpenWindow();
        for (var frames = random.Next(2) * random.Next(1000); frames > 0; frames--)
            await NextFrame();
    }

    /// <summary>
    /// The new window gets the same id and token, so to the server he is still the same player.
    /// </summary>
    private void OpenWindow()
    {
        _leftRoom = "";
        _window = new(new SeatedPlayer(crowd.Rooms, _account.Id, _account.Token), gameEvent =>
        {
            if (gameEvent.Id is GameEventId.GameStart or GameEventId.GameOver)
                Note($"{gameEvent.Id}");
        });
    }

    private void Leave()
    {
        if (Room.IsUnreachable)
            return;

        Note("leaves");
        _leftRoom = Room.Id;
        Seat.Table.Leave();
    }

    /// <summary>
    /// The last round decides who won: with rounds 1 and 3 of three won, he reports two rounds and
    /// a win. It needs at least one round result and an opponent, and has to run while he still
    /// sits in the paid room.
    /// </summary>
    private SendGameResultForm Describe(GameState ending) => new(
        CloudBrindleGameIdMapper.Map(ending.Game),
        ending.Round,
        ending.RoundResults.Count(round => round.WinnerId == Seat.Id),
        (int)ending.GetGameDuration().TotalSeconds,
        ending.RoundResults[^1].WinnerId == Seat.Id,
        ending.RoundResults[^1].GetPlayerScore(Seat.Id),
        ending.PlayersIds.First(id => id != Seat.Id))
    { PaymentId = Room.Id };

    /// <summary>
    /// A result leaves the queue only after the server has taken it. On "too early" it stays at the
    /// head, and those behind it wait for a later round too.
    /// </summary>
    private async Task SendResults()
    {
        while (_unsent.TryPeek(out var result))
        {
            try
            {
                await Send(result);
            }
            catch (HttpRequestException exception) when (exception.StatusCode == TooEarly)
            {
                return;
            }

            _unsent.Dequeue();
            if (result.IsWin)
                _chips += Prize;
        }
    }

    private Task Send(SendGameResultForm form) => _account.Post("sendGameResult", form, CloudJson.Default.SendGameResultForm, CloudJson.Default.FirebaseResponse);

    private async Task CheckChips()
    {
        var chips = await _account.Chips();
        var expected = _chips;
        // Taken over before the check, so one difference is reported once and not again in every
        // later round. With 99,900 expected and 99,800 found, the complaint says -100.
        _chips = chips;
        Demand(chips == expected, $"The player has another balance than he should: {chips - expected:+#;-#}");
    }

    /// <summary>Anybody's connection may break at any time, and comes back by itself.</summary>
    private async Task NextFrame()
    {
        if (crowd.CutsLines && !Room.IsUnreachable && random.Next(2000) == 0)
        {
            Note("is cut off for a moment");
            crowd.Tally.Cuts++;
            crowd.Rooms.CutLines(Seat.Token);
        }

        // Gives the shared thread to the others. Without it, a loop waiting for somebody else's
        // move would never see it.
        await Task.Yield();
    }

    /// <summary>
    /// The condition is tried before the time, so it gets at least one look even when the time is
    /// almost nil. Time is real here, not that of the rooms' clock.
    /// </summary>
    private async Task<bool> Within(TimeSpan time, Func<bool> condition)
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > time)
                return false;
            await NextFrame();
        }

        return true;
    }

    private static void Demand(bool isRight, string complaint)
    {
        if (!isRight)
            throw new CrowdFault(complaint);
    }

    /// <summary>
    /// Remembers the room while there is one, so that entries made after the seat is lost still
    /// belong to it.
    /// </summary>
    private void Note(string text)
    {
        if (!Room.IsUnreachable)
            _place = Room.Id;
        crowd.Note(name, _place, text);
    }

    private static string Describe(BrindleRoom room) =>
        $"seats: {string.Join(", ", room.Players.Select(static player => $"{player.Id[..Math.Min(6, player.Id.Length)]}{(player.IsMe ? " (me)" : "")}{(player.IsOnline ? "" : " (away)")}{(player.IsBot ? " (played for)" : "")}"))}{(room.IsMaster ? ", is master" : "")}";
}
