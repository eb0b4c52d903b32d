/*
 * Tests the pager and its dots with simulated drags, wheel turns and window sizes on a Stage.
 * Pages are plain children of the pager's content, built by the Pager helper inside the stage's
 * build action, before the scene's controller is added. Tests run the host for 0.6 seconds after
 * an input so that the turn can finish, then read the active page or the scroll position.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

public class ViewPagerTests
{
    [Fact]
    public void A_page_asked_for_early_is_shown_once_the_pager_has_started()
    {
        using var stage = new Stage(root => Pager(root, 3).ScrollTo(2));
        var pager = stage.Root.GetInChildren<ViewPager>().Single();
        Assert.Equal((3, 2), (pager.PagesCount, pager.ActivePageIndex));

        pager.AddPage(new SceneObject("Late", stage.Root).Transform);
        pager.SmoothScrollTo(3);
        // The window changes after the first run, and the page must be centred again at the new
        // size. World x 0 is the middle of the window, hence the expected centre.
        stage.Host.Run(0.6f).Resize(1600, 900);
        stage.Host.Run(0.6f);
        Assert.Equal(0, pager.Content.Object.Children[3].Transform.WorldRect.Center.X, 1f);
    }

    /// <summary>
    /// On a stage 540 wide, a drag of 150 falls back and one of 170 turns the page. Dragging left
    /// goes forward, and the last row shows that page 2 of three has nothing after it.
    /// </summary>
    [Theory]
    [InlineData(-150, 0, 0)]
    [InlineData(-170, 0, 1)]
    [InlineData(170, 1, 0)]
    [InlineData(-170, 2, 2)]
    public void A_swipe_turns_one_page_or_returns(float distance, int from, int to)
    {
        using var stage = new Stage(root => Pager(root, 3).ScrollTo(from));
        stage.Host.Drag(Vector2.Zero, new(distance, 0)).Run(0.6f);
        Assert.Equal(to, stage.Root.GetInChildren<ViewPager>().Single().ActivePageIndex);
    }

    [Fact]
    public void The_wheel_turns_whole_pages()
    {
        using var stage = new Stage(root => Pager(root, 3));
        var pager = stage.Root.GetInChildren<ViewPager>().Single();
        stage.Host.Wheel(Vector2.Zero, -1).Run(0.6f);
        // The position runs from 0 to 1 over the pages, so the middle one of three lies at 1 / (3
        // - 1) = 0.5.
        Assert.Equal((1, 0.5f), (pager.ActivePageIndex, pager.HorizontalPosition));
        stage.Host.Wheel(Vector2.Zero, 1).Run(0.6f);
        Assert.Equal((0, 0), (pager.ActivePageIndex, pager.HorizontalPosition));
    }

    [Fact]
    public void A_column_of_pages_follows_the_finger()
    {
        ViewPager pager = null!;
        // The left side is evaluated first and assigns pager, so the right side can already use
        // it. Vertical becomes true and Horizontal its negation, false.
        using var stage = new Stage(root => (pager = Pager(root, 3)).Horizontal = !(pager.Vertical = true));
        stage.Host.Drag(Vector2.Zero, new(0, 500)).Run(0.6f);
        Assert.Equal(1, pager.ActivePageIndex);
        stage.Host.Drag(Vector2.Zero, new(0, -500)).Run(0.6f);
        Assert.Equal(0, pager.ActivePageIndex);
    }

    [Fact]
    public void A_list_on_a_page_scrolls_downward_and_leaves_sideward_drags_to_the_pager()
    {
        ScrollRectEx list = null!;
        using var stage = new Stage(root =>
        {
            var pager = Pager(root, 2);
            list = Kit.Scroll(pager.Content.Object.Children[0]);
            new SceneObject("Tall", list.Content.Object).Add<LayoutElement>(element => element.PreferredSize = new(900, 5000));
        });
        var pager = stage.Root.GetInChildren<ViewPager>().First();
        // Neither drag is straight: the larger part decides who takes it. Here 600 against 60 goes
        // to the list, and below 400 against 60 goes to the pager.
        stage.Host.Drag(Vector2.Zero, new(60, 600)).Run(0.6f);
        Assert.True(list.VerticalPosition < 0.9f);
        Assert.Equal(0, pager.ActivePageIndex);
        stage.Host.Drag(Vector2.Zero, new(-400, 60)).Run(0.6f);
        Assert.Equal(1, pager.ActivePageIndex);
    }

    [Fact]
    public void Only_the_present_pages_dot_is_lit()
    {
        PageIndicatorsView dots = null!;
        using var stage = new Stage(root => (dots = Kit.PageDots(root)).SetIndicators(3));
        dots.ShowActivePageIndicator(1);
        Assert.Equal([false, true, false], Lit());
        // An index past the last dot is accepted and lights none, rather than throwing or keeping
        // dot 1 lit.
        dots.ShowActivePageIndicator(5);
        Assert.Equal([false, false, false], Lit());
        dots.SetIndicators(2);
        Assert.Equal([false, false], Lit());

        IEnumerable<bool> Lit() => dots.Object.GetInChildren<IllustrationIndicatorView>().Select(static dot => dot.ActiveIndicator.IsActive);
    }

    private static ViewPager Pager(SceneObject root, int pages)
    {
        var pager = Kit.Pager(root);
        for (var i = 0; i < pages; i++)
            new SceneObject($"Page {i}", pager.Content.Object);
        return pager;
    }
}
