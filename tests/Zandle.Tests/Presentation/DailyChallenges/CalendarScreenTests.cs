/*
 * Plays through the daily challenges calendar on the real home screen, with the date under the
 * control of the test. OpenCalendar starts the app and leads it to the calendar page, and the
 * helpers below it find a day, find the play button or swipe between months. Results are saved
 * straight to the repository, so a test leaves the page and returns before it looks at the
 * progress they should show.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.Presentation.DailyChallenges;

public sealed class CalendarScreenTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so each one starts at noon on 10 February 2027,
    /// whatever an earlier test set.
    /// </summary>
    private readonly PlayerClock _clock = new("2027-02-10 12:00");

    public void Dispose() => _clock.Dispose();

    [Fact]
    public void The_picked_day_is_played_after_a_look_at_another_month_and_shows_how_far_it_came()
    {
        using var home = OpenCalendar();
        // The 11th is still in the future, so tapping it must leave the 10th picked.
        home.Game.Host.Tap(Day(home, 11));
        Assert.True(home.Shows("Play 10 February"));
        home.Game.Host.Tap(Day(home, 5)).Run(0.5f);

        // Dragging to the right brings January, where the last day is offered. Swiping back must
        // restore the picked 5 February, not today.
        Swipe(home, 400);
        Assert.True(home.Shows("Play 31 January"));
        Swipe(home, -400);
        home.Game.Host.Tap(PlayButton(home, "Play 5 February"));
        Assert.Equal(new DateTime(2027, 2, 5), home.UntilPlaying().DailyChallengeGameArgs.Day);

        home.Game.Scene<GameScene>().Presenter.OnBtnCloseClick();
        home.Until(MainMenuPage.DailyChallenges);
        // A result of 50 must show as half a progress bar once the calendar is opened again.
        home.Games.SaveDailyChallengeResult(new(2027, 2, 5), 50, null);
        Return(home);
        Assert.Equal((true, 0.5f), (Day(home, 5).ProgressBar.Object.IsActiveInHierarchy, Day(home, 5).ProgressBar.Progress));

        home.Games.SaveDailyChallengeResult(new(2027, 2, 5), 100, null);
        Return(home);
        // A result of 100 replaces the bar with a star, and the month counts one finished day out
        // of the 28 in February 2027.
        Assert.True(Day(home, 5).CalendarStar.IsActiveInHierarchy && home.Shows("1/28"));
    }

    [Fact]
    public void A_full_month_gives_its_cup_once()
    {
        using var home = OpenCalendar(static home =>
        {
            // All 31 days of January, the month before the current one, are finished before the
            // calendar is first opened.
            for (var day = 1; day <= 31; day++)
                home.Games.SaveDailyChallengeResult(new(2027, 1, day), 100, null);
        });

        home.Game.UntilOpen(DailyChallengesMonthlyRewardDialogScene.Endpoint).Host.Run(1);
        Assert.True(home.Shows("You completed every day of January 2027."));
        home.Tap(StringId.DoneButton).Game.UntilOpen(AwardsFragmentScene.Endpoint).Host.Run(1);

        // On the second visit the calendar gets three seconds to open a dialog. The main menu
        // still being on top shows that the cup is not given again.
        ZandleNavigator.Instance.OpenMainMenu(new(MainMenuPage.DailyChallenges));
        home.Until(MainMenuPage.DailyChallenges).Game.Host.Run(3);
        Assert.Equal(MainMenuScene.Endpoint, home.Game.Top);
    }

    [Fact]
    public void The_first_visit_explains_itself_and_the_second_does_not()
    {
        // Undoes the flag that OpenCalendar sets, so the explanation opens by itself.
        using var home = OpenCalendar(static _ => new DailyChallengesPlayerPrefsRepository().DailyChallengesInfoShowed = false);
        home.Game.UntilOpen(IllustrationsDialogScene.Endpoint).Host.Run(1);
        home.Tap(StringId.ContinueButton).Game.Host.Run(1);
        home.Tap(StringId.OkButton).Game.UntilOpen(MainMenuScene.Endpoint);

        Return(home);
        Assert.Equal(MainMenuScene.Endpoint, home.Game.Top);
    }

    [Fact]
    public void Midnight_brings_the_next_day_to_an_open_calendar()
    {
        using var home = OpenCalendar();
        // Tomorrow is locked at first, which makes the later check meaningful.
        Assert.False(Day(home, 11).IsInteractable);

        _clock.Set("2027-02-11 00:00");
        home.Game.Host.Run(3);

        // The open page must both unlock the 11th and move the pick to it, without being left and
        // entered again.
        Assert.True(Day(home, 11).IsInteractable && home.Shows("Play 11 February"));
    }

    /// <summary>
    /// The explanation is marked as seen before the prepare step runs, so a test can override that.
    /// The language is fixed to English because the tests look for English texts.
    /// </summary>
    private static HomeOnScreen OpenCalendar(Action<HomeOnScreen>? prepare = null)
    {
        var home = new HomeOnScreen();
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.English);
        new DailyChallengesPlayerPrefsRepository().DailyChallengesInfoShowed = true;
        prepare?.Invoke(home);
        home.Game.Host.Run(0.2f);
        home.Tap(StringId.MenuDailyChallenges).Until(MainMenuPage.DailyChallenges).Game.Host.Run(1);
        return home;
    }

    /// <summary>Goes home, and comes back to the calendar.</summary>
    private static void Return(HomeOnScreen home) =>
        home.Tap(StringId.MenuHome).Until(MainMenuPage.Home).Tap(StringId.MenuDailyChallenges).Until(MainMenuPage.DailyChallenges).Game.Host.Run(3);

    /// <summary>A day of the month in sight.</summary>
    private static CalendarButton Day(HomeOnScreen home, int day) =>
        home.Game.Scene<DailyChallengesFragmentScene>().Object.GetInChildren<CalendarButton>()
            .Where(button => button.Object.IsActiveInHierarchy && button.Text.Text == day.ToString(CultureInfo.InvariantCulture))
            .MinBy(static button => MathF.Abs(button.Transform.WorldRect.Center.X))!;

    /// <summary>
    /// Matches the whole text and throws unless exactly one label carries it, so a wrong date on
    /// the button fails the test here.
    /// </summary>
    private static TextLabel PlayButton(HomeOnScreen home, string text) =>
        home.Game.Scene<DailyChallengesFragmentScene>().Object.GetInChildren<TextLabel>().Single(label => label.Text == text);

    /// <summary>
    /// The drag is centered on x = 0: 400 runs from -200 to 200 and -400 runs back. The extra
    /// second lets the page come to rest.
    /// </summary>
    private static void Swipe(HomeOnScreen home, float by) =>
        home.Game.Host.Drag(new Vector2(-by / 2, 0), new Vector2(by / 2, 0)).Run(1);
}
