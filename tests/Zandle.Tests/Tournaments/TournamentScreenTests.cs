/*
 * Plays the tournament from the home screen on, with several players whose games share one
 * temporary folder as their cloud, under a clock the tests can set. Play lets another player score
 * in a game of their own and closes it; the test then opens the game of the player it watches,
 * taps the tournament card and reads the table through Rows. Score skips the playing and saves a
 * result through the repository. The order matters: scores must have reached the shared folder
 * before the next game opens.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.Tournaments;

public sealed class TournamentScreenTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-tournament-").FullName;
    /// <summary>
    /// Noon on 10 March leaves 21 days and 12 hours until the month ends, which is the text the
    /// first test expects.
    /// </summary>
    private readonly PlayerClock _clock = new("2026-03-10 12:00");

    /// <summary>
    /// The games are closed by their using declarations within the tests, so the folder is no
    /// longer in use when it is deleted here.
    /// </summary>
    public void Dispose()
    {
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_new_player_reads_the_rules_once_and_is_invited_to_be_the_first()
    {
        using var home = new HomeOnScreen(_folder);
        var game = home.Game;
        // On the first visit the rules open over the tournament. Closing them reveals the empty
        // table with its invitation.
        TapCard(home);
        game.UntilOpen(IllustrationsDialogScene.Endpoint);
        game.Scene<IllustrationsDialogScene>().Presenter.OnBtnCancelClick();
        game.UntilOpen(TournamentScene.Endpoint).Host.Until(() => home.Shows(StringId.TournametBeFirst));
        Assert.True(home.Shows("Ends in 21d 12h"));

        game.Host.Press(Key.Escape);
        game.UntilHome();
        TapCard(home);
        // The extra second gives the rules time to come up again, so the check of the top scene
        // would notice a second showing.
        game.UntilOpen(TournamentScene.Endpoint).Host.Until(() => home.Shows(StringId.TournametBeFirst)).Run(1);
        Assert.Equal(TournamentScene.Endpoint, game.Top);

        home.Tap(StringId.PlayButton).UntilPlaying();
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Players_of_one_cloud_see_each_other_until_the_season_ends_before_their_eyes()
    {
        Play("ada", 500);
        Play("bob", 300);
        using var home = new HomeOnScreen(_folder, "cyd");
        home.Game.Prefs.TournamentTutorialCompleted = true;
        TapCard(home);
        var host = home.Game.UntilOpen(TournamentScene.Endpoint).Host;
        // Rows gives place and score from top to bottom. The player cyd has no score yet, so the
        // table holds two rows and the message asks to play.
        host.Until(() => Rows(home) == "1:500 2:300");
        Assert.True(home.Shows(StringId.TournametPalyToJoinMessage));

        // A game that ends now counts at once.
        Score(home.Game, 400);
        host.Until(() => Rows(home) == "1:500 2:400 3:300");
        Assert.False(home.Shows(StringId.TournametPalyToJoinMessage));

        // The clock is put one second before the end of March and then one second after it, while
        // the screen stays open. It has to notice the change of season without any input.
        _clock.Set("2026-03-31 23:59:59");
        host.Until(() => home.Shows("Ends in 00m 01s"));
        _clock.Set("2026-04-01 00:00:01");
        host.Until(() => home.Shows(StringId.TournametBeFirst), maxSeconds: 200);
        // April has 30 days, and one second of it is gone. The remaining 29 days, 23 hours, 59
        // minutes and 59 seconds are cut off after the hours, not rounded up.
        Assert.True(home.Shows("Ends in 29d 23h"));
        Assert.Empty(home.Game.Faults);
    }

    [Fact]
    public void Without_a_network_the_player_is_told_once_and_goes_on()
    {
        Play("ada", 500);
        using var home = new HomeOnScreen(_folder, "ada");
        // The network goes away after the game has started but before the tournament is opened, so
        // it is the opening that meets the failure.
        home.Game.Cloud.IsOffline = true;
        TapCard(home);
        home.Game.UntilOpen(MessageBoxDialogScene.Endpoint);
        home.Tap(StringId.OkButton).Game.UntilOpen(IllustrationsDialogScene.Endpoint).Scene<IllustrationsDialogScene>().Presenter.OnBtnCancelClick();
        // A second message within these two seconds would be the top scene and fail the check. The
        // player's own earlier score is still in the table.
        home.Game.UntilOpen(TournamentScene.Endpoint).Host.Run(2);
        Assert.Equal((TournamentScene.Endpoint, "1:500"), (home.Game.Top, Rows(home)));
    }

    [Fact]
    public void A_new_place_is_shown_on_each_table_when_the_player_chooses_it()
    {
        Play("ada", 500);
        Play("bob", 100);
        Play("cyd", 300);
        using var home = new HomeOnScreen(_folder, "cyd");
        TapCard(home);
        var game = home.Game.UntilOpen(IllustrationsDialogScene.Endpoint);
        // The tournament scene already exists behind the rules, so its lists can be collected
        // before the dialog is closed.
        var lists = game.Scene<TournamentScene>().Object.GetInChildren<TournamentLeaderboardListView>().ToArray();
        // One dot for each table says that there is a new place to see. A dot goes when the table
        // in question starts its move: two behind the rules, one after closing them, none after
        // choosing the best score.
        game.Host.Until(() => Dots(game) == 2).Run(1);
        Assert.DoesNotContain(lists, static list => list.IsMoveItemAnimationActive); // nobody would see it behind the rules

        game.Scene<IllustrationsDialogScene>().Presenter.OnBtnCancelClick();
        game.Host.Until(() => lists[0].IsMoveItemAnimationActive);
        Assert.Equal(1, Dots(game));
        home.Game.UntilOpen(TournamentScene.Endpoint);
        home.Tap(StringId.BestScoreTitle).Game.Host.Until(() => lists[1].IsMoveItemAnimationActive);
        Assert.Equal(0, Dots(game));
    }

    /// <summary>
    /// Dots that are switched off remain in the scene, so being active is what counts.
    /// </summary>
    private static int Dots(RunningGame game) => game.Scene<TournamentScene>().Object.GetInChildren<Panel>()
        .Count(static panel => panel.Object.Name == "NotificationDot" && panel.Object.IsActiveInHierarchy);

    /// <summary>
    /// Waits until the card is shown and accepts input, and half a second more, because a tap that
    /// comes too early would not open the tournament.
    /// </summary>
    private static void TapCard(HomeOnScreen home)
    {
        var card = home.Game.Scene<HomeFragmentScene>().Object.GetInChildren<TournamentCard>().First();
        home.Game.Host.Until(() => card.Object.IsActiveInHierarchy && card.IsInteractable).Run(0.5f).Tap(card);
    }

    /// <summary>
    /// Saves a finished game for the monthly tournament. The host runs on until the save is done,
    /// so the code after it can rely on that.
    /// </summary>
    private static void Score(RunningGame game, int points)
    {
        var tournaments = game.Application.GetRepositoriesFactory().CreateTournamentsRepository();
        var save = tournaments.SaveTournamentGameStatistics("monthly_classic", new(points, points, 1, 1, 0, 0, 0, 0, 60, true));
        game.Host.Until(() => save.IsCompleted);
    }

    private void Play(string player, int points)
    {
        using var home = new HomeOnScreen(_folder, player);
        Score(home.Game, points);
        // The short run lets calls to the cloud begin, since the wait would otherwise be over
        // before they start. Closing the game earlier could lose the score for the players who
        // come next.
        home.Game.Host.Run(0.1f).Until(static () => !CloudCalls.AreRunning);
    }

    /// <summary>Place and score of the rows on the page in front, from top to bottom.</summary>
    private static string Rows(HomeOnScreen home) => string.Join(' ', home.Game.Scene<TournamentScene>().Object
        .GetInChildren<TournamentLeaderboardListView>().First().Object.GetInChildren<TournamentUserView>()
        .Where(static row => row.Object.IsActiveInHierarchy)
        .OrderByDescending(static row => row.Transform.WorldPosition.Y)
        .Select(static row => row.Object.GetInChildren<TextLabel>().ToArray())
        .Select(static labels => $"{labels[0].Text}:{labels[^1].Text}"));
}
