/*
 * Lets a running game meet a second player, Friend, on a server process of its own, from the
 * search and the lobby to bots, chat and departure. The models under test share the room that
 * _table sees, and _events collects the ids of its game events so that a double start shows. Two
 * clocks are at work: the game moves only when its host is stepped, through Until, Await or Run,
 * while the server answers in real time. Tests that prove that nothing more happens therefore
 * sleep first and then run the game.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions.Game;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Common.Tests.Domain;

/// <summary>The player of a running game meets others on a real server.</summary>
public sealed class OnlineMatchTests : IDisposable
{
    private readonly ServerProcess _server = new();
    private readonly RunningBrindle _game = new();
    private readonly GameRepository _table = new();
    private readonly List<GameEventId> _events = [];

    /// <summary>
    /// Waits until the balance has arrived from the server, since a search needs chips to play for,
    /// and only then begins to record events.
    /// </summary>
    public OnlineMatchTests()
    {
        _game.UntilHome();
        Until(static () => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips) > 0);
        _table.OnGameEvent().Subscribe(gameEvent => _events.Add(gameEvent.Id));
    }

    /// <summary>
    /// Built anew at each use but with equal values, which is what brings the player and the friend
    /// into the same room.
    /// </summary>
    private static BrindleRoomProperties Search => BrindleRoomProperties.Matchmaking(GameId.Block, "1.0", 150);

    /// <summary>
    /// Leaves the room while the game and the server are still running, then stops the game, and
    /// the server last.
    /// </summary>
    public void Dispose()
    {
        _table.Disconnect();
        _game.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Whoever is in the room first is its master. If that is the friend, he must begin the game
    /// himself; otherwise the search begins it as soon as he enters.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_who_look_for_the_same_game_begin_it_once(bool isFriendFirst)
    {
        var friend = Await(Friend.SignIn());
        using var search = Searching();
        if (isFriendFirst)
            Assert.True(Await(friend.Enter(Search)));
        search.FindGame(GameId.Block);
        Until(() => !search.ActiveRoom().Get().IsUnreachable);
        if (isFriendFirst)
            friend.Begin(GameId.Block, 150);
        else
            Assert.True(Await(friend.Enter(Search)));

        Until(() => !search.GameStartedEvent().Get().IsNone && !friend.Table.State.Get().IsEmpty);
        // Another second of play, in which a second start would still reach _events.
        _game.Host.Run(1);

        Assert.Equal(friend.Id, search.OpponentPlayer().Get().Id);
        Assert.Equal([GameEventId.CreateGame, GameEventId.GameStart], _events);
        Assert.False(search.ActiveRoom().Get().IsOpen && !isFriendFirst);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Whoever_waits_no_longer_plays_with_one_bot()
    {
        using var search = Searching();
        search.FindGame(GameId.Block);
        Until(() => search.ActiveRoom().Get().IsOnline);

        // The room is already online here, so the bot must take the free seat without a second
        // game being started by the Login that follows.
        search.StartBotMatch();
        search.Login();
        Until(() => !search.GameStartedEvent().Get().IsNone);
        _game.Host.Run(1);

        Assert.Equal([true, false], search.ActiveRoom().Get().Players.Select(static player => player.IsMe));
        Assert.Single(_events, GameEventId.GameStart);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void A_server_that_takes_too_long_loses_the_player_to_a_bot()
    {
        // With no patience at all the search gives up on the server at once, however quickly it
        // answers.
        using var search = new BrindleMatchmakingModel(
            new BrindleSettingsRepository(),
            new BrindleConfigRepository(),
            _table,
            new HostRepository(),
            new BrindleSessionDataRepository(),
            new RegisterBrindlePlayerFunction(),
            SearchOnlineGameHandlerFunction.Default,
            SearchOnlineCompleteHandlerFunction.Default,
            patience: TimeSpan.Zero);
        search.Connect();

        search.FindGame(GameId.Block);
        Until(() => !search.GameStartedEvent().Get().IsNone);
        // Gives the late answer of the server time to arrive and the game time to handle it; the
        // match with the bot must stay as it is.
        Thread.Sleep(300);
        _game.Host.Run(1);

        Assert.False(search.ActiveRoom().Get().IsOnline);
        Assert.Single(_events, GameEventId.GameStart);
    }

    [Fact]
    public void A_paused_search_rests_until_it_goes_on_where_it_was()
    {
        using var search = Searching();
        search.FindGame(GameId.Block);
        search.PauseGameSearch();
        // Long enough for a search that was not really paused to find its room.
        _game.Host.Run(15);
        Thread.Sleep(300);
        _game.Host.Run(1);
        Assert.True(search.ActiveRoom().Get().IsUnreachable);

        search.ResumeGameSearch();
        Until(() => search.ActiveRoom().Get().IsOnline);

        // ResumeGameSearch takes no game, so the model must have kept the one asked for before the
        // pause.
        Assert.Equal(GameId.Block, search.ActiveRoom().Get().Properties.ActiveGameId);
        Assert.Empty(_events.Except([GameEventId.CreateGame]));
    }

    [Fact]
    public void A_leaver_is_replaced_at_his_seat_and_the_game_goes_on()
    {
        var friend = Await(Friend.SignIn());
        using var search = Searching();
        search.FindGame(GameId.Block);
        Until(() => search.ActiveRoom().Get().IsOnline);
        Assert.True(Await(friend.Enter(Search)));
        Until(() => !search.GameStartedEvent().Get().IsNone);
        using var match = new RemoteGameModel();
        match.Connect();
        match.SetLoggingEnabled(true);

        friend.Table.Leave();
        Until(() => match.RoomState().Get().Players.Any(static player => player.IsBot));
        _game.Host.Run(1);

        // The bot takes over the leaver's id, so his hand and his score remain attached to a
        // player in the room.
        Assert.Equal(friend.Id, match.RoomState().Get().Players.Single(static player => player.IsBot).Id);
        Assert.Single(match.GetGameModelLog(), static line => line.Message.EndsWith("ReplacePlayersWithBots", StringComparison.Ordinal));
        // Finished plays as well as looks, so this wait also drives the game onward with the bot
        // in the leaver's place.
        Until(() => Finished(match));
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Whoever_left_a_game_unheard_is_not_led_back_there_after_one_with_a_bot()
    {
        var friend = Await(Friend.SignIn());
        Assert.True(Await(friend.Enter(Search)));
        var left = Await(_table.CreateRoom(true, Search, ""));
        friend.Begin(GameId.Block, 150);
        Until(() => _events.Contains(GameEventId.GameStart));

        // With the server gone, Disconnect can't tell it that the player leaves, so for the server
        // he may still belong to that room.
        ServerProcess.Kill();
        _table.Disconnect();
        // A game away from the server comes in between; it must not wipe out the knowledge that
        // the first one was left.
        Await(_table.CreateRoom(false, Search, ""));
        _table.Disconnect();
        _server.Started();

        // Once the server is back, the abandoned game is neither offered again nor entered by a
        // new search.
        Assert.Null(Await(_table.FindRunningGame()));
        Assert.NotEqual(left.Id, Await(_table.CreateRoom(true, Search, "")).Id);
    }

    [Fact]
    public void Friends_meet_in_a_lobby_talk_and_play()
    {
        var friend = Await(Friend.SignIn());
        using var lobby = new LobbyModel();
        lobby.Connect();
        lobby.Login();
        var request = lobby.CreateOrJoinLobby(null);
        // While the first request is under way a second one is refused at once, and the first
        // still succeeds.
        Assert.Equal(OperationResult.Error, Await(lobby.CreateOrJoinLobby(null)));
        Assert.Equal(OperationResult.Success, Await(request));
        var room = lobby.ActiveRoom().Get();
        Assert.NotEmpty(room.Properties.InviteLink);
        // Asking for the room one is already in counts as success.
        Assert.Equal(OperationResult.Success, Await(lobby.CreateOrJoinLobby(room.Id)));

        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", ""), room.Id)));
        Until(() => lobby.ActiveRoom().Get().IsFilled);
        HearEachOther(friend);

        Assert.Equal(ErrorVariant.None, lobby.CreateGame(GameId.Draw, 30));
        Assert.Equal(ErrorVariant.None, lobby.StartGame());
        Until(() => friend.Table.State.Get() is { GameRunningState: TriggerState.Active, Game: GameId.Draw, MaxScore: 30 });

        // The next master is the one who stays.
        _table.Disconnect();
        // The friend learns of the departure from the server and becomes master, so the lobby
        // still has somebody who can begin a game.
        Until(() => friend.Room.IsMaster);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Nobody_opens_a_lobby_by_following_an_old_invitation()
    {
        using var lobby = new LobbyModel();
        lobby.Connect();

        // An id that leads to no room is an error; the model doesn't open a new lobby in its
        // place. The state still ends as Completed, so the next request is accepted.
        Assert.Equal(OperationResult.ServerError, Await(lobby.CreateOrJoinLobby("ABCD2345")));
        Assert.Equal(OperationState.Completed, lobby.ConnectingState().Get());

        var request = lobby.CreateOrJoinLobby("");
        // Leaving while the request is open ends it with Error. The pause and the runs below let a
        // late answer from the server arrive, which must not put the player into a room after all.
        lobby.Disconnect();
        Assert.Equal(OperationResult.Error, Await(request));
        _game.Host.Run(1);
        Thread.Sleep(300);
        _game.Host.Run(1);
        Assert.True(_table.IsRoomUnreachable());
    }

    private static BrindleMatchmakingModel Searching()
    {
        var search = new BrindleMatchmakingModel();
        search.Connect();
        return search;
    }

    /// <summary>Plays the player's own turns; the bot plays its.</summary>
    private static bool Finished(RemoteGameModel match)
    {
        if (match.GameState().Get() is { RoundRunningState: TriggerState.Active } state && state.ActivePlayerId == match.MainPlayerId().Get())
            match.CompleteMove();
        return match.GameState().Get().Round > 1 || match.GameState().Get().GameRunningState == TriggerState.Idle;
    }

    /// <summary>
    /// Expects both players in one room and nothing said yet, because it counts the messages from
    /// the beginning: "a:b", "smile", "unheard" and "after" make the four at the end.
    /// </summary>
    private void HearEachOther(Friend friend)
    {
        var chat = new ChatModel();
        using var players = new GamePlayersModel();
        players.Initialize();
        Await(chat.Initialize());
        Assert.Equal((7, 6), (chat.EmojiMessages().Get().Count, chat.LocalizedMessages().Get().Count));
        var heard = new List<string>();
        using var listening = chat.OnReceiveChatMessage().Subscribe(args => heard.Add($"{args.Sender.IsMe} {args.Message.MessageType} {args.Message.Payload}"));

        // The spaces and the line break around the text are cut off, while the colon within it
        // survives, although a colon also parts the type from the text on the way.
        chat.SendMessage(ChatMessageType.Custom, " a:b\n ");
        // Blank text is not sent, so the friend's history stops at one message.
        chat.SendMessage(ChatMessageType.Custom, "  ");
        Until(() => friend.Table.Chat.History.Count == 1);
        friend.Table.Chat.Post(ChatServiceMessageMapper.Map(ChatMessageType.Emoji, "smile"));
        Until(() => heard.Count == 2);
        Assert.Equal(["True Custom a:b", "False Emoji smile"], heard);

        players.ToggleMute(friend.Id);
        // Muting oneself has no effect: the player's own "after" is still heard below.
        players.ToggleMute(players.MainPlayer().Get().Id);
        friend.Table.Chat.Post("custom:unheard");
        Until(() => friend.Table.Chat.History.Count == 3);
        // Sent after the muted message and heard as the third, which shows that "unheard" was
        // passed over and not just late.
        chat.SendMessage(ChatMessageType.Custom, "after");
        Until(() => heard.Count == 3);
        Assert.Equal("True Custom after", heard[^1]);
        // Muting hides the friend's earlier "smile" as well as "unheard", which leaves the
        // player's own two. Nothing is deleted, so lifting it brings back all four.
        Assert.Equal(2, chat.GetMessagesHistory().Count);

        players.ToggleMute(friend.Id);
        Assert.Equal(4, chat.GetMessagesHistory().Count);
        Assert.False(players.IsPlayerMuted(friend.Id));
    }

    private void Until(Func<bool> condition) => _game.Host.Until(condition);

    /// <summary>
    /// Steps the game until the task is done, since blocking on it would stop the very loop that
    /// completes it. GetAwaiter().GetResult() then throws the task's own exception, not one wrapped
    /// in an AggregateException.
    /// </summary>
    private T Await<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    private void Await(Task task)
    {
        Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }
}
