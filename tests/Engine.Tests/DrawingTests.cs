namespace Kestrova.Engine.Tests;

public sealed class DrawingTests
{
    private static readonly Color s_red = new(1, 0, 0);

    [Fact]
    public void A_filled_ring_shows_its_share_clockwise_from_the_top()
    {
        using var stage = new Stage(static root =>
        {
            root.Transform.Center(400, 400);
            root.Add<Image>(static image => (image.Color, image.Type, image.FillAmount) = (s_red, ImageType.Filled, 0.25f));
        });

        Assert.Equal(s_red, stage.Host.PixelAt(270 + 40, 480 - 40));
        Assert.NotEqual(s_red, stage.Host.PixelAt(270 - 40, 480 - 40));
        Assert.NotEqual(s_red, stage.Host.PixelAt(270 + 40, 480 + 40));
    }

    [Fact]
    public void Clips_groups_and_hidden_canvases_reach_everything_below_them()
    {
        using var stage = new Stage(static root =>
        {
            var frame = new SceneObject("Frame", root);
            frame.Transform.Center(200, 200);
            frame.Add<Clip>();
            var large = new SceneObject("Large", frame);
            large.Transform.Center(800, 800);
            large.Add<Panel>(static panel => panel.Color = s_red);
        });
        var ground = stage.Host.PixelAt(10, 10);
        Assert.Equal(s_red, stage.Host.PixelAt(270, 480));
        Assert.Equal(ground, stage.Host.PixelAt(270 + 60, 480));

        var group = stage.Root.Add<CanvasGroup>(static group => group.Alpha = 0.5f);
        Assert.InRange(stage.Host.PixelAt(270, 480).G, 0.4f, 0.6f);
        group.Alpha = 1;
        stage.Root.Add<Canvas>().Enabled = false;
        Assert.Equal(ground, stage.Host.PixelAt(270, 480));
    }

    [Fact]
    public void Rich_text_colours_only_what_its_tag_holds()
    {
        using var stage = new Stage(static root => root.Add<TextLabel>(static label =>
            (label.Text, label.RichText, label.FontSize, label.Face, label.Color) = ("<color=#FF0000FF>00</color>00", true, 400, FontFace.Bold, Color.Black)));

        var colors = Enumerable.Range(0, 54).Select(x => stage.Host.PixelAt(x * 10, 480)).ToList();
        Assert.Contains(s_red, colors[..27]);
        Assert.DoesNotContain(s_red, colors[27..]);
        Assert.Contains(Color.Black, colors[27..]);
    }

    [Fact]
    public void A_link_is_found_only_under_its_own_words()
    {
        using var stage = new Stage(static root => root.Add<TextLabel>(static label =>
            (label.Text, label.RichText, label.FontSize) = ("Read the <link=terms><b>terms of use</b></link>\nand a < b <link=policy>policy</link>", true, 80)));
        var label = stage.Root.Get<TextLabel>()!;

        Assert.Equal("terms", label.LinkAt(new(200, 50)));
        Assert.Null(label.LinkAt(new(-250, 50)));
        Assert.Equal("policy", label.LinkAt(new(200, -50)));
        Assert.Null(label.LinkAt(new(200, 300)));
    }

    [Fact]
    public void A_curve_passes_through_its_keys()
    {
        Assert.Equal(0.5f, Curve.EaseInOut.Evaluate(0.5f), 5);
        Assert.Equal(3 * 0.04f - 2 * 0.008f, Curve.EaseInOut.Evaluate(0.2f), 5);
        Assert.Equal(0.3f, Curve.Linear(2).Evaluate(0.6f), 5);
        Assert.Equal(1, Curve.Overshoot(1).Evaluate(5));
    }
}
