/*
 * Checks the leaderboard with the player alone and among thirty others whom Neighbours writes into
 * the cloud. Open leads there from the main menu, Rows collects the visible rows, and IsMine picks
 * the player's own. Rows are compared by reference, because the pinned row and the real one show
 * the same player but are different objects.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.Presentation.Players;

public sealed class LeaderboardScreenTests
{
    [Fact]
    public void A_player_alone_is_invited_and_is_the_first()
    {
        using var home = new HomeOnScreen();
        Open(home);
        Assert.True(home.Shows(StringId.LeaderboardTutorialTitle1));
        Assert.Equal("1", Assert.Single(Rows(home)).Object.GetInChildren<TextLabel>().First().Text);

        home.Game.Host.Press(Key.Escape);
        home.Game.UntilHome();
        Assert.Empty(home.Game.Faults);
    }

    /// <summary>
    /// One owner's row must be visible at any scroll position checked: the pinned one at the top,
    /// the real one further down.
    /// </summary>
    [Fact]
    public void The_own_row_is_pinned_until_the_real_one_comes_into_sight()
    {
        using var home = new HomeOnScreen();
        // Scores run from 999 for Owl 1 down to 970 for Owl 30, which makes the list too long for
        // the player's row to be in sight at first.
        for (var i = 1; i <= 30; i++)
            Neighbours.Join(home.Game, $"Owl {i}", 1000 - i);
        Open(home);
        home.Game.Host.Until(() => home.Shows("Owl 1")).Run(0.5f);
        // Single also fails if the pinned and the real row are visible together.
        var mine = Assert.Single(Rows(home), IsMine);
        home.Game.Host.Wheel(Vector2.Zero, -100).Run(1);
        Assert.NotSame(mine, Assert.Single(Rows(home), IsMine));
        // Scrolling back must bring the very same pinned object again.
        home.Game.Host.Wheel(Vector2.Zero, 100).Run(1);
        Assert.Same(mine, Assert.Single(Rows(home), IsMine));

        home.Game.Host.Tap(mine);
        home.Game.UntilOpen(ProfileDialogScene.Endpoint);
        Assert.True(home.Shows(StringId.MyProfileTitle));
        home.Game.Host.Press(Key.Escape);

        // Who has gone since is still there to tap.
        home.Game.UntilOpen(LeaderboardScene.Endpoint);
        // The player goes from the cloud while the list still shows the row, so the tap asks for a
        // profile that is marked as deleted.
        Neighbours.Leave(home.Game, "Owl 2");
        home.Game.Host.Tap(Rows(home).First(static row => row.Object.GetInChildren<TextLabel>().Any(static label => label.Text == "Owl 2")));
        home.Game.UntilOpen(ProfileDialogScene.Endpoint).Host.Run(0.5f);
        Assert.True(home.Shows(StringId.ProfileTitle));
        home.Game.Host.Press(Key.Escape);
        home.Game.UntilOpen(LeaderboardScene.Endpoint);

        home.Game.Host.Tap(home.Game.Scene<LeaderboardScene>().Object.GetInChildren<RoundButton>().Last());
        home.Game.UntilOpen(IllustrationsDialogScene.Endpoint);
        Assert.Empty(home.Game.Faults);
    }

    private static void Open(HomeOnScreen home)
    {
        ZandleNavigator.Instance.OpenLeaderboard(home.Game.Scene<MainMenuScene>());
        home.Game.UntilOpen(LeaderboardScene.Endpoint).Host.Run(0.5f);
    }

    /// <summary>
    /// Inactive rows are left out, since a hidden pinned row would otherwise count as a second one
    /// of the player's.
    /// </summary>
    private static List<LeaderboardUserView> Rows(HomeOnScreen home) =>
        [.. home.Game.Scene<LeaderboardScene>().Object.GetInChildren<LeaderboardUserView>().Where(static row => row.Object.IsActiveInHierarchy)];

    private static bool IsMine(LeaderboardUserView row) => row.State == LeaderboardUserView.LeaderboardUserState.Owner;
}
