/*
 * Plays whole scenes with pointer, keyboard and window events, and checks what the table shows.
 * Each test builds a TableGame, which lays a table with a bot, and uses its Until to play on until
 * the wanted situation comes up. Time passes only as the host is run, so a test decides how long
 * timers and animations get. Most expectations are read from the active views of the scene, from
 * the endpoint on top and from the list of faults.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.Table;

public class GameSceneTests
{
    [Fact]
    public void The_table_goes_on_without_the_focus_and_stands_still_while_it_is_hidden()
    {
        using var game = new TableGame();
        game.Host.Run(1);

        game.Host.SetFocus(false);
        Assert.Equal(0.5, TimePassedIn(0.5f), 0.05);

        // The focus is not given back before this, so the last measurement also shows time passing
        // without focus after the pause ends.
        game.Host.SetPaused(true);
        Assert.Equal(0, TimePassedIn(0.5f));

        game.Host.SetPaused(false);
        Assert.Equal(0.5, TimePassedIn(0.5f), 0.05);

        // Measures by the engine's clock, which may stand still although the host was run for the
        // full time.
        double TimePassedIn(float seconds)
        {
            var start = Clock.Time;
            game.Host.Run(seconds);
            return Clock.Time - start;
        }
    }

    [Fact]
    public void The_game_goes_on_after_a_look_at_the_settings()
    {
        using var game = new TableGame(BrindleGameId.Block);
        game.Until(() => game.PlayableDices.Any());

        // Round buttons are told apart by their position in the scene: the first asks about
        // leaving, the second opens the settings and the last opens the chat. A new button in
        // between would shift these.
        game.Host.Run(1).Tap(game.Find<RoundButton>().ElementAt(1));
        game.Game.UntilOpen(SettingsDialogScene.Endpoint);
        game.Host.Run(3).Press(Key.Escape);
        game.Game.UntilOpen(GameScene.Endpoint);

        game.Until(() => game.Game.Top == GameResultScene.Endpoint);
        Assert.Empty(game.Game.Faults);
    }

    [Fact]
    public void Of_two_turn_timers_only_the_second_runs()
    {
        using var game = new TableGame();
        game.Until(() => game.PlayableDices.Any()); // the game waits for the player, and starts no timer of its own
        game.Host.Run(1);
        var scene = game.Scene;

        // Half a second is less than the two seconds run below, so this timer would have moved or
        // run out by then if the second had not replaced it.
        scene.StartMainPlayerTurnTimer(0.5f);
        scene.StartOpponentPlayerTurnTimer(float.MaxValue);
        game.Host.Run(2);

        var rings = game.Find<GameTurnTimerView>().Select(static timer => timer.Progress).ToList();
        // A ring that does not run has null progress, so Single proves that one runs. Two seconds
        // out of float.MaxValue are too little to move a float away from 1, hence the exact
        // comparison.
        Assert.Equal(1f, Assert.Single(rings, static progress => progress is not null));
        scene.StopPlayerTurnTimer();
        Assert.All(game.Find<GameTurnTimerView>(), static timer => Assert.Null(timer.Progress));
    }

    [Fact]
    public void Escape_does_nothing_at_the_table_and_means_to_stay_when_asked_about_leaving()
    {
        using var game = new TableGame();
        game.Host.Run(1).Press(Key.Escape).Run(1);
        Assert.Equal(GameScene.Endpoint, game.Game.Top);

        TapHome(game);
        game.Host.Press(Key.Escape);
        game.Game.UntilOpen(GameScene.Endpoint);

        TapHome(game);
        game.Host.Tap(game.Game.Scene<QuitGameDialogScene>().Object.GetInChildren<NegativeButton>().Single());
        game.Game.UntilHome();
        // Leaves time for anything that the abandoned table still has pending to show up as a
        // fault or as another scene on top.
        game.Host.Run(5);

        Assert.Equal(MainMenuScene.Endpoint, game.Game.Top);
        Assert.Empty(game.Game.Faults);
    }

    [Fact]
    public void A_window_that_changes_its_shape_in_the_middle_of_a_drag_loses_no_tile()
    {
        using var game = new TableGame();
        game.Until(() => game.PlayableDices.Any());
        // Place and count are taken before the drag, since both the resize and a played tile can
        // change them.
        var (dice, count) = (game.PlayableDices.First(), game.Find<PlayerDiceView>().Count());
        var place = dice.Content!.Transform.WorldRect.Center;

        game.Host.Press(place).Move(place with { Y = place.Y + 60 }).Run(0.1f);
        // Turns the window from portrait, 540 by 960, to landscape while the tile is still held.
        game.Host.Resize(1280, 800);
        game.Host.Run(0.2f).Release(place).Run(1);

        // The release may play the tile or return it to the hand, so one tile fewer is accepted
        // but no more than that.
        Assert.InRange(game.Find<PlayerDiceView>().Count(), count - 1, count);
        Assert.All(game.Find<PlayerDiceView>(), static view => Assert.InRange(view.Content!.Transform.WorldRect.Center.X, -540, 540));
        game.Until(() => game.Game.Top == GameResultScene.Endpoint);
        Assert.Empty(game.Game.Faults);
    }

    [Fact]
    public void Taps_everywhere_while_the_bot_thinks_change_nothing()
    {
        using var game = new TableGame(BrindleGameId.Block);
        // The bot's turn is recognised by a tile on the board while no tile in the hand can be
        // used.
        game.Until(() => game.Find<BoardDiceView>().Any() && !game.Find<PlayerDiceView>().Any(static view => view.Dice.IsInteractable));
        var hand = Hand();

        // TakeWhile is evaluated lazily, before each tap, so the tapping stops as soon as the
        // player's turn comes; a tap after that would be a real move.
        foreach (var dice in hand.TakeWhile(_ => !game.PlayableDices.Any()))
            game.Host.Tap(dice.Content!);

        // Hand builds a new list on each call, so the earlier one is a snapshot, compared here for
        // the same views in the same order.
        Assert.True(hand.SequenceEqual(Hand()));
        Assert.Equal(GameScene.Endpoint, game.Game.Top);
        Assert.Empty(game.Game.Faults);

        List<PlayerDiceView> Hand() => [.. game.Find<PlayerDiceView>().Where(static view => view.Dice.IsVisible)];
    }

    [Fact]
    public void A_bot_says_hello_and_the_button_that_the_hint_points_at_opens_the_chat()
    {
        // TableGame marks the hint as seen before it runs this callback, so setting it to false
        // here wins.
        using var game = new TableGame(prepare: static _ => new BrindlePlayerPrefsRepository().IsUserSeenStartChattingHint = false);
        game.Until(() => game.PlayableDices.Any());
        game.Play(game.PlayableDices.First());
        game.Host.Until(() => game.Find<StartChattingHintView>().Any(static hint => hint.IsVisible)).Run(0.5f);
        Assert.Contains("Hello!", Said());

        // The first visit to the chat ends with Escape, which has to close the messages and leave
        // the table on top.
        game.Host.Tap(game.Find<RoundButton>().Last()).Run(0.6f).Press(Key.Escape).Run(0.6f);
        Assert.Empty(game.Find<LocalizedMessageView>());
        Assert.Equal(GameScene.Endpoint, game.Game.Top);

        // Picks the third message offered; the expected texts below depend on that position.
        game.Host.Tap(game.Find<RoundButton>().Last()).Run(0.6f).Tap(game.Find<LocalizedMessageView>().ElementAt(2));
        game.Host.Until(() => Said().Contains("Thanks!"));
        Assert.Contains("Well played!", Said());
        Assert.Empty(game.Game.Faults);

        IEnumerable<string> Said() => game.Find<MessageBubbleView>().SelectMany(static bubble => bubble.Object.GetInChildren<TextLabel>()).Select(static label => label.Text);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 800)]
    public void What_is_said_at_the_table_covers_no_tile_that_matters(int width, int height)
    {
        using var game = new TableGame(width: width, height: height);
        // Waits for at least ten tiles on the board, so that there is little free room, and for
        // the player's turn, so that the game holds still.
        game.Until(() => game.Find<BoardDiceView>().Count() > 9 && game.PlayableDices.Any());
        game.Host.Run(5);

        game.Scene.NotifySpinnerPlaced();
        game.Scene.ShowStartChattingHint();
        game.Scene.ShowMainPlayerChatMessage(new(true, "", "", "", new string('m', 30), "", IsEmojiMessage: false));
        game.Scene.ShowMainPlayerChatMessage(new(true, "", "", "", "Hello!", "", IsEmojiMessage: false));
        game.Scene.ShowOpponentPlayerChatMessage(new(false, "", "", "", "I should have kept the double six for the very end, I know", "", IsEmojiMessage: false));
        game.Host.Run(1.7f);

        List<Rect> said =
        [
            game.Find<ConsoleMessageView>().First().Transform.WorldRect,
            game.Find<StartChattingHintView>().Single().Object.GetInChildren<TextLabel>().Single().Transform.Parent!.WorldRect,
            .. game.Find<MessageBubbleView>().Select(static bubble => bubble.Transform.WorldRect),
        ];
        // Tiles in the hand that are not visible are left out, as covering them hides nothing.
        var tiles = game.Find<BoardDiceView>().Select(static view => view.Transform.WorldRect)
            .Concat(game.Find<PlayerDiceView>().Where(static view => view.Dice.IsVisible).Select(static view => view.Transform.WorldRect)).ToList();
        // One console message, one hint and three bubbles: the player's second message must stand
        // beside the first, not replace it.
        Assert.Equal(5, said.Count);
        // Two rectangles overlap only if they do so on both axes. The comparison is strict, so
        // touching edges pass: a bubble that starts at 100 where a tile ends at 100 is fine.
        Assert.All(said, bubble => Assert.DoesNotContain(tiles, tile =>
            bubble.XMin < tile.XMax && tile.XMin < bubble.XMax && bubble.YMin < tile.YMax && tile.YMin < bubble.YMax));
    }

    /// <summary>
    /// Returns only once the quit dialog is open, so the caller can answer it straight away.
    /// </summary>
    private static void TapHome(TableGame game)
    {
        game.Host.Tap(game.Find<RoundButton>().First());
        game.Game.UntilOpen(QuitGameDialogScene.Endpoint);
    }
}
