/*
 * Drives the calendar of daily challenges through a game without a window, by taps and swipes, and
 * judges it by its button texts and the scene on top. OpenCalendar starts the game, applies what a
 * test prepares and goes to the calendar page. Time stands where the PlayerClock puts it, and
 * after each change the host has to run before the screen can react. The helpers look views up
 * anew at each call, so they work on the month that is in sight at that moment.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Domain;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.DailyChallenges;

public sealed class CalendarScreenTests : IDisposable
{
    /// <summary>
    /// Today is 10 February 2027 unless a test sets another time.
    /// </summary>
    private readonly PlayerClock _clock = new("2027-02-10 12:00");

    public void Dispose() => _clock.Dispose();

    [Fact]
    public void The_picked_day_is_played_after_a_look_at_another_month()
    {
        using var home = OpenCalendar();
        // The 11th is still to come, so the tap must leave the selection on today, the 10th.
        home.Game.Host.Tap(Day(home, 11));
        Assert.True(home.Shows("Play 10 February"));
        home.Game.Host.Tap(Day(home, 5)).Run(0.5f);

        // January offers its own last day, 31. On the way back the button must name the 5th again,
        // which shows that looking at another month does not disturb the pick.
        Swipe(home, 400);
        Assert.True(home.Shows("Play 31 January"));
        Swipe(home, -400);
        home.Game.Host.Tap(PlayButton(home, "Play 5 February"));
        Assert.Equal(new DateTime(2027, 2, 5), home.UntilPlaying().DailyChallengeGameArgs.Day);
    }

    [Fact]
    public void Every_month_of_the_year_takes_taps_however_the_player_came_to_it()
    {
        _clock.Set("2027-05-10 12:00");
        using var home = OpenCalendar();
        foreach (var month in (string[])["May", "April", "March", "February", "January"])
        {
            // Neighbouring months have a button 3 too. Day takes the active one closest to x = 0,
            // so the swipe before must have come to rest for the tap to hit the right month.
            home.Game.Host.Tap(Day(home, 3)).Run(0.2f);
            Assert.True(home.Shows($"Play 3 {month}"), month);
            Swipe(home, 400);
        }
    }

    [Fact]
    public void Older_months_from_the_cloud_leave_the_one_in_sight_where_it_is()
    {
        using var home = OpenCalendar();
        // Saved while the calendar is open, 23 months before the one in sight, so the list grows
        // at its far end. The change of day that follows makes the calendar load again.
        home.Games.SaveDailyChallengeResult(new(2025, 3, 3), 100, null);

        _clock.Set("2027-02-11 12:00");
        home.Game.Host.Run(3);

        Assert.True(home.Shows("Play 11 February"));
    }

    [Fact]
    public void A_month_to_come_after_the_clock_was_set_back_has_nothing_to_play()
    {
        // The result in February keeps that month in the calendar after the clock has gone back to
        // January.
        using var home = OpenCalendar(static home => home.Games.SaveDailyChallengeResult(new(2027, 2, 3), 100, null));

        _clock.Set("2027-01-10 12:00");
        home.Game.Host.Run(3);
        // With no day to pick, the text is "Play" without a date. The label lies inside the
        // button, so the button is found among its parents.
        Assert.False(PlayButton(home, "Play").Object.GetInParents<AbstractButton>()!.IsInteractable);

        Swipe(home, 400);
        Assert.True(PlayButton(home, "Play 10 January").Object.GetInParents<AbstractButton>()!.IsInteractable);
    }

    [Fact]
    public void The_last_day_played_to_its_end_fills_the_month_and_gives_its_cup_once()
    {
        _clock.Set("2027-01-31 12:00");
        using var home = OpenCalendar(static home =>
        {
            // Thirty days are complete, and the 31st has a saved game two points short of its
            // target: the first pair leaves it unfinished, the second ends it. It is saved with a
            // progress of 1, so the 0.99 checked below can only come from the pair just played.
            for (var day = 1; day <= 30; day++)
                home.Games.SaveDailyChallengeResult(new(2027, 1, day), 100, null);
            var target = new GetDailyChallengeTargetScoreFunction().Execute(new(2027, 1, 31));
            home.Games.SaveDailyChallengeResult(new(2027, 1, 31), 1, TestGame.Save(Boards.Cells("5 5 4 4 3 3"), score: target - 2));
        });

        PlayPair(home, column: 0);
        // Leaves the game between the pairs, so the second one also proves that the game is
        // continued from where it stood.
        home.Game.Scene<GameScene>().Presenter.OnBtnCloseClick();
        home.Until(MainMenuPage.DailyChallenges).Game.Host.Run(1);
        Assert.True(Day(home, 31).ProgressBar.Object.IsActiveInHierarchy);
        Assert.Equal(0.99f, Day(home, 31).ProgressBar.Progress, 0.001f);

        PlayPair(home, column: 2);
        home.Game.UntilOpen(DailyChallengeGameResultScene.Endpoint).Host.Run(3);
        home.Tap(StringId.ContinueButton);
        home.Game.UntilOpen(DailyChallengesMonthlyRewardDialogScene.Endpoint).Host.Run(1);
        Assert.True(home.Shows("You completed every day of January 2027."));
        home.Tap(StringId.DoneButton).Game.UntilOpen(AwardsFragmentScene.Endpoint).Host.Run(1);

        // The calendar is opened once more with the month still full. If the cup were given twice,
        // the reward dialog would cover the main menu.
        ZandleNavigator.Instance.OpenMainMenu(new(MainMenuPage.DailyChallenges));
        home.Until(MainMenuPage.DailyChallenges).Game.Host.Run(3);
        Assert.Equal(MainMenuScene.Endpoint, home.Game.Top);
    }

    [Fact]
    public void A_cup_waits_for_the_player_who_leaves_before_seeing_it()
    {
        using var home = OpenCalendar(static home =>
        {
            for (var day = 1; day <= 31; day++)
                home.Games.SaveDailyChallengeResult(new(2027, 1, day), 100, null);
            // First lets the game take in the results at full speed; only the answers asked for
            // from here on are late by a second.
            home.Game.Host.Run(1);
            home.Game.Cloud.Delay = TimeSpan.FromSeconds(1);
        });
        // The explanation is opened before the late answer arrives, so the cup becomes known while
        // the calendar is covered.
        home.Game.Scene<DailyChallengesFragmentScene>().Presenter.OnBtnInfoClick();
        home.Game.UntilOpen(IllustrationsDialogScene.Endpoint).Cloud.Delay = TimeSpan.Zero;
        var cupsKnown = Task.Delay(1500); // behind the explanation
        // The wait is 1.5 seconds of real time, longer than the delay of one second. The limit
        // counts the host's time, which can run far ahead of the real clock, hence the large
        // number.
        home.Game.Host.Until(() => cupsKnown.IsCompleted, maxSeconds: 3600);

        ZandleNavigator.Instance.OpenAwards(AwardsPage.Daily);
        home.Game.UntilOpen(AwardsFragmentScene.Endpoint);
        ZandleNavigator.Instance.OpenMainMenu(new(MainMenuPage.DailyChallenges));
        home.Game.UntilOpen(DailyChallengesMonthlyRewardDialogScene.Endpoint);
    }

    [Fact]
    public void The_first_visit_explains_itself_and_the_second_does_not()
    {
        // OpenCalendar marks the explanation as seen before it calls this, so the mark can be
        // taken back here.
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
        Assert.False(Day(home, 11).IsInteractable);

        // Midnight itself already belongs to the new day. Nothing is tapped: the open calendar has
        // to notice the change and move its selection.
        _clock.Set("2027-02-11 00:00");
        home.Game.Host.Run(3);

        Assert.True(Day(home, 11).IsInteractable && home.Shows("Play 11 February"));
    }

    private static HomeOnScreen OpenCalendar(Action<HomeOnScreen>? prepare = null)
    {
        var home = new HomeOnScreen();
        // The tests look for English texts, so the language is fixed before any page is opened.
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.English);
        new DailyChallengesPlayerPrefsRepository().DailyChallengesInfoShowed = true;
        prepare?.Invoke(home);
        home.Game.Host.Run(0.2f);
        home.Tap(StringId.MenuDailyChallenges).Until(MainMenuPage.DailyChallenges).Game.Host.Run(1);
        return home;
    }

    /// <summary>Opens the last day of January, and taps two digits beside each other.</summary>
    private static void PlayPair(HomeOnScreen home, int column)
    {
        // Needs January in sight with its last day selected. Column 0 then takes the two fives of
        // the prepared row and column 2 the two fours.
        home.Game.Host.Tap(PlayButton(home, "Play 31 January"));
        home.UntilPlaying();
        home.Game.Host.Run(2);
        // The cells are collected into a list before the first tap, because a tap can change the
        // board while it is being searched.
        foreach (var digit in home.Game.Scene<GameScene>().Object.GetInChildren<GameBoardCellView>()
            .Where(cell => cell.Object.IsActiveInHierarchy && cell.Row == 0 && (cell.Column == column || cell.Column == column + 1)).ToList())
            home.Game.Host.Tap(digit);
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
    /// Single throws unless exactly one label has this text, so finding the button is a check in
    /// itself.
    /// </summary>
    private static TextLabel PlayButton(HomeOnScreen home, string text) =>
        home.Game.Scene<DailyChallengesFragmentScene>().Object.GetInChildren<TextLabel>().Single(label => label.Text == text);

    /// <summary>
    /// A distance of 400 drags from x = -200 to 200 and brings the month before; a negative one
    /// brings the month after. The second that follows lets the page settle.
    /// </summary>
    private static void Swipe(HomeOnScreen home, float by) =>
        home.Game.Host.Drag(new Vector2(-by / 2, 0), new Vector2(by / 2, 0)).Run(1);
}
