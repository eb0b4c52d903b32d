/*
 * Plays online rooms end to end against a real server. A test seats its players through Welcome or
 * Match, then drives both sides with Until, which repeats a condition until it holds; the
 * conditions often make moves themselves. PlayMoves and Hear bring the players to a common point
 * before anything is compared. Where the table would stand in the way, Connect, Open and Post
 * speak to the server over a bare connection, so that its own answer can be checked.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Data.Game.Service.Net.Commands;
using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Microsoft.AspNetCore.SignalR.Client;

namespace Kestrova.Common.Tests.Data.Rooms;

public sealed class RoomTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each one has its own server,
    /// folder and clock.
    /// </summary>
    private readonly RoomsOnServer _rooms = new();
    /// <summary>
    /// The fixed seed repeats the same row of numbers, but the timing of the server's answers still
    /// decides which draw serves which move.
    /// </summary>
    private readonly Random _random = new(1);

    public void Dispose() => _rooms.Dispose();

    [Fact]
    public void Strangers_meet_only_over_the_same_game_of_the_same_version()
    {
        var players = Enumerable.Range(0, 6).Select(_ => _rooms.Welcome()).ToList();
        var search = RoomsOnServer.Search();

        players[0].Enter(search);
        players[1].Enter(search with { RoomVersion = "0.9" });
        players[2].Enter(search with { ActiveGameId = GameId.Block });
        players[3].Enter(search);
        players[4].Enter(search);
        // Enter returns once a player has his own seat; that the other seat was taken reaches him
        // later, so it is waited for.
        _rooms.Until(() => players[0].Room.IsFilled);

        Assert.Equal(players[0].Room.Id, players[3].Room.Id);
        // Players 0 and 3 share a room. The old version, the Block game and the third AllFives
        // player, who finds that room full, sit alone: 1 + 1 + 1 + 1 = 4.
        Assert.Equal(4, players[..5].Select(static player => player.Room.Id).Distinct().Count());
        // Player 4 sits alone, so a full table can not be the reason for the refusal: naming a
        // room does not get round the check of the version.
        Assert.False(players[5].Enter(search with { RoomVersion = "0.9" }, players[4].Room.Id)); // invited, but his game is too old
    }

    [Fact]
    public void A_lobby_has_one_master_two_seats_and_no_third()
    {
        var (host, friend, third) = (_rooms.Welcome(), _rooms.Welcome(), _rooms.Welcome());
        var lobby = BrindleRoomProperties.Lobby("1.0", "https://invite");

        Assert.True(host.Enter(lobby, "den"));
        Assert.True(friend.Enter(lobby, "den"));
        Assert.False(third.Enter(lobby, "den"));
        _rooms.Until(() => host.Room.IsFilled);
        Assert.True(host.Room.IsMaster && !friend.Room.IsMaster);

        // No game has begun here, so leaving frees the seat and the one who stays becomes master.
        // In a running match the absent player stays listed, only offline.
        host.Table.Leave();
        _rooms.Until(() => friend.Room is { IsMaster: true, IsFilled: false });
        Assert.True(third.Enter(lobby, "den"));
        // Begin waits until the friend sees the room filled, so the third player's entry needs no
        // wait of its own.
        friend.Begin(GameId.Draw, 100);
        _rooms.Until(() => third.IsPlaying);
    }

    [Fact]
    public void Whoever_waits_is_found_although_his_line_was_cut()
    {
        var (host, friend) = (_rooms.Welcome(), _rooms.Welcome());
        host.Enter(BrindleRoomProperties.Lobby("1.0", "https://invite"), "den");
        host.Table.CreateGame(GameId.Draw, 100);
        _rooms.Until(() => host.State.Game == GameId.Draw);

        _rooms.CutAnyLine(_random);
        // Enter runs again at each check until the host also sees the room filled, so a repeated
        // entry has to lead to the same seat.
        _rooms.Until(() => friend.Enter(BrindleRoomProperties.Lobby("1.0", ""), "den") && host.Room.IsFilled);

        Assert.Equal(GameId.Draw, friend.State.Game);
        // The cut may have passed the lead to the friend, so whoever is master now starts the
        // game.
        Assert.Equal(ErrorVariant.None, (host.Room.IsMaster ? host : friend).Table.StartGame());
        _rooms.Until(() => host.IsPlaying && friend.IsPlaying);
    }

    [Fact]
    public void Whoever_was_killed_finds_his_seat_and_the_same_board()
    {
        var (first, second) = _rooms.Match();
        PlayMoves(3, first, second);

        // The same account in a new window; the old one just stops.
        var returned = new SeatedPlayer(_rooms, first.Id, first.Token);
        // An ordinary search, with no room named: the account alone leads back to the old seat.
        // The properties have to equal those of Match, which also uses the default score of 50.
        returned.Enter(RoomsOnServer.Search());

        Assert.Equal(second.Room.Id, returned.Room.Id);
        // Compared without waiting, because the state of the game has to be there as soon as Enter
        // returns.
        Assert.Equal(second.Board, returned.Board);
        PlayMoves(2, returned, second);
        _rooms.Until(() => second.Board == returned.Board);
    }

    [Fact]
    public void Whoever_leaves_gets_another_table_and_a_bot_plays_for_him()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        // Kept now, since the player's room is another one after he has left.
        var left = first.Room.Id;
        first.Table.Leave();
        _rooms.Until(() => second.Room is { IsMaster: true } room && room.Players.Any(static player => !player.IsOnline));

        // Only the present master is kept out of the list; the absent player's seat goes to a bot.
        second.Table.Room!.ReplaceWithBots(second.Room.Players.Where(static player => !player.IsMe).ToDictionary(static player => player.Id));
        // The bot plays under the id of the player who left, so an action with that id, which he
        // can no longer make, shows that it has moved.
        _rooms.Until(() =>
        {
            second.Play(_random);
            return second.State.RoundActions.Any(action => action.InstigatorId == first.Id);
        });

        Assert.Contains(second.Room.Players, player => player.Id == first.Id && player is { IsBot: true, IsOnline: true });
        // His id still sits at the old table, now as a bot, and yet the same search must not lead
        // him back there.
        first.Enter(RoomsOnServer.Search(maxScore: 500));
        Assert.NotEqual(left, first.Room.Id);
    }

    [Fact]
    public void A_server_started_anew_knows_the_round()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        PlayMoves(3, first, second);

        // The new server gets the same port and folder: the players find it at the old address,
        // and it finds the rooms' files. The moves that follow succeed only if both lines are
        // restored.
        _rooms.RestartServer();
        PlayMoves(3, first, second);

        _rooms.Until(() => first.Board == second.Board);
        Assert.True(first.Room.IsOnline && second.Room.IsOnline);
    }

    [Fact]
    public void Without_the_server_a_player_goes_on_alone()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        // The server keeps running; only this player's room stops using it. He then leads a room
        // that still counts as filled, with the other player listed as offline.
        second.Table.Room!.SwitchOffline();

        Assert.True(second.Room is { IsOnline: false, IsMaster: true, IsFilled: true });
        Assert.Contains(second.Room.Players, player => player.Id == first.Id && !player.IsOnline);
        second.Table.Room.ReplaceWithBots(second.Room.Players.ToDictionary(static player => player.Id));
        var moves = 0;
        using var counting = second.Table.OnGameEvent.Subscribe(_ => moves++);
        _rooms.Until(() =>
        {
            second.Play(_random);
            // Counts game events, not only tiles laid: the seventh ends the wait.
            return moves > 6;
        });
    }

    [Fact]
    public void Forged_repeated_and_endless_commands_change_nothing()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        var board = first.Board;
        var active = first.State.ActivePlayerId!;
        // Sorts the two by whose turn it is, because the seats do not tell who begins.
        var (mover, rogue) = active == first.Id ? (first, second) : (second, first);
        var hand = mover.State.PlayersHands.Single(player => player.OwnerId == active);
        var tile = hand.Dices.Find(static dice => dice.CanBePlaced)!;
        // Serialized once and sent by both: refused from the rogue and accepted from the mover, so
        // the sender makes the difference and not the content.
        var move = new CompleteMoveCommand(active, new(tile.SideA, tile.SideB), new(-1, -1)).Serialized();
        var line = _rooms.Await(Connect(rogue));

        Assert.False(Post(line, move)); // another's turn
        Assert.False(Post(line, new CreateGameCommand(BrindleGameModel.GameManagerInstigatorId, SerializableGameVariant.AllFives, 0, 1).Serialized()));
        Assert.False(Post(line, new StartRoundCommand(BrindleGameModel.GameManagerInstigatorId, new([], [])).Serialized()));
        Assert.False(Post(line, "{}"));
        Assert.False(Post(line, "null"));
        Assert.False(Post(line, new PostMessageCommand(active, "custom:I am somebody else").Serialized(), ChatCommand.DataCode));
        // 65,536 characters do not get a refusal like the commands above: the call itself fails.
        // It comes last because the line may not outlive it.
        Assert.ThrowsAny<Exception>(() => Post(line, new string('x', 64 * 1024)));
        Assert.Equal(board, mover.Board);

        var own = _rooms.Await(Connect(mover));
        Assert.True(Post(own, move));
        // The very same move is refused the second time, unlike a chat message sent again, which
        // is answered with true.
        Assert.False(Post(own, move));
        _rooms.Await(own.DisposeAsync().AsTask());
    }

    [Fact]
    public void Without_a_token_nobody_gets_in()
    {
        var line = RoomConnection.Create("guessed");
        // Open both connects and enters, so the test holds whichever of the two steps turns the
        // token away.
        Assert.ThrowsAny<Exception>(() => _rooms.Await(Open(line, RoomsOnServer.Search())));
    }

    [Fact]
    public void Both_hear_what_is_said_in_bounds()
    {
        var (first, second) = _rooms.Match();

        first.Table.Chat.Post("custom:Good\u202E luck!\n" + new string('a', 1000));
        _rooms.Until(() => first.Table.Chat.History.Count == 1 && second.Table.Chat.History.Count == 1);

        var heard = second.Table.Chat.History[0];
        // The direction mark U+202E and the line break are dropped. "custom:" (7) and "Good luck!"
        // (10) leave room for 183 of the 1000 letters, since the limit of 200 includes the prefix.
        Assert.StartsWith("custom:Good luck!aaa", heard.Message, StringComparison.Ordinal);
        Assert.Equal((200, first.Id, false, true), (heard.Message!.Length, heard.SenderId, heard.IsMe, first.Table.Chat.History[0].IsMe));
    }

    [Fact]
    public void A_turn_that_nobody_plays_is_played_by_whoever_waits_and_both_keep_their_seats()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        var (idle, waiting) = first.State.ActivePlayerId == first.Id ? (first, second) : (second, first);
        var board = idle.Board;

        // Too early: the idle player still has his own time. The chat message sent after it comes
        // back only when this call has been dealt with, so the unchanged boards show a refusal and
        // not a delay.
        waiting.Table.Game!.CompleteMove(idle.Id);
        Hear(waiting, "Come on");
        Assert.Equal((board, board), (idle.Board, waiting.Board));

        _rooms.Clock.Wait(TurnClock.OwnTime);
        // Setting the clock back an hour must not give the idle player his time again: the same
        // call now succeeds.
        _rooms.Clock.Jump(TimeSpan.FromHours(-1));
        waiting.Table.Game.CompleteMove(idle.Id);
        _rooms.Until(() => idle.Board != board && idle.Board == waiting.Board);

        // The move is booked under the idle player's id although the other one asked for it.
        Assert.Equal(idle.Id, idle.State.RoundActions[0].InstigatorId);
        Assert.All(waiting.Room.Players, static player => Assert.True(player is { IsOnline: true, IsBot: false }));
    }

    [Fact]
    public void Whoever_comes_back_in_mid_turn_sees_how_long_it_has_lasted()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        _rooms.Clock.Wait(TimeSpan.FromSeconds(20));

        var returned = new SeatedPlayer(_rooms, first.Id, first.Token);
        returned.Enter(RoomsOnServer.Search(maxScore: 500));
        // A count begun anew at the return would lie far below 20. After the next move it has to
        // be under 20 again, so the two ranges tell a kept count from a reset one.
        Assert.InRange(returned.Table.Room!.TurnTime.TotalSeconds, 20, 39);

        PlayMoves(1, returned, second);
        Assert.InRange(returned.Table.Room.TurnTime.TotalSeconds, 0, 19);
    }

    [Fact]
    public void Of_two_devices_the_newer_keeps_the_seat_and_the_older_hears_of_it()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        var told = 0;
        using var listening = first.Table.OnSeatTaken.Subscribe(() => told++);

        var newer = new SeatedPlayer(_rooms, first.Id, first.Token);
        newer.Enter(RoomsOnServer.Search(maxScore: 500));
        _rooms.Until(() => told > 0);
        Assert.True(first.Room.IsUnreachable);

        // The older one may have been out of reach, and come back only now.
        var late = RoomConnection.Create(first.Token);
        late.On(nameof(IRoomGuest.Replaced), () => told++);
        // This form is marked as a return, while the newer window's was not. A return does not win
        // the seat back: the answer is null, and Replaced raises the count to 2.
        Assert.Null(_rooms.Await(Open(late, newer.Room.Properties, isReturn: true)));
        _rooms.Until(() => told == 2);

        PlayMoves(3, newer, second);
        Assert.Contains(second.Room.Players, player => player.Id == first.Id && player.IsOnline);
        _rooms.Await(late.DisposeAsync().AsTask());
    }

    [Fact]
    public void A_line_sent_again_is_heard_once_and_one_said_twice_is_heard_twice()
    {
        var (first, second) = _rooms.Match();
        var line = _rooms.Await(Connect(first));
        // Serialized once with a fixed Id, so both posts carry the same one. The second is
        // answered with true as well, which lets a sender stop repeating, but it is not shown
        // again.
        var hello = new PostMessageCommand(first.Id, "custom:Hello") { Id = Guid.NewGuid() }.Serialized();

        Assert.True(Post(line, hello, ChatCommand.DataCode));
        Assert.True(Post(line, hello, ChatCommand.DataCode));
        Hear(second, "Hello");
        Hear(second, "Hello");

        // One entry for the two posts with the same Id, and two for the equal words that were said
        // separately.
        Assert.Equal([first.Id, second.Id, second.Id], second.Table.Chat.History.Select(static message => message.SenderId));
        _rooms.Await(line.DisposeAsync().AsTask());
    }

    /// <summary>Says something, and waits until it has come back: so has all that was sent before.</summary>
    private void Hear(SeatedPlayer player, string words)
    {
        var heard = false;
        // Subscribed before posting, so that the echo can not be missed; messages from others do
        // not end the wait.
        using var listening = player.Table.Chat.Received.Subscribe(message => heard |= message.IsMe);
        player.Table.Chat.Post($"custom:{words}");
        _rooms.Until(() => heard);
    }

    /// <summary>
    /// Lets all players act until the second one has heard the given number of events, then only
    /// waits until the first two boards agree. Events other than moves count too, and one pass may
    /// bring more than were asked for. The second player must therefore be one whose table is in
    /// use throughout.
    /// </summary>
    private void PlayMoves(int moves, params SeatedPlayer[] players)
    {
        var seen = 0;
        using var counting = players[1].Table.OnGameEvent.Subscribe(_ => seen++);
        _rooms.Until(() =>
        {
            if (seen < moves)
                Array.ForEach(players, player => player.Play(_random));
            return seen >= moves && players[0].Board == players[1].Board;
        });
    }

    /// <summary>Takes over the player's seat by hand.</summary>
    private static async Task<HubConnection> Connect(SeatedPlayer player)
    {
        var line = RoomConnection.Create(player.Token);
        // The player's own token and the properties of his room lead to his seat; a null entry
        // would mean that he did not get it.
        Assert.NotNull(await Open(line, player.Room.Properties));
        return line;
    }

    /// <summary>
    /// The result is null where the server gives no seat, while a failed connection or call throws.
    /// </summary>
    private static async Task<RoomEntry?> Open(HubConnection line, BrindleRoomProperties properties, bool isReturn = false)
    {
        await line.StartAsync();
        return await line.InvokeAsync<RoomEntry?>(nameof(IRoomHost.Enter), new RoomForm(properties, "", "") { IsReturn = isReturn });
    }

    /// <summary>
    /// Returns the server's verdict, true for accepted. The code tells game commands, the default,
    /// from chat, and a call that fails throws instead of returning false.
    /// </summary>
    private bool Post(HubConnection line, string command, byte code = BrindleGameService.GameServiceDataCode) =>
        _rooms.Await(line.InvokeAsync<bool>(nameof(IRoomHost.Post), code, command));
}
