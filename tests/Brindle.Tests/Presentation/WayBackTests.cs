/*
 * Runs the program against a real server process and lets the player, the friend, the window or
 * the server vanish, then checks what is offered, paid and counted afterwards. The data folder
 * outlives each running program, so Start can bring the same player back after a disposal. Start
 * replaces _game, and the helpers read that field and the current repositories anew at each use.
 * Waiting goes through Until, which hands the condition to the host, so that the program goes on
 * working meanwhile.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Domain;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>What becomes of a game whose player, window or server goes away, with a real server behind it.</summary>
public sealed class WayBackTests : IDisposable
{
    /// <summary>
    /// The chips that a game costs, and also the number that the leave dialog shows once the game
    /// is paid.
    /// </summary>
    private const int Price = 100;
    private const string Lobby = "K7QM4XPD";

    /// <summary>
    /// Passed to each program that a test starts. The shared folder is what makes the next one find
    /// the same player.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-back-").FullName;
    /// <summary>
    /// Field initializers run before the constructor body, so the server is up before the first
    /// program starts.
    /// </summary>
    private readonly ServerProcess _server = new ServerProcess().Started();
    private RunningBrindle _game;

    public WayBackTests() => _game = Start();

    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    private static IMutableProperty<float> Multiplier => new BrindleSessionDataRepository().WinnerGameScoreMultiplier();

    private static BrindleRoom Room => GameTable.Current.RoomState.Get();

    private HomeFragmentScene Home => _game.Scene<HomeFragmentScene>();

    /// <summary>
    /// Null when no card is active, which tests use as the sign that there is nothing to return to.
    /// </summary>
    private RunningGameCardView? Offer => Home.Object.GetInChildren<RunningGameCardView>().FirstOrDefault(static card => card.IsActiveAndEnabled);

    public void Dispose()
    {
        // Taken down from the inside out: the connection, the program, the server, and the folder
        // last, when nobody works in it any more.
        new GameRepository().Disconnect();
        _game.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_paid_with_his_last_chips_comes_back_for_nothing(bool fromOffer)
    {
        Multiplier.Set(2);
        // Leaves exactly 100 chips, so the first payment brings him to 0 and a second could not be
        // covered on the way back.
        SpendAllBut(Price);
        var friend = Await(Friend.SignIn());
        // The friend waits in matchmaking first, with the same game and the score of 250, so that
        // the player's search fills his room.
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Matchmaking(GameId.AllFives, "1.0", 250))));
        SearchGame();
        Until(() => friend.Room.IsFilled);
        friend.Begin(GameId.AllFives, 250);
        _game.UntilOpen(GameScene.Endpoint);
        Until(static () => Chips == 0);
        // Remembered before the restart, to prove that he returns to the same room and not to a
        // new game of the same kind.
        var room = Room.Id;

        Restart();
        new BrindlePlayerPrefsRepository().GamesStarted = 100; // the wheel is offered to him
        _game.Host.Tap(fromOffer ? Offer! : Home.Object.GetInChildren<StartGameButton>().First());
        _game.UntilOpen(GameScene.Endpoint);
        Assert.Equal((room, true), (Room.Id, Room.IsOnline));
        Assert.Equal(2, Multiplier.Get());

        // What he would lose by leaving says that the game counts as paid.
        Until(() => AskToLeave() > 0);
        Assert.Equal(0, Chips);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void A_game_with_a_friend_is_offered_until_it_is_over()
    {
        // A target of 1 point keeps the game short, because Finish has to play it to its end.
        var friend = PlayWithFriend(maxScore: 1);

        Restart();
        _game.Host.Tap(Offer!);
        _game.UntilOpen(GameScene.Endpoint);
        Assert.Equal(Lobby, Room.Id);

        Restart();
        friend = friend.Anew();
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", ""), Lobby)));
        // The game ends while the player is at home, so the card he still sees leads to a game
        // that is over. Tapping it must remove the card and leave him in the main menu.
        Finish(friend.Table, friend.Id);
        _game.Host.Tap(Offer!);
        Until(() => Offer is null);
        _game.Host.Run(1);
        Assert.Equal(MainMenuScene.Endpoint, _game.Top);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void The_table_tells_who_plays_for_a_friend()
    {
        var friend = PlayWithFriend(maxScore: 150);

        // The friend leaves and enters the same lobby again, and the player's table must announce
        // each of the two in turn.
        friend.Table.Leave();
        Until(() => IsTold(StringId.TableFriendAwayText));
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", ""), Lobby)));
        Until(() => IsTold(StringId.TableFriendBackText));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_wants_to_meet_people_gets_no_bot_when_the_server_is_lost(bool whileWaiting)
    {
        var chips = Chips;
        new BrindleSettingsRepository().OnlineGameMode().Set(new(OnlineGameMode.Online, isDefaultValue: false));
        // Kept because LoseServer changes this static value. It has to be put back before the
        // server can be started again.
        var program = LocalServer.Program;
        // The server is lost either before the search begins or after the room is already online.
        // Both must end in the message box, without a bot and without a charge.
        if (!whileWaiting)
            LoseServer();
        SearchGame();
        if (whileWaiting)
        {
            Until(static () => Room.IsOnline);
            LoseServer();
        }

        _game.UntilOpen(MessageBoxDialogScene.Endpoint);
        Assert.True(Room.IsUnreachable);
        Assert.Equal(chips, Chips);

        LocalServer.Program = program;
        _server.Started();
        // The positive button tries again, and with the server back the room must get online.
        _game.Host.Tap(_game.Scene<MessageBoxDialogScene>().Object.GetInChildren<PositiveButton>().First());
        Until(static () => Room.IsOnline);
    }

    [Theory]
    [InlineData("close")]
    [InlineData("leave")]
    [InlineData("stay")]
    public void The_window_asks_before_it_throws_a_paid_game_away(string answer)
    {
        var chips = Chips;
        // An offline game needs no other player. The wait for fewer chips makes sure that the game
        // is paid before the window is closed.
        new BrindleSettingsRepository().OnlineGameMode().Set(new(OnlineGameMode.Offline, isDefaultValue: false));
        SearchGame();
        _game.UntilOpen(GameScene.Endpoint);
        Until(() => Chips < chips);

        // False means that the window stays open and asks. The program has not quit until the
        // question is answered.
        Assert.False(_game.Host.CloseWindow());
        _game.UntilOpen(QuitGameDialogScene.Endpoint);
        Assert.False(_game.Host.HasQuit);

        var dialog = _game.Scene<QuitGameDialogScene>().Object;
        // This way out ends the program itself, so the checks below, which close the window a
        // second time, do not apply.
        if (answer == "leave")
        {
            _game.Host.Tap(dialog.GetInChildren<NegativeButton>().Single());
            Until(() => _game.Host.HasQuit);
            return;
        }

        if (answer == "stay")
        {
            _game.Host.Tap(dialog.GetInChildren<PositiveButton>().Single());
            _game.UntilOpen(GameScene.Endpoint);
            _game.Host.Run(1);
            Assert.False(_game.Host.CloseWindow()); // he decides anew each time
        }

        // Closing while the question is open counts as an answer and succeeds. For "close" that is
        // the second attempt, for "stay" the third.
        Assert.True(_game.Host.CloseWindow());
        Assert.Empty(_game.Faults);

        // He was told that it counts as lost.
        _game.Dispose();
        Start();
        // The highest count over all games is 1, so the abandoned game was counted as lost, and
        // once.
        Assert.Equal(1, Await(new GameStatisticsRepository().GetGameStatistics(LoadingMode.Remote, null)).Max(static game => game.GamesLost));
    }

    /// <summary>
    /// Searches for the first game in the repository. The test with a matchmaking friend relies on
    /// that being the game he waits for.
    /// </summary>
    private static void SearchGame() =>
        BrindleNavigator.Instance.OpenMatchmaking(BrindleGameViewModelMapper.Default.Map(new BrindleGamesRepository().GetBrindleGames()[0]));

    private static void LoseServer()
    {
        // The path is spoiled before the kill, so that the program cannot bring the server back by
        // starting it again. Whoever needs the server later must keep the old path.
        LocalServer.Program += ".gone";
        ServerProcess.Kill();
    }

    private RunningBrindle Start()
    {
        _game = new RunningBrindle(_folder).UntilHome();
        // The home screen can be there before the balance is. Without this wait Chips could be
        // read too early.
        Until(static () => new BalanceRepository().GetPlayerBalance().Currencies.Count > 0);
        return _game;
    }

    /// <summary>The window dies without a word, and the player opens another.</summary>
    private void Restart()
    {
        // The old program is disposed before the next one opens the same folder. The new one first
        // asks who is playing, which Escape dismisses. The last wait needs a game to return to, so
        // this suits just tests that have one running.
        _game.Dispose();
        Start();
        _game.UntilOpen(WhoAreYouDialogScene.Endpoint).Host.Press(Key.Escape);
        _game.UntilHome();
        Until(() => Offer is not null);
    }

    private Friend PlayWithFriend(int maxScore)
    {
        var friend = Await(Friend.SignIn());
        // The friend enters the lobby before the player opens it, and begins once both places are
        // taken. On return the player is at the table.
        Assert.True(Await(friend.Enter(BrindleRoomProperties.Lobby("1.0", Lobby), Lobby)));
        BrindleNavigator.Instance.OpenLobby(Lobby);
        Until(() => friend.Room.IsFilled);
        friend.Begin(GameId.Block, maxScore);
        _game.UntilOpen(GameScene.Endpoint);
        return friend;
    }

    /// <summary>
    /// Spends the difference: with 500 chips and 100 to keep it pays 400. The player must own at
    /// least the amount to keep.
    /// </summary>
    private void SpendAllBut(int chips) =>
        Await(new BalanceRepository().SpendPlayerBalance(CurrencyId.Chips, Chips - chips, "all", PaymentPurpose.ScoreSpin));

    /// <summary>Plays on at a table where a bot sits in the other place.</summary>
    private void Finish(GameTable table, string player)
    {
        // The last state that was acted on. The condition is asked many times between two states,
        // and without this a move or a round start would be sent repeatedly for the same one.
        GameState? answered = null;
        Until(() =>
        {
            var state = table.State.Get();
            if (state == answered)
                return false;

            answered = state;
            // A round that is not running is started, and on his own turn the player completes his
            // move. On the other's turn nothing is sent, and the next state is awaited.
            if (state.RoundRunningState != TriggerState.Active)
                table.Game!.StartRound();
            else if (state.ActivePlayerId == player)
                table.Game!.CompleteMove(player);
            return state.GameRunningState == TriggerState.Idle;
        });
    }

    /// <summary>
    /// Opens the leave dialog, looks for a visible label that reads exactly the price, and stays.
    /// Because it ends at the table again, Until can repeat it. The result is 100 when the price is
    /// shown, otherwise 0.
    /// </summary>
    private int AskToLeave()
    {
        var scene = _game.Scene<GameScene>();
        scene.Presenter.OnBtnHomeClick();
        _game.UntilOpen(QuitGameDialogScene.Endpoint);
        var dialog = _game.Scene<QuitGameDialogScene>();
        var isPaid = dialog.Object.GetInChildren<TextLabel>().Any(static label => label.Object.IsActiveInHierarchy && label.Text == $"{Price}");
        dialog.Presenter.OnBtnStayClick();
        _game.UntilOpen(GameScene.Endpoint);
        return isPaid ? Price : 0;
    }

    /// <summary>
    /// The placeholder is cut out and the rest compared with the end of the label, so the friend's
    /// name need not be known. A text like "[name] is away" would be sought as " is away". This
    /// suits texts that begin with the name.
    /// </summary>
    private bool IsTold(StringId text) => _game.Scene<GameScene>().Object.GetInChildren<ConsoleMessageView>()
        .SelectMany(static notice => notice.Object.GetInChildren<TextLabel>())
        .Any(label => label.Text.EndsWith(text.ToText().Replace("[name]", ""), StringComparison.Ordinal));

    private void Until(Func<bool> condition) => _game.Host.Until(condition);

    /// <summary>
    /// Lets the host run until the task is done instead of blocking on it. GetResult then throws
    /// the task's own exception, not an AggregateException.
    /// </summary>
    private T Await<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }
}
