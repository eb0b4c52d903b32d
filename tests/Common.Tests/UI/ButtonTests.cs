/*
 * Checks the buttons that `Kit` makes: taps and sounds, hiding and showing, hint badges, and theme
 * styles. Each test builds its buttons in the callback given to `Stage`, which fills the captured
 * locals, so these can be used only once the stage exists. Input and time go through `stage.Host`,
 * and sounds are read from the static `Stage.Sounds`.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Views.Styles;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

public class ButtonTests
{
    [Fact]
    public void A_tap_is_heard_and_reported_once_and_not_at_all_while_switched_off()
    {
        AbstractButton button = null!;
        var clicks = 0;
        using var stage = new Stage(root => button = Kit.PrimaryButton(root, "Go"));
        // No listener is set yet, so this tap sounds but counts no click; hence two sounds and one
        // click at the end.
        stage.Host.Tap(button);
        // A wrong sender adds 100, so the total of 1 proves both the number of calls and the
        // argument.
        button.OnClickListener = clicked => clicks += clicked == button ? 1 : 100;
        stage.Host.Tap(button);
        button.SetInteractable(false);
        stage.Host.Tap(button);
        Assert.Equal(1, clicks);
        Assert.Equal(["click", "click"], Stage.Sounds);
    }

    [Fact]
    public void Each_family_of_buttons_has_its_own_sound()
    {
        using var stage = new Stage(root =>
        {
            root.Add<ColumnLayout>(column => column.StretchAcross = false);
            Kit.MenuTab(root, Icons.Home, "Home");
            Kit.SwitchRow(root, "Sounds", Icons.Sound);
            Kit.ChoiceRow(root, "Language", Icons.Language);
            // An unavailable hint still calls its listener but makes no sound, which is why four
            // taps give three sounds.
            Kit.HintButton(root, Icons.Undo).SetAvailable(false);
        });
        var taps = 0;
        // `ToList` fixes the set of buttons first, so changes that a tap makes to the tree cannot
        // disturb the loop.
        foreach (var button in stage.Root.GetInChildren<AbstractButton>().ToList())
        {
            button.OnClickListener = _ => taps++;
            stage.Host.Tap(button);
        }

        Assert.Equal(["navigation", "toggle", "toggle"], Stage.Sounds);
        Assert.Equal(4, taps);
    }

    [Fact]
    public void A_button_hides_by_its_animation_or_else_with_its_content()
    {
        AbstractButton plain = null!, animated = null!;
        using var stage = new Stage(root =>
        {
            plain = Kit.SecondaryButton(root, "Plain");
            animated = Kit.SecondaryButton(root, "Animated");
            (animated.EnterAnimation, animated.ExitAnimation) = Kit.FadeTransition(animated.Object);
        });
        plain.Hide();
        animated.Hide();
        stage.Host.Run(1);
        // Without an exit animation the whole object is switched off; with one it stays active at
        // opacity 0, from where `Show` fades it in again.
        Assert.False(plain.Object.IsActive);
        Assert.True(animated.Object.IsActive);
        Assert.Equal(0, animated.Object.Get<CanvasGroup>()!.Alpha);
        animated.Show();
        stage.Host.Run(1);
        Assert.Equal(1, animated.Object.Get<CanvasGroup>()!.Alpha);
    }

    /// <summary>
    /// Thousands are cut and not rounded: 25 999 gives `25K`, not `26K`. Values below 1000,
    /// negative ones included, are shown as they are.
    /// </summary>
    [Theory]
    [InlineData(-5, "-5")]
    [InlineData(999, "999")]
    [InlineData(1000, "1K")]
    [InlineData(25_999, "25K")]
    public void A_hint_counts_thousands(int count, string shown)
    {
        using var stage = new Stage(root => Kit.HintButton(root, Icons.Undo).SetHintCount(count));
        Assert.Equal(shown, stage.Root.GetInChildren<GameHintButton>().Single().CounterText.Text);
    }

    [Fact]
    public void An_endless_hint_shows_no_other_badge_any_more()
    {
        GameHintButton hint = null!;
        using var stage = new Stage(root => hint = Kit.HintButton(root, Icons.Undo));
        // Comes first on purpose: the later requests for the counter and the ad badge must have no
        // effect on an endless hint.
        hint.SetEndless(true);
        hint.SetCounterVisible(true);
        hint.SetAdIndicatorVisible(true);
        Assert.Equal((false, false, true), (hint.Counter.IsActive, hint.IndicatorAd.IsActive, hint.IndicatorInfinity.IsActive));
    }

    [Fact]
    public void Round_buttons_follow_a_new_theme_and_other_groups_do_not_concern_them()
    {
        RoundButton button = null!;
        using var stage = new Stage(root => (button = Kit.RoundButton(root, Icons.Back)).NoIconAlpha = true);
        // The opacity of 0.3 is there to be overridden: with `NoIconAlpha` set, the icon takes the
        // red but is expected at full opacity.
        var red = new Color(1, 0, 0, 0.3f);
        var style = new RoundButtonStyle { GroupId = StyleGroupId.RoundButton, IconColor = red };
        // The reference hands out this same `style` object, so changing its `GroupId` below
        // changes what the next `ApplyStyle` finds.
        Resources.Register(EnvironmentSystem.GetEnvironmentAssetPath(StyleGroupId.RoundButton, "Red"), () => new StyleReference { Target = style });

        // Applied as a round button style but naming another group, so the button must keep its
        // colour; once the group is set back, the same call takes effect.
        style.GroupId = StyleGroupId.HeaderView;
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.RoundButton, "Red", notify: true);
        Assert.NotEqual(red, button.IconColor);
        style.GroupId = StyleGroupId.RoundButton;
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.RoundButton, "Red", notify: true);
        Assert.Equal(red.WithAlpha(1), button.Icon!.Color);
    }
}
