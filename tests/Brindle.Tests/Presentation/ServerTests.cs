/*
 * Plays the game through a headless host against a local server process and checks that chips,
 * statistics and the player's name hold when the server goes away or the game restarts. Most of
 * the work is timing: the server follows the real clock, while the game moves on only when it is
 * stepped. So the tests poll through Wait, which steps the game and sleeps in turn, and Load uses
 * Wait to finish a task. Where a test has both, the server is declared before the game and is
 * therefore disposed after it.
 */
using System.Net;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Domain;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class ServerTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so a test starts with an empty player
    /// folder. Two games opened on it in turn stand for a restart.
    /// </summary>
    private readonly string _player = Directory.CreateTempSubdirectory("brindle-player-").FullName;

    /// <summary>
    /// Asks a new repository on each access, so a condition that polls it sees the present amount
    /// and not one captured earlier.
    /// </summary>
    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    /// <summary>
    /// Runs after the test method has returned, when its using locals are disposed and the game has
    /// closed.
    /// </summary>
    public void Dispose() => Directory.Delete(_player, recursive: true);

    [Fact]
    public void A_game_is_paid_for_and_counted_though_the_server_dies_meanwhile()
    {
        using var server = new ServerProcess();
        string name;
        long chips;
        using (var game = new RunningBrindle(_player))
        {
            game.UntilHome();
            // The starting amount has to be there first, or the fee could not be told from a
            // balance that has not arrived yet.
            Wait(game, static () => Chips == 1000);
            name = Load(game, new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null))!.Nickname;
            new BrindleSettingsRepository().FastGameMode().Set(new(OptionState.Enabled, isDefaultValue: false));

            var table = new TableGame(game, BrindleGameId.Block);
            // The fee is 100, so 1000 becomes 900. The server is killed only after that, when the
            // game is already paid for.
            Wait(game, static () => Chips == 900);
            server.KillForAnHour();
            table.Until(() => game.Top == GameResultScene.Endpoint);

            // Asks the server again on each pass, because the result scene may appear before the
            // game is counted there. The remote answer also shows that a server can be reached
            // again after the kill.
            Wait(game, () => Load(game, new GameStatisticsRepository().GetGameStatistics(LoadingMode.Remote, null)).Exists(static item => item.GamesPlayed == 1));
            // Luck decides the match, so the expected sum follows the recorded wins: one win gives
            // 900 + 200 = 1100, a loss leaves 900.
            chips = 900 + (200 * new BrindlePlayerPrefsRepository().GamesWon);
            Wait(game, () => Chips == chips);
            Assert.Empty(game.Faults);
        }

        using var again = new RunningBrindle(_player);
        again.UntilHome();
        // Read without Wait: the amount must be there as soon as the home screen is, and the name
        // below is asked for in local mode.
        Assert.Equal(chips, Chips);
        Assert.Equal(name, Load(again, new PlayersRepository().GetPlayerProfile(LoadingMode.Local, null))!.Nickname);
        // The set holds whole label texts, so the number must match with its separator: 1100 is
        // looked for as "1,100".
        Assert.Contains(chips.ToString("N0", System.Globalization.CultureInfo.InvariantCulture), Texts<MainMenuScene>(again));
    }

    [Fact]
    public void Whoever_leaves_before_the_first_move_has_lost_a_game()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle(_player);
        game.UntilHome();
        Wait(game, static () => Chips == 1000);

        // Hands the dialog's answer straight to the presenter, without opening the dialog or
        // playing on at the table.
        new TableGame(game, BrindleGameId.Block).Scene.Presenter.OnQuitGameDialogResult(true);

        Wait(game, () => Load(game, new GameStatisticsRepository().GetGameStatistics(LoadingMode.Remote, null)).Exists(static item => item.GamesLost == 1));
    }

    /// <summary>Who wins at the table is a matter of luck, so here the game ends as it is told to.</summary>
    [Fact]
    public void A_win_brings_chips_which_the_first_screen_shows()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle(_player);
        game.UntilHome();
        Wait(game, static () => Chips == 1000);
        var handler = new GameHandlerModel();
        // Makes the bot the main player, so that naming it the winner below counts as a win of
        // this player.
        handler.HandleMainPlayer(TestMatch.Bot);
        handler.SetGameStarted(GameId.Block, freeGame: false);
        Wait(game, static () => Chips == 900);
        server.KillForAnHour();

        // One round with 150 points, the winning score of the Block game. The prize of 200 then
        // lifts 900 to 1100.
        handler.HandleGameEvent(GameEvent.EndRoundEvent(true, "", GameState.Empty with
        {
            Game = GameId.Block,
            Round = 1,
            RoundResults = [new RoundResult { Round = 1, WinnerId = TestMatch.Bot.Id, PlayerTotalScore = [new(TestMatch.Bot.Id, 150)] }],
        }));

        Wait(game, static () => Chips == 1100);
        game.Host.Until(() => Texts<MainMenuScene>(game).Contains("1,100")); // the counter runs up to it
    }

    [Fact]
    public void Whoever_has_too_few_chips_gets_free_ones_on_the_spot_and_plays()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle(_player);
        game.UntilHome();
        Wait(game, static () => Chips == 1000);
        // Leaves 1000 - 950 = 50 chips, less than the fee of 100, so the start button has to lead
        // to the shop.
        Load(game, new BalanceRepository().SpendPlayerBalance(CurrencyId.Chips, 950));
        var button = game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>().First();

        game.Host.Tap(button).Tap(button);
        game.UntilOpen(ShopDialogScene.Endpoint);
        var shop = game.Scene<ShopDialogScene>();
        // Looks the card up at each use, so the test does not depend on the shop keeping the same
        // view.
        MiniGameShopCardView FreeChips() => shop.Object.GetInChildren<MiniGameShopCardView>().First();
        Wait(game, () => FreeChips().Object.IsActiveInHierarchy);
        // Two taps, one gift: 50 + 150 = 200. A second gift would make the balance 350.
        game.Host.Run(1).Tap(FreeChips()).Tap(FreeChips());

        // They are there once; the next ones take hours.
        Wait(game, static () => Chips == 200);
        Wait(game, () => !FreeChips().IsInteractable);
        // A tap on the resting card must bring nothing, otherwise the fee would not take the
        // balance from 200 to the 100 expected below.
        game.Host.Run(1).Tap(FreeChips()).Press(Key.Escape);
        game.UntilHome();
        game.Host.Run(1).Tap(button);
        game.UntilOpen(GameScene.Endpoint);
        Wait(game, static () => Chips == 100);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Without_a_server_one_plays_under_a_name_of_ones_own_and_prices_are_not_spoken_of()
    {
        using var game = new RunningBrindle(_player);
        game.UntilHome();

        // The fee of 100 must not stand on a visible label of the home screen while no server has
        // confirmed it.
        Assert.DoesNotContain("100", Texts<HomeFragmentScene>(game));

        game.Host.Tap(game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>().First());
        game.UntilOpen(MessageBoxDialogScene.Endpoint);
        game.Host.Tap(game.Scene<MessageBoxDialogScene>().BtnPositive);
        game.UntilOpen(GameScene.Endpoint);
        Assert.Contains(new BrindlePlayerPrefsRepository().UserName, Texts<GameScene>(game));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public async Task A_server_that_is_just_ending_is_waited_for_and_replaced()
    {
        using var server = new ServerProcess();
        // Holding this place plays the part of a server that is still shutting down. Connect must
        // wait until it is released.
        var former = ServerPlace.TryEnter();
        var connection = LocalServer.Connect(new DnsEndPoint(LocalServer.Host, 80), new CancellationTokenSource(TimeSpan.FromSeconds(20)).Token).AsTask();

        // After 700 ms of real time the connection must still be pending: it has neither failed
        // nor gone past the occupied place.
        await Task.Delay(700);
        Assert.False(connection.IsCompleted);
        former!.Dispose();

        await using var stream = await connection;
        Assert.NotNull(stream);
    }

    /// <summary>
    /// Takes only labels that are active in the hierarchy. Equal texts fall together, and Contains
    /// on the set compares complete texts, not parts.
    /// </summary>
    private static HashSet<string> Texts<T>(RunningBrindle game) where T : SceneController =>
        [.. game.Scene<T>().Object.GetInChildren<TextLabel>().Where(static label => label.Object.IsActiveInHierarchy).Select(static label => label.Text)];

    /// <summary>
    /// Steps the game until the task is done instead of blocking on it, since a blocked test thread
    /// could not step the game. A failed task throws at Result.
    /// </summary>
    private static T Load<T>(RunningBrindle game, Task<T> answer)
    {
        Wait(game, () => answer.IsCompleted);
        return answer.Result;
    }

    /// <summary>The server works by the real clock.</summary>
    private static void Wait(RunningBrindle game, Func<bool> condition)
    {
        // The condition is tested before the first step, so one that already holds returns without
        // moving the game. Otherwise the limit is 20 seconds of real time, checked between steps.
        var end = Environment.TickCount64 + 20_000;
        while (!condition())
        {
            Assert.True(Environment.TickCount64 < end, "The server does not answer.");
            game.Host.Step();
            Thread.Sleep(5);
        }
    }
}
