/*
 * Draws small scenes on a headless stage and reads single pixels back, so that what is checked is
 * the picture itself. Scene sizes are in units, not pixels: on the default stage a unit is half a
 * pixel, and the middle lies at pixel (270, 480). Links, hits and curves are asked directly,
 * without a pixel.
 */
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

        // A quarter from the top, clockwise, is the upper right one. Pixel y grows downwards, so
        // -40 lies above the middle; the neighbours on both sides must stay unpainted.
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
        // The frame of 200 units reaches 50 pixels from the middle and the panel of 800 would
        // reach 200, so at 60 only the clip can keep the red away.
        Assert.Equal(ground, stage.Host.PixelAt(270 + 60, 480));

        var group = stage.Root.Add<CanvasGroup>(static group => group.Alpha = 0.5f);
        // Red has no green, so what is left here is the ground's green shining through at half
        // strength.
        Assert.InRange(stage.Host.PixelAt(270, 480).G, 0.4f, 0.6f);
        group.Alpha = 1;
        stage.Root.Add<Canvas>().Enabled = false;
        Assert.Equal(ground, stage.Host.PixelAt(270, 480));
    }

    [Fact]
    public void Canvases_with_an_order_of_their_own_are_sorted_inside_the_one_that_sorts_them()
    {
        using var stage = new Stage(static root =>
        {
            var table = new SceneObject("Table", root);
            table.Add<Canvas>(static canvas => canvas.SortsInner = true);
            // Created out of order, so that the order of creation cannot pass for the sorting.
            // Layer 0 gets no canvas and counts as the table's own content.
            foreach (var order in (int[])[2, -1, 0, 1])
            {
                var layer = new SceneObject($"{order}", table);
                layer.Add<Panel>(panel => panel.Color = order == 2 ? s_red : order == 0 ? Color.Black : Color.White);
                if (order != 0)
                    layer.Add<Canvas>(canvas => (canvas.SortOrder, canvas.HasOwnOrder) = (order, true));
            }

            // Has no canvas, yet lies above layer 2, because the orders inside the table do not
            // reach beyond it. It comes later than the table and so covers it.
            new SceneObject("Dialog", root).Add<Panel>(static panel => panel.Color = new(0, 0, 1)).Transform.Center(100, 100);
        });

        AssertTop("Dialog", new(0, 0, 1));
        stage.Root.Find("Dialog")!.SetActive(false);
        AssertTop("2", s_red);
        stage.Root.Find("2")!.SetActive(false);
        AssertTop("1", Color.White);
        // Without an order of its own the layer falls back among its siblings, where it was
        // created after 0 and so still covers it.
        stage.Root.Find("1")!.Get<Canvas>()!.HasOwnOrder = false;
        AssertTop("1", Color.White);
        stage.Root.Find("1")!.SetActive(false);
        AssertTop("0", Color.Black);
        stage.Root.Find("0")!.SetActive(false);
        AssertTop("-1", Color.White);

        void AssertTop(string name, Color color)
        {
            Assert.Equal(color, stage.Host.PixelAt(270, 480));
            // What is touched has to agree with what is seen, so the hit in the middle is checked
            // along with the colour.
            Assert.Equal(name, Layers.Hit(default)?.Object.Name);
        }
    }

    [Fact]
    public void A_still_panel_looks_like_any_other_and_follows_every_change()
    {
        Panel still = null!, plain = null!;
        using var stage = new Stage(root => (still, plain) = (Add(root, -256, true), Add(root, 256, false)), 1080, 1080);

        AssertSame();
        Change(static panel => panel.Gradient = new(Color.Black, s_red));
        Change(static panel => panel.Shadow = new(s_red, 20, 30));
        Change(static panel => panel.Transform.Height = 300);
        Change(static panel => panel.Color = panel.Color.WithAlpha(0.5f));

        static Panel Add(SceneObject root, float x, bool isStill)
        {
            var item = new SceneObject("Panel", root);
            item.Transform.Center(400, 500, x);
            return item.Add<Panel>(panel => (panel.IsStill, panel.CornerRadius, panel.Gradient) = (isStill, 80, new(s_red, Color.White)));
        }

        // Both panels get the same change and are compared after each, so a still panel that kept
        // an old picture would be caught at the step that it missed.
        void Change(Action<Panel> change)
        {
            change(still);
            change(plain);
            AssertSame();
        }

        void AssertSame()
        {
            for (var y = 380; y < 760; y += 17)
            {
                // The panels stand 512 units apart, which is 288 pixels on this stage at 0.5625 a
                // unit. So both pixels show the same spot of their panel, and the rows run past
                // its edges to take in the shadow.
                var (left, right) = (stage.Host.PixelAt(340, y), stage.Host.PixelAt(340 + 288, y));
                // The differences of three channels are added up, so 0.02 is the limit for all of
                // them together.
                Assert.InRange(Math.Abs(left.R - right.R) + Math.Abs(left.G - right.G) + Math.Abs(left.B - right.B), 0, 0.02f);
            }
        }
    }

    [Fact]
    public void Rich_text_colours_only_what_its_tag_holds()
    {
        using var stage = new Stage(static root => root.Add<TextLabel>(static label =>
            (label.Text, label.RichText, label.FontSize, label.Face, label.Color) = ("<color=#FF0000FF>00</color>00", true, 400, FontFace.Bold, Color.Black)));

        // Samples every tenth pixel of the middle row. The first 27 cover the left half, where the
        // tagged digits stand, and the rest the right one.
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

        // Points are measured from the middle with y upwards: 50 is the first line, -50 the
        // second. The bare "<" in the second line must not be taken for a tag and swallow the link
        // after it.
        Assert.Equal("terms", label.LinkAt(new(200, 50)));
        Assert.Null(label.LinkAt(new(-250, 50)));
        Assert.Equal("policy", label.LinkAt(new(200, -50)));
        Assert.Null(label.LinkAt(new(200, 300)));
    }

    [Fact]
    public void A_curve_passes_through_its_keys()
    {
        Assert.Equal(0.5f, Curve.EaseInOut.Evaluate(0.5f), 5);
        // The ease is 3t² - 2t³, so at 0.2 it gives 0.12 - 0.016 = 0.104.
        Assert.Equal(3 * 0.04f - 2 * 0.008f, Curve.EaseInOut.Evaluate(0.2f), 5);
        Assert.Equal(0.3f, Curve.Linear(2).Evaluate(0.6f), 5);
        // Far beyond the last key the curve stays at its final value and does not run on.
        Assert.Equal(1, Curve.Overshoot(1).Evaluate(5));
    }
}
