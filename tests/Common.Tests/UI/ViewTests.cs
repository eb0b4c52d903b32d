/*
 * Tests single views on a Stage: styles, timed actions, pictures, progress, timers, scores,
 * placing, scrolling and drawn meshes. Most tests build a view in the stage's build action, change
 * it, let the host run for some game time and compare the visible result. Failures inside views
 * are read from the stage's Warnings and Errors, since the views log them and go on.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Common.Presentation.UI.Views.Styles;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

public class ViewTests
{
    private static readonly Color s_red = new(1, 0, 0);

    [Fact]
    public void A_views_own_style_goes_before_the_theme()
    {
        using var stage = new Stage(root => root.Add<LabelHeaderView>());
        var view = stage.Root.Get<LabelHeaderView>()!;
        var themed = EnvironmentSystem.Instance.GetColor(EnvironmentPropertyId.LabelHeaderViewTextColor);
        Assert.Equal(themed, view.TextColor);

        view.SetStyle(new LabelHeaderViewStyle { GroupId = StyleGroupId.LabelHeaderView, TextColor = s_red });
        Assert.Equal(s_red, view.TextColor);
        // No style comes out of this call, so it only logs the warning, and the red set before
        // stays.
        view.SetStyle(StyleGroupId.LabelHeaderView, "");
        Assert.Equal(s_red, view.TextColor);
        Assert.Contains("style must be not null", stage.Warnings);
        // The style given above sets only TextColor for the label's own property; other properties
        // are still answered by the theme.
        Assert.Equal(EnvironmentSystem.Instance.GetColor(EnvironmentPropertyId.HeaderViewTextColor), view.GetEnvironmentColor(EnvironmentPropertyId.HeaderViewTextColor));
    }

    [Fact]
    public void A_view_that_its_owner_styles_reads_nothing_by_itself()
    {
        // The flag is set while the view is being added, before the scene has opened, so the view
        // has not yet taken its colour from the theme. TextColor stays at its default until the
        // owner passes a style.
        using var stage = new Stage(root => root.Add<LabelHeaderView>(view => view.ManualEnvironmentHandling = true));
        var view = stage.Root.Get<LabelHeaderView>()!;
        Assert.Equal(default, view.TextColor);
        view.SetStyle(new LabelHeaderViewStyle { GroupId = StyleGroupId.LabelHeaderView, TextColor = s_red });
        Assert.Equal(s_red, view.TextColor);
    }

    [Fact]
    public void A_timed_action_grows_to_one_after_its_delay_and_ends_once()
    {
        using var stage = new Stage(root => root.Add<LabelHeaderView>());
        var view = stage.Root.Get<LabelHeaderView>()!;
        List<float> steps = [];
        var ends = 0;
        // With neither delay nor duration the action is over before the call returns: one step
        // with 1 and one end, without a frame being run.
        view.StartContinuesAction(0, 0, steps.Add, () => ends++);
        Assert.Equal([1], steps);

        steps.Clear();
        view.StartContinuesAction(0.5f, 0.5f, steps.Add, () => ends++);
        // 0.45 seconds is still inside the delay of 0.5, and the step callback must not be told a
        // 0 meanwhile.
        stage.Host.Run(0.45f);
        Assert.Empty(steps);
        stage.Host.Run(1);
        // Sorting changes nothing, which proves that the values never fall. The last one is
        // exactly 1, and ends is 2 because the immediate action above already counted one.
        Assert.Equal(steps.Order(), steps);
        Assert.Equal((1, 2), (steps[^1], ends));

        // A step that throws cancels the action: its end callback is not called, so ends stays 2,
        // and the exception goes to the error log instead of leaving Run.
        view.StartContinuesAction(0.5f, 0, _ => throw new InvalidOperationException("broken step"), () => ends++);
        stage.Host.Run(1);
        Assert.Equal(2, ends);
        Assert.Contains(stage.Errors, static error => error.Contains("broken step"));
    }

    [Fact]
    public void A_picture_that_can_not_be_shown_leaves_the_placeholder()
    {
        ImageView view = null!;
        using var stage = new Stage(root => view = Kit.Picture(root, 100, 100));
        view.SetImage("Avatars/owl");
        Assert.True(view.Image.Enabled);
        view.SetImage("");
        // Without an EmptySprite there is nothing to put in place of the picture, so the image is
        // switched off. Once EmptySprite is set, failed loads show that sprite instead.
        Assert.False(view.Image.Enabled);

        var empty = view.EmptySprite = Resources.Load<Sprite>("Avatars/fox");
        view.SetImage("Avatars/nobody");
        Assert.Same(empty, view.Image.Sprite);
        Assert.Contains("no image at path: Avatars/nobody", stage.Warnings);
        view.SetImage("http:no address");
        // The warning for a web path may come some frames later, so the test waits for it; the
        // missing resource above is reported within the call.
        stage.Host.Until(() => stage.Warnings.Any(static warning => warning.Contains("Not valid path: http:no address")));
        Assert.Same(empty, view.Image.Sprite);
    }

    [Fact]
    public void A_progress_bar_moves_softly_and_never_gets_too_short_for_its_round_ends()
    {
        HorizontalProgressBar bar = null!;
        using var stage = new Stage(root => bar = Kit.ProgressBar(root, 1000));
        // At zero progress the bar is 125 wide, not 0: this is the least width that leaves room
        // for the round ends.
        Assert.Equal(125, bar.IndicatorWidth);
        Assert.True(bar.DecorAnimation!.IsPlaying);
        bar.SetProgress(0.5f);
        stage.Host.Run(bar.ProgressChangeDuration / 2);
        // Halfway through the change the width must have left 125 but not yet reached 500. The
        // range is wide so that the test does not depend on the exact easing.
        Assert.InRange(bar.IndicatorWidth, 200, 450);
        stage.Host.Run(bar.ProgressChangeDuration);
        Assert.Equal(500, bar.IndicatorWidth, 0.5f);
        // The property, unlike SetProgress, takes effect at once. 1.7 is cut to 1, the width is
        // the full 1000 without a frame, and the decoration stops because the bar is full.
        bar.Progress = 1.7f;
        Assert.Equal((1, 1000, false), (bar.Progress, bar.IndicatorWidth, bar.DecorAnimation.IsPlaying));
    }

    [Fact]
    public void A_timer_ends_with_its_text_and_tells_its_owner()
    {
        TimerView timer = null!;
        var ended = 0;
        using var stage = new Stage(root => timer = Kit.Timer(root, StringId.AwardsNoRewardsTitle));
        timer.SetOnTimerEndsAction(() => ended++);
        timer.SetEndDate(DateTime.UtcNow.AddDays(2).AddHours(5));
        stage.Host.Run(0.1f);
        Assert.StartsWith("2", timer.Text.Text);
        // A date already past ends the timer in the next run. The count of 1 also shows that the
        // first date, still two days away, did not call the action.
        timer.SetEndDate(DateTime.UtcNow.AddDays(-1));
        stage.Host.Run(0.1f);
        Assert.Equal((StringId.AwardsNoRewardsTitle.ToText(), 1), (timer.Text.Text, ended));
    }

    /// <summary>
    /// Zeros fill the score up to the given length: 1234 in 6 places gets two. A longer score is
    /// not cut, and a score of 0 has no digits of its own, so it is shown by zeros only. The colour
    /// tag is written even when it encloses nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 3, "000", "")]
    [InlineData(12345, 3, "", "12345")]
    [InlineData(1234, 6, "00", "1234")]
    public void A_score_is_filled_up_with_faint_zeros(int score, int length, string zeros, string digits)
    {
        using var stage = new Stage(root => root.Add<ScoreTextView>(view => (view.Target, view.PlaceholderLength, view.PlaceholderColor) = (root.Add<TextLabel>(), length, s_red)));
        stage.Root.Get<ScoreTextView>()!.SetScore(score);
        var label = stage.Root.Get<TextLabel>()!;
        Assert.True(label.RichText);
        Assert.Equal($"<color=#FF0000FF>{zeros}</color>{digits}", label.Text);
    }

    [Fact]
    public void An_object_keeps_its_place_and_size_under_another_parent()
    {
        using var stage = new Stage(root =>
        {
            new SceneObject("Item", root).Transform.Center(10, 10, 50, 60);
            new SceneObject("Half", root).Transform.Center(100, 100, -200, 0).LocalScale = new(0.5f, 0.5f, 1);
        });
        var item = stage.Root.Find("Item")!;
        // The snapshot holds world values, so it must be taken before the parent changes. Under
        // Half, which is scaled by 0.5, the item needs twice its local scale to look the same.
        var before = item.TakeTransfromSnapshot();
        item.SetParent(stage.Root.Find("Half"));
        item.ApplyTransform(before);
        Assert.Equal((before.WoldPosition, before.LossyScale.X), (item.Transform.WorldPosition, item.Transform.WorldScale.X));
    }

    /// <summary>
    /// Position 1 is the top and 0 the bottom. With one item or none there is no distance to
    /// divide, and the result is the top; item 9 of 5 is treated like the last, item 4.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(0, 0, 1)]
    [InlineData(5, 4, 0)]
    [InlineData(5, 9, 0)]
    public void Scrolling_to_an_item_stays_within_the_content(int items, int item, float position)
    {
        ScrollRectEx scroll = null!;
        using var stage = new Stage(root =>
        {
            scroll = Kit.Scroll(root);
            new SceneObject("Tall", scroll.Content.Object).Add<LayoutElement>(element => element.PreferredSize = new(100, 5000));
        });
        scroll.ScrollTo(items, item);
        Assert.Equal(position, scroll.VerticalPosition, 0.001f);
    }

    [Fact]
    public void Mesh_graphics_draw_rays_segments_and_moved_corners()
    {
        using var stage = new Stage(root =>
        {
            var sprite = Resources.Load<Sprite>("Avatars/fox");
            root.Transform.Center(200, 100);
            new SceneObject("Rays", root).Add<SunshineView>(view => view.shineSprite = sprite);
            new SceneObject("Corners", root).Add<ImageEditable>(view => (view.imageSprite, view.leftTop) = (sprite, new Vector3(5, -7, 0)));
            new SceneObject("Frame", root).Add<ImageEditable>(view => (view.imageSprite, view.ImageType) = (sprite!.WithBorder(60, 10, 180, 20), ImageType.Sliced));
            var line = new SceneObject("Line", root).Add<LineView>(view => (view.ImageSprite, view.LineWidth) = (sprite, 10));
            for (var i = 0; i < 3; i++)
                new SceneObject("Point", line.Object).Transform.Center(0, 0, i * 10);
        });
        var rays = stage.Root.Find("Rays")!.Get<SunshineView>()!;
        Assert.Equal(10 * 4, rays.CopyMesh().Positions.Length);
        Assert.All(rays.CopyMesh().Positions, static point => Assert.InRange(point.Length(), 14, 100));
        // A radius below 1 is raised to 1.
        rays.innerRadius = 0.5f;
        Assert.Equal(1, rays.innerRadius);
        rays.shineCount = 0;
        Assert.Empty(rays.CopyMesh().Positions);
        // The root is 200 by 100 around the origin, so its left top corner is (-100, 50). Moved by
        // (5, -7) it becomes (-95, 43).
        Assert.Equal(new Vector2(-95, 43), stage.Root.Find("Corners")!.Get<ImageEditable>()!.CopyMesh().Positions[1]);
        var frame = stage.Root.Find("Frame")!.Get<ImageEditable>()!.CopyMesh().Positions;
        Assert.Equal(8 * 4, frame.Length);
        // Left and right ask for 60 + 180 = 240 of a width of 200, so both are multiplied by 200 /
        // 240: the left becomes 50 and its inner edge lies at -100 + 50 = -50. Bottom and top need
        // only 30 of 100 and keep their size, which puts the lower edge at -50 + 10 = -40.
        Assert.Contains(new Vector2(-50, -40), frame); // the borders of left and right shrink to share the width
        Assert.DoesNotContain(frame, static point => MathF.Abs(point.X) > 100 || MathF.Abs(point.Y) > 50);
        Assert.Equal(4 * 4, stage.Root.Find("Line")!.Get<LineView>()!.CopyMesh().Positions.Length);
    }
}
