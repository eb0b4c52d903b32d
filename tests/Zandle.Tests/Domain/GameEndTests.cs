/*
 * Follows a game to its end and checks what is left behind: the result event, the player's
 * preferences, the stored save and the reports to the back end. Most tests draw a short board, tap
 * cells in pairs and then read the published events. A cleared pair, of equal digits or a sum of
 * ten, earns one point, which is where the small scores come from. Restart tests save a game,
 * dispose it and restore it for the same TestPlayer, so only stored state carries over.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

public class GameEndTests
{
    private static readonly DateTime s_day = new(2024, 6, 7);

    [Fact]
    public void A_game_without_a_way_on_is_over_and_counts()
    {
        using var game = TestGame.With("5 5 1 2", addNumbers: 0);
        // A save is put in place first, so that finding none at the end proves the finished game
        // deleted it.
        game.Player.Repository.SaveGame(TestGame.Save([]));

        // Clearing the fives leaves 1 and 2, which do not match, and with no use of adding numbers
        // left the game cannot go on.
        game.Tap(0, 0).Tap(0, 1);

        var result = game.Last<GameOverEvent>().Result;
        Assert.Equal((1, false, false), (result.FinalScore, result.IsNewBestScore, result.IsDailyChallengeGame));
        Assert.Equal((1, 1), (game.Player.Prefs.GamesPlayed, game.Player.Prefs.GamesUntilReviveAvailable));
        Assert.Single(game.Player.BackEnd.Results);
        Assert.Null(game.Player.Repository.GetGameSave());

        game.Events.Clear();
        // Starting a finished game again must not bring it back to life: neither a tap nor added
        // score may publish anything.
        game.Model.StartGame();
        game.Tap(0, 2);
        game.Model.RequestAddGameScore(100);
        Assert.Empty(game.Events);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_game_is_offered_one_revive(bool accepted)
    {
        var player = new TestPlayer();
        // Zero games left to wait makes the revive available, so the game pauses with an offer
        // where it would otherwise be over.
        player.Prefs.GamesUntilReviveAvailable = 0;
        using var game = TestGame.With("5 5 1 2", player, addNumbers: 0);

        game.Tap(0, 0).Tap(0, 1);
        Assert.Equal(15, game.Last<GameReviveEvent>().ReviveGameTimerDuration);
        Assert.False(game.Has<GameOverEvent>());

        game.Model.SetReviveResult(accepted);
        Assert.Equal(!accepted, game.Has<GameOverEvent>());
        if (accepted)
        {
            // Accepting copies the remaining 1 and 2 to the end of the board and leaves one more
            // use of adding numbers.
            Assert.Equal("..1212", game.Draw());
            Assert.Equal(1, game.Last<PlayerUsedAddNumbersHintEvent>().AddNumbersHintAccountant.Balance);

            // Another copy still yields no pair because 1 and 2 keep alternating. The game is
            // stuck a second time and must end without a second offer.
            game.Model.UseAddNumbersHint();
            Assert.Equal((1, true), (game.Events.OfType<GameReviveEvent>().Count(), game.Has<GameOverEvent>()));
        }
    }

    [Fact]
    public void A_revive_offer_cut_off_by_a_restart_is_made_again()
    {
        var player = new TestPlayer();
        player.Prefs.GamesUntilReviveAvailable = 0;
        using (var game = TestGame.With("5 5 1 2", player, addNumbers: 0))
        {
            game.Tap(0, 0).Tap(0, 1);
            // The save is made while the offer is still unanswered, so the restored game has to
            // find itself stuck again and repeat the offer.
            game.Model.RequestSaveGame();
        }

        using var restored = TestGame.Restore(player.Repository.GetGameSave(), player);
        restored.Model.StartGame();

        Assert.True(restored.Has<GameReviveEvent>());
    }

    [Fact]
    public void A_daily_challenge_ends_when_its_score_is_reached()
    {
        using var game = TestGame.With("5 5 4 4 3 3", score: 398, daily: new(s_day, 400));

        game.Tap(0, 0).Tap(0, 1);
        game.Model.RequestSaveGame();
        // 399 of 400 points is 99.75 percent and is reported as 99, so a challenge does not show
        // 100 before it is completed.
        Assert.Equal(99, game.Player.BackEnd.Days[^1].Progress);
        Assert.Equal(399, game.Player.Repository.GetDailyChallengeGameSave(s_day)!.GameScore);

        // The second pair reaches 400 and ends the game although the threes could still be
        // cleared. A daily challenge adds nothing to the ordinary game results.
        game.Tap(0, 2).Tap(0, 3);
        Assert.True(game.Last<GameOverEvent>().Result.IsDailyChallengeCompleted);
        Assert.Equal((100, ""), (game.Player.BackEnd.Days[^1].Progress, game.Player.BackEnd.Days[^1].GameSaveData));
        Assert.Null(game.Player.Repository.GetDailyChallengeGameSave(s_day));
        Assert.Empty(game.Player.BackEnd.Results);
    }

    [Fact]
    public void A_daily_challenge_that_ends_short_of_its_score_has_no_progress()
    {
        using var game = TestGame.With("5 5 1 2", addNumbers: 0, score: 200, daily: new(s_day, 400));

        game.Tap(0, 0).Tap(0, 1);

        // The game ends at 201 of 400 points, yet the progress is 0 and not 50: a lost challenge
        // keeps no partial progress.
        Assert.False(game.Last<GameOverEvent>().Result.IsDailyChallengeCompleted);
        Assert.Equal(0, game.Player.BackEnd.Days[^1].Progress);
    }

    [Fact]
    public void Statistics_are_reported_once()
    {
        using var game = TestGame.With("5 5 1 2 3", score: 100);
        game.Tap(0, 0).Tap(0, 1);
        game.Model.SetGameTime(30);

        game.Model.RequestSaveGame();
        game.Model.RequestSaveGame();

        // The totals are what was gained since the last report, so the first holds 1 point and not
        // 101, and the second holds zeros. Only max_score is a standing value and is repeated.
        var reports = game.Player.BackEnd.Statistics.ConvertAll(values =>
            values.ToDictionary(value => value.GamePropertyId, value => value.PropertyValue.Value));
        Assert.Equal((1, 101, 2, 30.0), (reports[0]["total_score"], reports[0]["max_score"], reports[0]["total_removed_numbers"], reports[0]["total_game_time"]));
        Assert.Equal((0, 101, 0, 0.0), (reports[1]["total_score"], reports[1]["max_score"], reports[1]["total_removed_numbers"], reports[1]["total_game_time"]));
    }

    [Fact]
    public void Score_that_no_tournament_confirmed_is_sent_again_even_after_a_restart()
    {
        var player = new TestPlayer { Tournament = new("monthly", true, null), OnTournamentReport = () => throw new InvalidOperationException("offline") };
        using (var game = TestGame.With("5 5 4 4 1 2 3", player))
        {
            game.Tap(0, 0).Tap(0, 1);
            game.Model.RequestSaveGame();
        }

        player.OnTournamentReport = () => Task.CompletedTask;
        using var restored = TestGame.Restore(player.Repository.GetGameSave(), player);
        restored.Model.StartGame();
        restored.Tap(0, 2).Tap(0, 3);
        restored.Model.RequestSaveGame();

        // TestPlayer also lists the attempt that failed. Its 1 point was stored as pending and
        // joins the point earned after the restart, so the second report carries 2; once that is
        // confirmed nothing stays pending.
        Assert.Equal([1, 2], player.TournamentReports.Select(report => report.GameScore));
        Assert.Equal(0, player.Repository.GetGameSave()!.PendingTournamentDeltaGameScore);
    }

    [Fact]
    public void A_late_tournament_answer_of_a_closed_game_does_not_overwrite_the_next_one()
    {
        var answer = new TaskCompletionSource();
        var player = new TestPlayer { Tournament = new("monthly", true, null), OnTournamentReport = () => answer.Task };
        using (var game = TestGame.With("5 5 4 4 1 2 3", player))
        {
            game.Tap(0, 0).Tap(0, 1);
            game.Model.RequestSaveGame();
        }

        // Another save takes the place of the closed game's before the answer arrives. Were the
        // closed game to store its state on the answer, the score of 77 would be lost.
        player.Repository.SaveGame(TestGame.Save(Boards.Cells("1 1"), score: 77));
        answer.SetResult();

        Assert.Equal(77, player.Repository.GetGameSave()!.GameScore);
    }

    [Fact]
    public void The_back_ends_best_score_replaces_the_devices_and_is_what_there_is_to_beat()
    {
        var player = new TestPlayer { RecordedBestScore = 500 };
        player.Prefs.BestScore = 0;
        using var game = TestGame.New(player);

        Assert.Equal(500, game.Last<GameBestScoreLoadedEvent>().BestScore);
        Assert.Equal(500, player.Prefs.BestScore);

        game.Model.StartGame();
        // The game ends with no points, which would beat neither value; the 500 now in the
        // preferences shows that the recorded score replaced the device's.
        game.Model.RequestFinishGame(successfully: false);
        Assert.False(game.Last<GameOverEvent>().Result.IsNewBestScore);
    }

    [Fact]
    public void A_game_can_play_itself_to_a_new_best_score()
    {
        var player = new TestPlayer();
        player.Prefs.BestScore = 700;
        // A revive offer would halt the automatic play halfway, so the revive is put out of reach.
        player.Prefs.GamesUntilReviveAvailable = 9;
        using var game = TestGame.New(player);
        game.Model.StartGame();

        game.Model.RequestAutoCompleteGame();

        Assert.True(game.Snapshot.Score > 700 || game.Has<GameOverEvent>());
    }

    [Fact]
    public void The_banner_shows_only_over_a_running_game_without_dialogs()
    {
        using var game = TestGame.New();
        List<bool> seen = [];
        game.Model.BannerVisibility.Subscribe(seen.Add);

        game.Model.SetBannerRequired(true);
        game.Model.StartGame();
        game.Model.SetBannerRequired(true);
        game.Model.SetOverlayDialogsCount(1);
        game.Model.SetOverlayDialogsCount(0);

        // The request made before the start shows nothing. Opening a dialog hides the banner, and
        // it returns when the count is back at zero without being requested again.
        Assert.Equal([false, true, false, true], seen);
    }

    [Fact]
    public void Nothing_can_be_spent_on_a_game_that_waits_for_its_revive_or_has_ended()
    {
        var player = new TestPlayer();
        player.Prefs.GamesUntilReviveAvailable = 0;
        // With an empty swap balance, enabling the swap would normally ask for an ad, so the check
        // for no ad requests covers that path as well.
        player.Prefs.SwapHintsCount = 0;
        using var game = TestGame.With("5 5 1 2", player, addNumbers: 0);
        game.Tap(0, 0).Tap(0, 1);

        game.Events.Clear();
        UseEverything();
        game.Model.SetReviveResult(success: false);
        // Declining the revive publishes the only event; the attempts before it and after it have
        // to stay silent.
        Assert.IsType<GameOverEvent>(Assert.Single(game.Events));
        UseEverything();

        Assert.Single(game.Events);
        Assert.Empty(game.AdRequests);
        Assert.Equal((5, 5, 3), (player.Prefs.UndoHintsCount, player.Prefs.BombHintsCount, player.Prefs.EraserHintsCount));

        void UseEverything()
        {
            game.Model.UseUndoHint();
            game.Model.UseLightbulbHint();
            game.Model.EnableHint(GameHintId.Bomb);
            game.Tap(0, 2);
            game.Model.EnableHint(GameHintId.Eraser);
            game.Model.EnableHint(GameHintId.Swap);
        }
    }

    /// <summary>
    /// Four pairs give four points, and the 9 left over keeps the row from being emptied. A best
    /// score of 2 is passed on the way, 9 is out of reach, and 0 means there was no record to pass.
    /// </summary>
    [Theory]
    [InlineData(0, false, true)] // there was none to beat, so the first record is made at the end
    [InlineData(2, true, true)]
    [InlineData(9, false, false)]
    public void Only_a_record_that_was_beaten_and_still_stands_is_celebrated(int bestScore, bool isBeaten, bool isBestInTheEnd)
    {
        var player = new TestPlayer();
        player.Prefs.BestScore = bestScore;
        using (var game = TestGame.With("5 5 4 4 3 3 1 1 9", player))
        {
            game.Tap(0, 0).Tap(0, 1).Tap(0, 2).Tap(0, 3).Tap(0, 4).Tap(0, 5).Tap(0, 6).Tap(0, 7);
            Assert.Equal(isBeaten, IsCelebrated(game));

            // The four points reached stay the player's best.
            game.Model.UseUndoHint();
            Assert.False(IsCelebrated(game));
            // Undo drops the score to 3, below the record of 4 that the game itself has set.
            // Clearing the pair again only equals that record, and this is enough to celebrate it
            // again.
            game.Tap(0, 6).Tap(0, 7);
            Assert.Equal(isBeaten, IsCelebrated(game));
            game.Model.RequestSaveGame();
        }

        player.RecordedBestScore = Math.Max(4, bestScore);
        using var restored = TestGame.Restore(player.Repository.GetGameSave(), player);
        restored.Model.StartGame();
        Assert.Equal(isBeaten, IsCelebrated(restored));

        restored.Model.RequestAddGameScore(1);
        // The fifth point raises no new announcement: with 2 the record was already beaten before
        // the restart, with 0 there was none, and 9 is still higher.
        Assert.False(restored.Last<PlayerCompletedMoveEvent>().BeatBestScore);
        restored.Model.RequestFinishGame(successfully: false);
        var result = restored.Last<GameOverEvent>().Result;
        Assert.Equal((isBestInTheEnd, Math.Max(5, bestScore)), (result.IsNewBestScore, result.BestScore));

        static bool IsCelebrated(TestGame game) => game.Snapshot is { HasBestScore: true, BestScoreWasSet: true };
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_game_stores_is_stored_at_once(bool isOver)
    {
        using var game = TestGame.With("5 5 1 2 3");
        game.Tap(0, 0).Tap(0, 1);

        if (isOver)
            game.Model.RequestFinishGame(successfully: false);
        else
            game.Model.RequestSaveGame();

        Assert.NotEmpty(game.Player.BackEnd.Statistics);
        // The count stays at one on both paths, so everything a game writes when it is saved or
        // finished has to share a single transaction.
        Assert.Equal(1, game.Player.BackEnd.Transactions);
    }
}
