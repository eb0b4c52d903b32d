/*
 * Uses the hint buttons on a running game and checks the board, their counters and the dialogs
 * around them. The tests tap through GameOnScreen and let animations finish before reading the
 * result, since the board and counters are read from what is on the screen. Some counts and
 * tutorial flags are set in the preferences before the game that reads them is opened.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Presentation.Game;

public class HintButtonTests
{
    /// <summary>
    /// The 4 that ends the first row and the 6 that starts the second are a pair across the row
    /// break, since they add up to ten.
    /// </summary>
    private const string Board = """
        1 2 3 4 5 6 7 8 4
        6 2 3 1 5 1 7 8 9
        """;

    [Fact]
    public void Every_hint_counts_down_as_it_is_used()
    {
        using var game = GameOnScreen.With(Board, prepare: static game => game.Prefs.SwapHintsCount = 2);

        // Plays the pair across the rows and takes it back, so the board must read as it did at
        // the start.
        game.Tap(0, 8).Tap(1, 0).Settle().Tap(Hint.Undo).Settle();
        Assert.Equal("123456784 623151789", game.Draw());
        Assert.Equal("4", game.Button(Hint.Undo).CounterText.Text);

        game.Tap(Hint.Lightbulb).Settle();
        Assert.Equal("4", game.Button(Hint.Lightbulb).CounterText.Text);

        game.Tap(Hint.AddNumbers).Settle(3);
        // Both rows are full, so the 18 added digits form two more rows with the same contents.
        Assert.Equal("123456784 623151789 123456784 623151789", game.Draw());
        Assert.Equal("4", game.Button(Hint.AddNumbers).CounterText.Text);

        game.Tap(Hint.Swap).Settle().Tap(0, 0).Tap(0, 1).Settle(3);
        // The swap exchanges the leading 1 and 2. Only the first row is compared.
        Assert.StartsWith("213456784", game.Draw(), StringComparison.Ordinal);
        Assert.Empty(game.Running.Faults);
    }

    [Fact]
    public void What_was_used_before_another_player_signs_in_is_not_charged_to_them()
    {
        using var game = GameOnScreen.Play(new(TestGame.Save(Boards.Cells(Board)), new(new(2024, 6, 7), 400), null));
        // Waits for the first player to be signed in, so that the lightbulb is used in their
        // session.
        game.Running.UntilSignedIn();
        game.Settle().Tap(Hint.Lightbulb);
        // The settings button is found by place: the largest sum of x and y belongs to the one
        // nearest the top right corner.
        var settings = game.Scene.Object.GetInChildren<AbstractButton>().MaxBy(static button => button.Transform.WorldRect.Center.X + button.Transform.WorldRect.Center.Y)!;
        game.Tap(settings).Running.UntilOpen("Settings");

        var newGuest = game.Running.Application.GetRepositoriesFactory().CreateNimbalAuthRepository().Logout();
        // The task is polled while the host keeps running, because blocking on it would stop the
        // frames it may depend on.
        game.Host.Until(() => newGuest.IsCompletedSuccessfully);

        var wallets = game.Settle().Running.Application.GetRepositoriesFactory().CreateWalletsRepository().GetWallets(LoadingMode.Local).Result;
        // The new guest must have the full 5 lightbulbs, not the 4 left by the hint used before.
        Assert.Equal(5, wallets.Single(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs).Balance);
    }

    [Fact]
    public void Swapped_digits_show_their_selection_only_until_they_land()
    {
        using var game = GameOnScreen.With(Board);
        game.Tap(Hint.Swap).Settle();
        var (first, second) = (game.Cell(0, 0), game.Cell(0, 1));
        // The change of the first cell to "2" marks the landing. From then on neither cell may
        // look selected in any of the 120 frames.
        game.Tap(first).Tap(second).Host.Until(() => first.Number == "2");
        for (var frame = 0; frame < 120; frame++)
        {
            Assert.DoesNotContain(GameBoardCellView.ViewState.Selected, new[] { first.State, second.State });
            game.Host.Step();
        }

        Assert.StartsWith("213456784", game.Draw(), StringComparison.Ordinal);
    }

    [Fact]
    public void An_empty_hint_is_refilled_by_an_ad_watched_to_its_end()
    {
        using var game = GameOnScreen.With(Board, prepare: static game => game.Prefs.BombHintsCount = 0);

        // Closing the ad after 4 seconds is too early: a message opens and the counter stays at 0.
        // The default of 8 seconds earns one bomb.
        game.Tap(Hint.Bomb).WatchAd(seconds: 4);
        Assert.Equal("MessageBoxDialog", game.Running.Top);
        Assert.Equal("0", game.Button(Hint.Bomb).CounterText.Text);

        game.TapText(StringId.OkButton).Settle().Tap(Hint.Bomb).WatchAd();
        Assert.Equal("Game", game.Running.Top);
        Assert.Equal("1", game.Button(Hint.Bomb).CounterText.Text);
    }

    [Fact]
    public void Nothing_to_undo_is_said_for_a_while()
    {
        using var game = GameOnScreen.With(Board);
        var message = StringId.GameUndoFailedMessage.ToText();

        // Nothing has been played yet, so undo can only answer with the message.
        game.Tap(Hint.Undo).Settle(1);
        Assert.True(game.Shows(message));
        game.Settle(4);

        Assert.False(game.Shows(message));
    }

    [Fact]
    public void Without_a_pair_the_lightbulb_leads_to_the_plus()
    {
        // The digits that would make ten, 6 and 4, 7 and 3, or 2 and 8, have live digits between
        // them, so the board holds no pair.
        using var game = GameOnScreen.With("6 7 2 3 4 5 8", addNumbers: 2);
        var message = StringId.GameNoPairMessage.ToText();

        game.Tap(Hint.Lightbulb).Settle(1);
        Assert.True(game.Shows(message));
        // Using the plus must take the message away.
        game.Tap(Hint.AddNumbers).Settle(3);

        Assert.False(game.Shows(message));
    }

    [Fact]
    public void Two_hints_unlocked_at_once_are_introduced_one_after_the_other()
    {
        using var game = GameOnScreen.With(Board);
        (game.Running.Prefs.UndoHintTutorialCompleted, game.Running.Prefs.SwapHintTutorialCompleted) = (false, false);

        // The flags are cleared while a game is already open, so a new game has to be opened to
        // bring up the introductions.
        game.Open(Zandle.Presentation.Models.GameViewModel.NewGame);
        game.TapText(StringId.ContinueButton).Settle();
        // After the first introduction is continued, the second must be waiting on top.
        Assert.Equal("HintUnlockedDialog", game.Running.Top);
        game.TapText(StringId.ContinueButton).Settle().TapText(StringId.GreatButton).Settle();

        Assert.Equal("Game", game.Running.Top);
        Assert.True(game.Running.Prefs is { UndoHintTutorialCompleted: true, SwapHintTutorialCompleted: true });
    }

    [Fact]
    public void The_hints_stand_at_equal_distances_in_the_middle_however_many_there_are()
    {
        using var game = GameOnScreen.With(Board);
        // Hidden buttons are not shown again, so the rounds check six, five, four and then three
        // buttons.
        foreach (var hidden in new Hint?[] { null, Hint.Swap, Hint.Undo, Hint.Bomb })
        {
            if (hidden is { } hint)
                game.Button(hint).Object.SetActive(false);
            game.Settle(0.1f);
            // The enum follows the buttons from left to right, so neighbors in this array are
            // neighbors on the screen.
            var places = Enum.GetValues<Hint>().Select(game.Button).Where(static button => button.Object.IsActiveInHierarchy)
                .Select(static button => button.Transform.WorldRect).ToArray();

            float[] gaps = [.. places.Zip(places.Skip(1), static (left, right) => right.XMin - left.XMax)];
            // With x = 0 in the middle, the left edge of the first button and the right edge of
            // the last cancel out when the row is centered, for example -200 and 200.
            Assert.Equal(0, places[0].XMin + places[^1].XMax, 0.5f);
            Assert.All(gaps, gap => Assert.True(gap > 20 && Math.Abs(gap - gaps[0]) < 0.5f));
        }
    }
}
