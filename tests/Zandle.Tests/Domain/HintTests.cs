/*
 * Covers what each hint does to the board, the score and its own balance, and what happens when
 * that balance is empty. A test draws a board, uses hints through the model or by tapping while a
 * mode is enabled, and compares the redrawn board, where a space separates rows of nine cells.
 * Balances belong to the TestPlayer and outlive a game; lightbulbs also have a wallet that may
 * answer late or only after a sign-in.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

public class HintTests
{
    [Fact]
    public void Undo_takes_added_numbers_back_and_returns_the_use()
    {
        using var game = TestGame.With("1 2 3 4 . 5");

        game.Model.UseAddNumbersHint();
        // The five live digits are copied in order behind the last cell: 1, 2 and 3 fill the row
        // up to nine cells, and 4 and 5 start the next.
        Assert.Equal("1234.5123 45", game.Draw());
        Assert.Equal(4, game.Last<PlayerUsedAddNumbersHintEvent>().AddNumbersHintAccountant.Balance);

        game.Model.UseUndoHint();
        Assert.Equal("1234.5", game.Draw());
        // Undo costs one of its own uses but gives back the use of adding numbers, which returns
        // from 4 to 5.
        Assert.Equal((5, 4), (game.Snapshot.AddNumbersHintAccountant.Balance, game.Snapshot.UndoHintAccountant.Balance));
    }

    [Fact]
    public void Undo_returns_the_cleared_pair_and_its_points()
    {
        using var game = TestGame.With("""
            5 5 . . . . . . .
            1 2 3 4 5 4 3 2 2
            """);

        game.Tap(0, 0).Tap(0, 1);
        // The pair earns 1 point and the row it empties another 10. Undo has to restore the
        // removed row as well as both amounts.
        Assert.Equal(11, game.Snapshot.Score);

        game.Model.UseUndoHint();
        Assert.Equal("55....... 123454322", game.Draw());
        Assert.Equal(0, game.Snapshot.Score);
    }

    [Fact]
    public void The_lightbulb_walks_through_the_pairs_and_charges_each_once()
    {
        using var game = TestGame.With("5 5 1 2 3 4 . 4");

        game.Model.UseLightbulbHint();
        game.Model.UseLightbulbHint();
        game.Model.UseLightbulbHint();

        var hints = game.Events.OfType<PlayerUsedLightbulbHintEvent>().ToList();
        // The board has two pairs, the fives and the fours on either side of the cleared cell. The
        // third use comes round to the fives and is charged again.
        Assert.Equal([5, 4, 5], hints.Select(hint => hint.HintedNumbers.First!.Number));
        Assert.Equal([4, 3, 2], hints.Select(hint => hint.LightbulbHintAccountant.Balance));

        using var single = TestGame.With("5 5 1 2 3 4");
        single.Model.UseLightbulbHint();
        single.Model.UseLightbulbHint();
        // With a single pair the second use shows the same hint again, which is free, so only one
        // of the five lightbulbs is gone.
        Assert.Equal(4, single.Last<PlayerUsedLightbulbHintEvent>().LightbulbHintAccountant.Balance);
    }

    [Fact]
    public void The_lightbulb_points_to_adding_numbers_when_no_pair_is_left()
    {
        using var game = TestGame.With("1 2 3 4");
        game.Model.UseLightbulbHint();
        Assert.Equal(UseLightbulbHintResult.ShowHowToUseAddNumbersHint, game.Last<PlayerUsedLightbulbHintEvent>().Result);

        // Once the player has been notified often enough, a plain notice replaces the explanation.
        // Neither is charged, as no pair was shown.
        game.Player.Prefs.GameHasNoPairsNotificationCount = 5;
        game.Model.UseLightbulbHint();
        Assert.Equal(UseLightbulbHintResult.NotifyUseAddNumbersHint, game.Last<PlayerUsedLightbulbHintEvent>().Result);
        Assert.Equal(5, game.Last<PlayerUsedLightbulbHintEvent>().LightbulbHintAccountant.Balance);
    }

    [Fact]
    public void A_bomb_clears_what_lies_around_the_cell_and_stays_armed_while_bombs_are_left()
    {
        using var game = TestGame.With("""
            1 2 3 4 5 4 3 2 2
            1 . 3 4 5 4 3 2 2
            1 2 3 4 5 4 3 2 2
            """);

        game.Model.EnableHint(GameHintId.Bomb);
        game.Tap(0, 0);

        // From the corner the blast reaches four cells, one of them already cleared, so three
        // digits go and earn a point each.
        Assert.Equal("..3454322 ..3454322 123454322", game.Draw());
        Assert.Equal((3, 4), (game.Last<PlayerCompletedMoveEvent>().PointsEarned, game.Snapshot.BombHintAccountant.Balance));
        Assert.Equal(GameMode.Bomb, game.Snapshot.Mode);

        game.Model.EnableHint(GameHintId.Eraser);
        game.Model.DisableHint(GameHintId.Eraser);
        // Leaving the eraser falls back to the bomb that was enabled before it, and only disabling
        // the bomb as well leads to the default mode.
        Assert.Equal(GameMode.Bomb, game.Last<GameModeChangedEvent>().GameMode);
        game.Model.DisableHint(GameHintId.Bomb);
        Assert.Equal(GameMode.Default, game.Last<GameModeChangedEvent>().GameMode);
    }

    [Fact]
    public void Swap_exchanges_two_digits_and_tells_whether_a_pair_came_of_it()
    {
        using var game = TestGame.With("""
            5 1 . 5 2
            """);

        game.Model.EnableHint(GameHintId.Swap);
        game.Tap(0, 1).Tap(0, 3);

        // The 1 and the right-hand 5 change places, which puts the fives side by side. The swap
        // itself earns no points.
        Assert.Equal("55.12", game.Draw());
        Assert.True(game.Last<GameSwapBehaviourEvent>().AvailableMovesExists);
        Assert.Equal((0, 2), (game.Snapshot.Score, game.Snapshot.SwapHintAccountant.Balance));

        game.Model.DisableHint(GameHintId.Swap);
        game.Model.UseUndoHint();
        Assert.Equal("51.52", game.Draw());
    }

    [Fact]
    public void An_eraser_takes_one_digit_away_for_no_points()
    {
        var player = new TestPlayer();
        player.Prefs.EraserHintsCount = 1;
        using var game = TestGame.With("5 1 5 2", player);

        game.Model.EnableHint(GameHintId.Eraser);
        game.Tap(0, 1);

        Assert.Equal("5.52", game.Draw());
        Assert.True(game.Last<PlayerCompletedMoveEvent>().AvailableMovesExists);
        // This was the last eraser, so the mode ends without a call to DisableHint. The gap it
        // leaves lets the two fives see each other, hence the available move.
        Assert.Equal(GameMode.Default, game.Last<GameModeChangedEvent>().GameMode);
    }

    [Fact]
    public void What_was_used_is_gone_after_a_restart()
    {
        var player = new TestPlayer();
        using (var game = TestGame.With("5 5 1 2 3 4 1 2 3", player))
        {
            // Each hint is used once here. The next game is opened for the same player on another
            // board, so its balances can only come from what the player has stored.
            game.Tap(0, 0).Tap(0, 1);
            game.Model.UseUndoHint();
            game.Model.EnableHint(GameHintId.Swap);
            game.Tap(0, 7).Tap(0, 8);
            game.Model.DisableHint(GameHintId.Swap);
            game.Model.EnableHint(GameHintId.Eraser);
            game.Tap(0, 8);
            game.Model.DisableHint(GameHintId.Eraser);
            game.Model.EnableHint(GameHintId.Bomb);
            game.Tap(0, 0);
            game.Model.RequestSaveGame();
        }

        using var next = TestGame.With("5 5 1", player);
        Assert.Equal(
            (4, 4, 2, 2),
            (next.Snapshot.UndoHintAccountant.Balance, next.Snapshot.BombHintAccountant.Balance, next.Snapshot.EraserHintAccountant.Balance, next.Snapshot.SwapHintAccountant.Balance));
    }

    [Fact]
    public void Swapping_needs_two_digits()
    {
        using var game = TestGame.With("5 . .");

        game.Model.EnableHint(GameHintId.Swap);

        // With one live digit there is nothing to exchange, so a notice is the only event and the
        // swap mode is not entered.
        Assert.IsType<NotifyUseAddNumbersHintEvent>(Assert.Single(game.Events));
    }

    [Fact]
    public void An_empty_balance_asks_for_an_ad_that_refills_it()
    {
        var player = new TestPlayer { Lightbulbs = 0 };
        player.Prefs.SwapHintsCount = 0;
        using var game = TestGame.With("5 5 1", player);

        game.Model.UseLightbulbHint();
        var request = Assert.Single(game.AdRequests);
        Assert.Equal(GameHintId.Lightbulb, request.Hint);
        Assert.Equal(
            [(AdType.Rewarded, "rewarded_lightbulb_get"), (AdType.Interstitial, "interstitial_lightbulb_get")],
            request.Ads.Select(ad => (ad.Key, ad.Value)));

        // An ad that was not watched to success changes nothing; a successful one fills the empty
        // balance up to 3.
        game.Model.SetWatchAdForHintResult(GameHintId.Lightbulb, success: false);
        Assert.Empty(game.Events);
        game.Model.SetWatchAdForHintResult(GameHintId.Lightbulb, success: true);
        Assert.Equal(3, game.Last<PlayerWatchedAdEvent>().HintAccountant.Balance);

        player.Buy();
        // After the purchase a lightbulb is no longer charged and the balance stays at 3. Swaps
        // are not covered by it and still ask for an ad.
        game.Model.UseLightbulbHint();
        Assert.Equal(3, game.Last<PlayerUsedLightbulbHintEvent>().LightbulbHintAccountant.Balance);
        game.Model.EnableHint(GameHintId.Swap);
        Assert.Equal(GameHintId.Swap, game.AdRequests[1].Hint);
    }

    [Fact]
    public void A_lightbulb_used_before_the_wallet_answers_is_still_charged_once()
    {
        var ready = new TaskCompletionSource();
        var player = new TestPlayer { Lightbulbs = 12, WalletsReady = ready.Task };
        using var game = TestGame.With("5 5 1 2 3 4", player);

        game.Model.UseLightbulbHint();
        ready.SetResult();
        // The use made while the wallet was pending is taken off its answer, 12 - 1 = 11. Saving
        // twice afterwards must not charge it again.
        Assert.Equal(11, game.Last<LightbulbHintsLoadedEvent>().LightbulbHintAccountant.Balance);

        game.Model.RequestSaveGame();
        game.Model.RequestSaveGame();
        Assert.Equal(11, player.Lightbulbs);
    }

    [Fact]
    public void Lightbulbs_used_before_the_first_sign_in_are_charged_after_it()
    {
        var player = new TestPlayer { IsSignedIn = false };
        using (var game = TestGame.With("5 5 1 2 3 4", player))
        {
            game.Model.UseLightbulbHint();
            game.Model.RequestSaveGame();
        }

        using (var game = TestGame.With("5 5 1 2 3 4", player))
        {
            Assert.Equal(4, game.Snapshot.LightbulbHintAccountant.Balance);
            game.Model.UseLightbulbHint();
            // One game closes after a save and the other by finishing, so an uncharged lightbulb
            // must survive both ways of ending.
            game.Model.RequestFinishGame(successfully: false);
        }

        player.IsSignedIn = true;
        // The two uses from before the sign-in are settled in the first round. The second round
        // would show 1 instead of 3 if they were charged again.
        for (var round = 0; round < 2; round++)
        {
            using var game = TestGame.New(player);
            game.Model.StartGame();
            game.Model.RequestSaveGame();
            Assert.Equal((3, 3), (game.Snapshot.LightbulbHintAccountant.Balance, player.Lightbulbs));
        }
    }
}
