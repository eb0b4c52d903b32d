/*
 * Checks the home page's model against the stored game and against today's challenge.
 * DeleteLastGameSave takes a task that tells whether a new game has opened, and the tests hold
 * that task back, complete it with true or false, or let it fail. The deletion goes on only after
 * that task has ended, so the tests wait for it through the phone before they read the store and
 * the totals.
 */
namespace Kestrova.Zandle.Tests.Domain;

public class HomeTests
{
    [Fact]
    public void A_discarded_game_is_counted_whole_and_once_when_the_new_one_is_there()
    {
        using var home = TestHome.AfterGame();
        Assert.Equal((1, 2), (home.StoredGame!.Reported!.Score, home.StoredGame.GameScore));
        var opening = new TaskCompletionSource<bool>();

        // Both deletions hang on the same opening and go on together once it is set, so a total of
        // one game shows that only one of them counted.
        var deletion = Task.WhenAll(home.Model.DeleteLastGameSave(opening.Task), home.Model.DeleteLastGameSave(opening.Task));
        home.Model.Dispose(); // The page leaves for the new game.
        // While the opening is pending the save must still be there, even though the model is
        // already disposed.
        Assert.NotNull(home.StoredGame);
        opening.SetResult(true);
        home.Phone.Wait(deletion);
        home.Phone.Wait(home.Model.DeleteLastGameSave(opening.Task));

        Assert.Null(home.StoredGame);
        Assert.False(home.Model.LastGameSave.Get().HasValue);
        // The save holds a score of 2, of which 1 is marked as reported. The total must come to
        // the whole 2, not to the missing 1 and not to 3.
        Assert.Equal((1, 2, 1), (home.Total("total_games"), home.Total("total_score"), home.Total("game_stage")));
        Assert.Equal((4, 60.0), (home.Total("total_removed_numbers"), home.Total("total_game_time")));
        Assert.Equal(2, home.Player.TournamentReports.Sum(static report => report.GameScore));
        Assert.Equal(4, home.Player.TournamentReports.Sum(static report => report.RemovedNumbers));
    }

    [Fact]
    public void A_new_game_that_stored_itself_already_is_not_deleted_with_the_old_one()
    {
        using var home = TestHome.AfterGame();
        var opening = new TaskCompletionSource<bool>();
        var deletion = home.Model.DeleteLastGameSave(opening.Task);

        home.PlayNewGame();
        opening.SetResult(true);
        home.Phone.Wait(deletion);

        // The old game had a score of 2, so a stored score of 1 is the new game, while the old
        // one's 2 points are in the total all the same.
        Assert.Equal(1, home.StoredGame!.GameScore);
        Assert.Equal((1, 2 + 1), (home.Total("total_games"), home.Total("total_score")));
    }

    [Fact]
    public void A_new_game_that_never_opens_leaves_the_old_one_alone()
    {
        using var home = TestHome.AfterGame();

        home.Phone.Wait(home.Model.DeleteLastGameSave(Task.FromResult(false)));
        // A failed opening has to end like a false one: the save stays and no game is counted.
        home.Phone.Wait(home.Model.DeleteLastGameSave(Task.FromException<bool>(new InvalidOperationException("A broken scene."))));

        Assert.Equal(2, home.Model.LastGameSave.Get().Get().GameScore);
        Assert.NotNull(home.StoredGame);
        Assert.Equal(0, home.Total("total_games"));
    }

    [Fact]
    public void Todays_challenge_is_there_before_and_after_it_was_played()
    {
        using var home = new TestHome();
        home.Model.Initialize();
        home.Phone.Settle();
        var today = new DateTime(2026, 3, 1);
        // With nothing played yet the model gives today's date with progress 0.
        Assert.Equal((today, 0), (home.Model.DailyChallengeResult.Get().Id, home.Model.DailyChallengeResult.Get().Progress));

        home.Player.Repository.SaveDailyChallengeResult(today, 40, gameData: null);
        home.Player.RecordedBestScore = 77;
        home.Player.Buy();
        home.Player.SignIn();
        home.Phone.Settle();

        Assert.Equal((today, 40), (home.Model.DailyChallengeResult.Get().Id, home.Model.DailyChallengeResult.Get().Progress));
        Assert.Equal(77, home.Model.User.Get()!.GameStatistics.Classic.MaxScore);
        Assert.True(home.Model.IsUserHasActivePurchases.Get());
    }
}
