/*
 * Checks the sizes and positions that the layout produces, in canvas units against a reference
 * screen of 1080 by 1920. Transforms and text fitting can be read straight after they are set,
 * while rows, columns and fitted sizes are read after a host step has laid them out. Stage
 * supplies the root, which fills the screen until a test gives it a size of its own, and Item and
 * Near shorten the building and comparing.
 */
using System.Numerics;

namespace Kestrova.Engine.Tests;

public sealed class LayoutTests
{
    /// <summary>
    /// The scale is the smaller of width / 1080 and height / 1920. For 1200 by 800 that is 800 /
    /// 1920, about 0.417, so the height stays 1920 and the width grows to 1200 / 0.417 = 2880.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 1080, 1920)]
    [InlineData(1200, 800, 2880, 1920)]
    [InlineData(400, 1000, 1080, 2700)]
    public void The_screen_is_never_smaller_than_the_reference_in_either_direction(int width, int height, float unitsWide, float unitsHigh)
    {
        using var stage = new Stage(static _ => { }, width, height);

        Assert.Equal(new Vector2(unitsWide, unitsHigh), Screen.Size);
        Assert.Equal(Screen.Size, stage.Root.Transform.Size);
    }

    [Fact]
    public void A_child_keeps_its_place_in_a_turned_and_scaled_parent()
    {
        using var stage = new Stage(static _ => { });
        var parent = new SceneObject("Parent", stage.Root);
        parent.Transform.Center(200, 100, 300, 50);
        (parent.Transform.LocalEulerAngles, parent.Transform.LocalScale) = (new(0, 0, 90), new(2, 2, 1));
        var child = new SceneObject("Child", parent);
        child.Transform.Place(new(1, 0.5f), 10, 10, 5);

        // The child sits 5 units beyond the right edge of a parent 200 wide, so 105 from its
        // middle. Doubled by the scale and turned by 90 degrees, that becomes 210 units upwards
        // from (300, 50).
        Near(new(300, 50 + 2 * 105, 0), child.Transform.WorldPosition);
        child.Transform.WorldPosition = new(300, 50, 0);
        Near(Vector3.Zero, child.Transform.LocalPosition);
        // The world rectangle encloses the turned parent: 200 by 100 doubled is 400 by 200, and on
        // its side 200 by 400, of which half is compared.
        Near(new(100, 200, 0), new(parent.Transform.WorldRect.Size / 2, 0));
    }

    [Fact]
    public void A_row_gives_spare_room_to_the_flexible_and_takes_missing_room_from_those_that_can_shrink()
    {
        using var stage = new Stage(static root => root.Add<RowLayout>(static row => (row.Padding, row.Spacing) = (new(20), 10)));
        stage.Root.Transform.Center(450, 100);
        var (first, second) = (Item(stage.Root, 100, 100), Item(stage.Root, 100, 40));
        second.Flexible = new(1, 0);
        stage.Host.Step();
        // Of 450 units, 40 go to the padding and 10 to the spacing. The items want 200 of the
        // remaining 400, and the spare 200 goes to the second, the only flexible one.
        Assert.Equal((100, 300), (first.Transform.Width, second.Transform.Width));

        stage.Root.Transform.Width = 200;
        stage.Host.Step();
        // Now 150 units are left for a wish of 200. The first item's minimum equals its preferred
        // 100, so the second gives up all 50 and stays above its minimum of 40.
        Assert.Equal((100, 50), (first.Transform.Width, second.Transform.Width));
    }

    [Fact]
    public void A_column_fitted_to_its_content_follows_a_text_that_wraps()
    {
        TextLabel text = null!;
        using var stage = new Stage(root =>
        {
            root.Add<ColumnLayout>();
            root.Add<ContentFitter>();
            text = new SceneObject("Text", root).Add<TextLabel>(static label => (label.Text, label.Wrap, label.FontSize) = ("One line", true, 40));
        });
        stage.Root.Transform.Center(300, 10);
        stage.Host.Step();
        // The root starts 10 high and is fitted to one line, which is 50 at font size 40. The
        // longer text below needs three such lines at a width of 300.
        Assert.Equal(50, stage.Root.Transform.Height);

        text.Text = "Now these are quite a few more words than fit";
        stage.Host.Step();
        Assert.Equal(50 * 3, stage.Root.Transform.Height);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_text_that_may_be_cut_off_never_runs_on(bool wraps)
    {
        TextLabel name = null!;
        // The 500 letters contain no space to wrap at, so the text does not fit even at the
        // smallest size, wrapped or not, until it may be cut off.
        using var stage = new Stage(root => name = root.Add<TextLabel>(label =>
            (label.Text, label.FontSize, label.MinFontSize, label.Wrap) = (new('W', 500), 60, 20, wraps)));
        Assert.False(name.Fits);
        name.CutsOff = true;
        Assert.True(name.Fits);
    }

    [Theory]
    [InlineData("Neues Spiel")]
    [InlineData("Benachrichtigungseinstellungen")]
    public void A_label_that_may_shrink_fits_its_rectangle(string words)
    {
        using var stage = new Stage(root => root.Add<TextLabel>(label => (label.Text, label.FontSize, label.MinFontSize) = (words, 60, 20)));
        stage.Root.Transform.Center(400, 80);
        stage.Host.Step();

        var label = stage.Root.Get<TextLabel>()!;
        Assert.True(label.Fits);
        // The 11 letters of the short text keep the full size of 60, while the 30 of the long one
        // must be drawn smaller. The limit of 15 only tells the two cases apart.
        Assert.Equal(words.Length < 15, label.DrawnFontSize == 60);
    }

    private static LayoutElement Item(SceneObject parent, float preferred, float min) =>
        new SceneObject("Item", parent).Add<LayoutElement>(item => (item.PreferredSize, item.MinSize) = (new(preferred, 50), new(min, 50)));

    /// <summary>
    /// The tolerance absorbs the rounding that turning and scaling leave in float positions.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");
}
