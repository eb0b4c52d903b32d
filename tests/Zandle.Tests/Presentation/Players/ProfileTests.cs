/*
 * Checks the profile dialog for the player and for others, with awards that come from the local
 * inventory or from the cloud. Open goes through the navigator and waits for the dialog, Close
 * returns home with Escape, and AwardsOf counts the awards in sight. Several tests delay the cloud
 * or take it offline, so that answers come late or not at all while the dialog is open or already
 * closed.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.Presentation.Players;

public sealed class ProfileTests
{
    [Fact]
    public void The_picture_at_home_leads_to_the_own_profile_and_from_there_to_a_first_award()
    {
        using var home = new HomeOnScreen();
        // The player's picture is found by its position as the first image view of the home page,
        // so another one placed before it would take the tap.
        home.Game.Host.Tap(home.Game.Scene<HomeFragmentScene>().Object.GetInChildren<ImageView>().First());
        var profile = Opened(home);
        Assert.True(home.Shows(StringId.MyProfileTitle) && home.Shows(StringId.AwardsText));
        Assert.False(home.Shows(StringId.MoreButton));

        home.Game.Host.Tap(profile.Object.GetInChildren<RoundButton>().First());
        home.Game.UntilOpen(SettingsScene.Endpoint);
        // The language changes while the profile lies beneath the settings, and its title must be
        // German when it comes back into view.
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.German);
        home.Game.Scene<SettingsScene>().Presenter.OnBtnCloseClick();
        home.Game.UntilOpen(ProfileDialogScene.Endpoint);
        Assert.True(home.Shows("Mein Profil"));

        // The button for a first award starts a new game, hence no save.
        Assert.Null(home.Tap(StringId.WinAwardButtonText).UntilPlaying().GameSave);
        Assert.Empty(home.Game.Faults);
    }

    /// <summary>
    /// Looks at a player with awards, at one without and at the first again while offline. The
    /// buttons for more awards and for winning one are checked for each case where they matter.
    /// </summary>
    [Fact]
    public void Somebody_elses_rarest_awards_are_shown_without_a_way_to_more()
    {
        using var home = new HomeOnScreen();
        // Three awards are given, but the profile is expected to show two of them.
        Neighbours.Join(home.Game, "Owl", 500, "d7_cup_1_highpoly", "d7_cup_13_highpoly", "journey-reward");
        Neighbours.Join(home.Game, "Cat", 500);

        Open(home, "Owl").Host.Until(() => AwardsOf(home) == 2);
        Assert.True(home.Shows(StringId.ProfileTitle) && home.Shows("Owl") && home.Shows("500"));
        Assert.False(home.Shows(StringId.MoreButton) || home.Shows(StringId.WinAwardButtonText));
        Close(home);

        Open(home, "Cat").Host.Until(() => home.Shows("Cat")).Run(0.5f);
        Assert.True(home.Shows(StringId.WinAwardButtonText));
        Assert.False(home.Shows(StringId.AwardsText));
        Close(home);

        // Offline the name still appears, but no awards do, and this must not raise a fault.
        home.Game.Cloud.IsOffline = true;
        Open(home, "Owl").Host.Until(() => home.Shows("Owl")).Run(0.5f);
        Assert.Equal(0, AwardsOf(home));
        Assert.Empty(home.Game.Faults);
    }

    /// <summary>
    /// The award has to stay exactly one through a new sign-in and drop to none after signing out.
    /// </summary>
    [Fact]
    public void Awards_are_neither_doubled_nor_lost_while_the_player_signs_in_anew_and_go_with_who_signs_out()
    {
        using var home = new HomeOnScreen();
        var repositories = home.Game.Application.GetRepositoriesFactory();
        repositories.CreateInventoryRepository().AddItemToPlayerInventory("journey-reward", 1);
        Open(home, string.Empty);
        Assert.Equal(1, AwardsOf(home));
        Assert.True(home.Shows(StringId.MoreButton));

        var auth = repositories.CreateNimbalAuthRepository();
        // Slows the cloud a little, so that the sign-in and its answers spread over several
        // frames.
        home.Game.Cloud.Delay = TimeSpan.FromMilliseconds(40);
        Wait(auth.Authorize());
        // Looks 30 times at steps of 0.05 seconds, 1.5 seconds in all, because a doubled or lost
        // award might last only a moment.
        for (var i = 0; i < 30; i++)
        {
            home.Game.Host.Run(0.05f);
            Assert.Equal(1, AwardsOf(home));
        }

        Wait(auth.Logout());
        // The run after the count reaches zero catches an award that comes back with a late
        // answer.
        home.Game.Host.Until(() => AwardsOf(home) == 0).Run(1);
        Assert.Equal(0, AwardsOf(home));
        Assert.Empty(home.Game.Faults);

        void Wait(Task<ZandleUser> task) => home.Game.Host.Until(() => task.IsCompleted);
    }

    /// <summary>
    /// Closes the dialog before the delayed answer can reach it, then lets the answer arrive and
    /// expects neither a fault nor another screen.
    /// </summary>
    [Fact]
    public void An_answer_that_comes_after_the_profile_has_closed_is_left_alone()
    {
        using var home = new HomeOnScreen();
        Neighbours.Join(home.Game, "Owl", 500, "journey-reward");
        home.Game.Cloud.Delay = TimeSpan.FromMilliseconds(400);
        Open(home, "Owl");
        Close(home);
        // The delay of 400 milliseconds is real time, so the thread sleeps past it. The frames
        // after that let the game take up the answer.
        Thread.Sleep(500);
        home.Game.Host.Run(1);
        Assert.Equal(MainMenuScene.Endpoint, home.Game.Top);
        Assert.Empty(home.Game.Faults);
    }

    private static RunningGame Open(HomeOnScreen home, string userId)
    {
        ZandleNavigator.Instance.OpenProfileDialog(home.Game.Scene<MainMenuScene>(), new ProfileDialogViewModel(userId));
        Opened(home);
        return home.Game;
    }

    private static ProfileDialogScene Opened(HomeOnScreen home) => home.Game.UntilOpen(ProfileDialogScene.Endpoint).Scene<ProfileDialogScene>();

    private static void Close(HomeOnScreen home)
    {
        home.Game.Host.Press(Key.Escape);
        home.Game.UntilHome();
    }

    /// <summary>
    /// Counts the active views alone, since the dialog may hold award views that are switched off.
    /// </summary>
    private static int AwardsOf(HomeOnScreen home) =>
        home.Game.Scene<ProfileDialogScene>().Object.GetInChildren<EventAwardView>().Count(static award => award.Object.IsActiveInHierarchy);
}
