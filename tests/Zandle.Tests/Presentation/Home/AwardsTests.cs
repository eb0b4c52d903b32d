/*
 * Checks the awards screen with its cups for daily challenges and its prizes for events. The tests
 * first make the player's history, by saving results or by playing a tournament and moving the
 * clock past its end, and then open the awards from home, from the news of a prize or over a
 * running game. History made in one run is read in the next from the shared folder, so each run
 * must be closed before the following one starts.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation.Gifts;

namespace Kestrova.Zandle.Tests.Presentation.Home;

public sealed class AwardsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-awards-").FullName;
    private readonly PlayerClock _clock = new("2026-03-02 12:00");

    public void Dispose()
    {
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_medal_at_home_leads_to_the_cups_of_the_months_which_are_only_looked_at(bool isOffline)
    {
        using var home = new HomeOnScreen(folder: _folder);
        // Wins each day from 1 February to 2 March: all 28 of February and 2 of March.
        for (var day = new DateTime(2026, 2, 1); day <= _clock.GetUtcNow(); day = day.AddDays(1))
            home.Games.SaveDailyChallengeResult(day, 100, gameData: null);
        home.Game.Host.Run(1);
        home.Game.Cloud.IsOffline = isOffline;

        home.Game.Host.Tap(home.Game.Scene<HomeFragmentScene>().Object.GetInChildren<RoundButton>().First());
        home.Game.UntilOpen(AwardsFragmentScene.Endpoint).Host.Until(() => home.Shows("February")).Run(0.5f);
        // March stands at 2/31, and a month of 31 days without any win at 0/31.
        Assert.True(home.Shows("2026") && home.Shows("2/31") && home.Shows("0/31"));
        // A full February shows no count, for its cup is waiting instead.
        Assert.False(home.Shows("28/28"));

        // The tap on the second month must neither open another screen nor take the cup.
        home.Game.Host.Tap(home.Game.Scene<AwardsFragmentScene>().Object.GetInChildren<DailyChallengesMonthlySummaryView>().ElementAt(1)).Run(1);
        Assert.Equal(AwardsFragmentScene.Endpoint, home.Game.Top);
        Assert.True(IsCupWaiting(home));

        home.Game.Host.Press(Key.Escape);
        home.Game.UntilHome();
        Assert.Empty(home.Game.Faults);
    }

    [Fact]
    public void Prizes_of_a_tournament_stand_together_and_are_counted()
    {
        // The clock stands in March for the first tournament and is left at 1 April, so the second
        // one is played in April.
        WinTournament("2026-04-01 10:00");
        using var visit = WinTournament("2026-05-02 01:00", offset: 14, looks: true)!; // in Kiritimati, while UTC has the first of May

        Assert.True(visit.Shows("Monthly Tournament") && visit.Shows("Marathon Cup") && visit.Shows("Record Cup"));
        // Two prizes share one place with the count 2 and the date of the later one. That date is
        // the player's own: 01:00 on 2 May at an offset of 14 hours is 11:00 on 1 May in UTC.
        Assert.True(visit.Shows("2") && visit.Shows("02/05/2026"));
        Assert.False(visit.Shows("01/04/2026") || visit.Shows(StringId.AwardsNoRewardsTitle.ToText()));
        Assert.Empty(visit.Game.Faults);
    }

    [Fact]
    public void Over_another_screen_only_the_awards_close()
    {
        using var game = new RunningGame(folder: _folder);
        game.Play();
        ZandleNavigator.Instance.OpenAwardsDialog(game.Scene<GameScene>(), AwardsPage.Events);
        game.UntilOpen(AwardsFragmentScene.Endpoint).Host.Run(1);
        var awards = game.Scene<AwardsFragmentScene>();
        Assert.True(IsInSight(awards, StringId.AwardsNoRewardsTitle));

        Tap(StringId.AwardsDailyPageTitle);
        Assert.False(IsInSight(awards, StringId.AwardsNoRewardsTitle));
        Tap(StringId.AwardsEventsPageTitle);
        Assert.True(IsInSight(awards, StringId.AwardsNoRewardsTitle));

        game.Host.Tap(awards.Object.GetInChildren<RoundButton>().Single());
        // The game must be on top again, not home.
        game.UntilOpen(GameScene.Endpoint);
        Assert.Empty(game.Faults);

        // The second after the tap lets the pages finish moving before their place is measured.
        void Tap(StringId text) => game.Host.Tap(Label(awards, text)).Run(1);
    }

    /// <summary>
    /// A page out of sight is still active, so activity alone does not tell. A label is in sight
    /// when its centre lies less than half a screen from the middle, where X is 0.
    /// </summary>
    private static bool IsInSight(AwardsFragmentScene awards, StringId text) =>
        MathF.Abs(Label(awards, text).Transform.WorldRect.Center.X) < Screen.Size.X / 2;

    private static TextLabel Label(SceneController scene, StringId text) =>
        scene.Object.GetInChildren<TextLabel>().First(label => label.Text == text.ToText() && label.Object.IsActiveInHierarchy);

    /// <summary>
    /// Asks the repository rather than the screen: February's cup must be earned and not yet taken.
    /// </summary>
    private static bool IsCupWaiting(HomeOnScreen home)
    {
        var month = home.Game.Application.GetRepositoriesFactory().CreateDailyChallengesRepository()
            .GetDailyChallengesMonthlySummary(new(2026, 2, 1), LoadingMode.Local);
        home.Game.Host.Until(() => month.IsCompleted);
        return month.Result is { IsRewardAvailable: true, IsRewardTaken: false };
    }

    /// <summary>Plays a game this month, and comes back when the season is over.</summary>
    private Visit? WinTournament(string end, double offset = 0, bool looks = false)
    {
        using (var home = new HomeOnScreen(folder: _folder))
        {
            var saved = home.Game.Application.GetRepositoriesFactory().CreateTournamentsRepository()
                .SaveTournamentGameStatistics("monthly_classic", new(500, 500, 1, 1, 0, 0, 0, 0, 60, true));
            home.Game.Host.Until(() => saved.IsCompleted).Run(1);
        }

        // The season ends only after the first run is closed, so the prize is found at the next
        // start.
        _clock.Set(end, offset);
        // Counts as a first run, which keeps the daily bonus from coming before the news.
        var visit = new Visit(_folder, IllustrationsDialogScene.Endpoint, isFirstRun: true);
        visit.Tap(StringId.ContinueButton).Game.Host.Run(1);
        visit.Tap(StringId.OkButton).Until(AwardsFragmentScene.Endpoint);
        // With looks the visit stays open and the caller must dispose it. Otherwise it is closed
        // here, which frees the folder for the next run, and null is returned.
        if (looks)
            return visit;

        visit.Dispose();
        return null;
    }
}
