/*
 * Plays short games through TestGame against the services of a Household, then checks the saved
 * game and the player's statistics. Two tests restart the household and restore the game from its
 * save with a new TestPlayer, since the old one is bound to the game before the restart. Every
 * pair tapped here adds 1 to the score and 2 to the removed numbers, and the expected totals
 * follow from that.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Tests;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Data;

public class RealBackEndTests
{
    /// <summary>
    /// The top row begins with the equal neighbours 5 5, 4 4 and 3 3, so tapping columns 0 and 1, 2
    /// and 3, or 4 and 5 removes a pair.
    /// </summary>
    private const string Board = """
        5 5 4 4 3 3 2 2 1
        1 2 3 4 5 4 3 2 2
        """;

    [Fact]
    public void A_game_goes_on_after_a_restart_and_its_end_reaches_the_players_record()
    {
        using var phone = Household.Playing();
        using (var game = TestGame.With(Board, new TestPlayer(phone.Game), score: 40))
        {
            game.Tap(0, 0).Tap(0, 1);
            game.Model.RequestSaveGame();
        }

        var player = new TestPlayer(phone.Restart().Game);
        using var restored = TestGame.Restore(player.Repository.GetGameSave(), player);
        // The score is 40 + 1 for the pair tapped before the restart, and its two cells come back
        // as dead.
        Assert.Equal((41, "..4433221 123454322"), (restored.Snapshot.Score, restored.Draw()));

        restored.Model.StartGame();
        restored.Tap(0, 2).Tap(0, 3);
        restored.Model.RequestFinishGame(successfully: false);

        Assert.Null(player.Repository.GetGameSave());
        var profile = phone.Wait(phone.Game.GetUsersService().GetMyUserProfile(DataSource.Local));
        var classic = new ZandleUserGameStatisticsMapper().Map(profile!.Value.UserGameStatistics).Classic;
        // The best score, 42, includes the 40 the game began with, while the total counts only the
        // 2 points earned. Those came from one pair on each side of the restart, 4 numbers
        // together.
        Assert.Equal((1, 42, 2, 4), (classic.TotalGames, classic.MaxScore, classic.TotalScore, classic.TotalRemovedNumbers));
    }

    [Fact]
    public void A_game_that_was_killed_is_counted_once_and_whole()
    {
        using var phone = Household.Playing();
        // This game is neither finished nor disposed; the restart below cuts it off as a kill
        // would.
        var game = TestGame.With(Board, new TestPlayer(phone.Game) { Tournament = new("monthly", true, null) });
        game.Tap(0, 0).Tap(0, 1).Model.RequestSaveGame();
        game.Tap(0, 2).Tap(0, 3).Model.SetGameTime(60);
        game.Tap(0, 4).Tap(0, 5); // after the last save

        var player = new TestPlayer(phone.Restart().Game) { Tournament = game.Player.Tournament };
        using var restored = TestGame.Restore(player.Repository.GetGameSave(), player);
        restored.Model.StartGame();
        // Only the third pair is tapped again, so the first two must have come back with the save.
        // Counting each pair once gives 3 points and 6 numbers; counting the lost third pair twice
        // would give 4 and 8.
        restored.Tap(0, 4).Tap(0, 5).Model.RequestFinishGame(successfully: false);

        Assert.Equal(3, phone.Statistic("classic", "total_score"));
        Assert.Equal(6, phone.Statistic("classic", "total_removed_numbers"));
        Assert.Equal(60.0, phone.Statistic("classic", "total_game_time"));
        // Reports from before and after the kill are added up, so a score that was sent twice
        // would show here.
        Assert.Equal(3, game.Player.TournamentReports.Concat(player.TournamentReports).Sum(static report => report.GameScore));
    }

    [Fact]
    public void A_days_game_reaches_other_devices_only_with_what_was_reported()
    {
        using var phone = Household.Playing();
        var player = new TestPlayer(phone.Game);
        using var game = TestGame.With(Board, player, daily: new(new(2024, 6, 7), 400));

        game.Tap(0, 0).Tap(0, 1).Model.SetGameTime(20);

        // The save carries no Reported part, although the statistics already hold the two removed
        // numbers.
        Assert.Null(player.Repository.GetDailyChallengeGameSave(new(2024, 6, 7))!.Reported);
        Assert.Equal(2, phone.Statistic("classic", "total_removed_numbers"));
    }

    [Fact]
    public void A_days_challenge_is_kept_until_it_is_completed()
    {
        using var phone = Household.Playing();
        var player = new TestPlayer(phone.Game);
        var day = new DateTime(2024, 6, 7);
        // Two points short of the target of 400: the first pair makes 399 and the save stays, the
        // second makes 400, which removes the save and records a progress of 100.
        using var game = TestGame.With(Board, player, score: 398, daily: new(day, 400));

        game.Tap(0, 0).Tap(0, 1);
        game.Model.RequestSaveGame();
        Assert.Equal(399, player.Repository.GetDailyChallengeGameSave(day)!.GameScore);

        game.Tap(0, 2).Tap(0, 3);
        Assert.Null(player.Repository.GetDailyChallengeGameSave(day));
        Assert.Equal(100, phone.Wait(phone.Game.GetDailyChallengesService().GetDailyChallengeResult(day, DataSource.Local))!.Value.Progress);
    }
}
