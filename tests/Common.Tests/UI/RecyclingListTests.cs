/*
 * Checks lists and albums that show many items on a few reused views: where scrolling lands, which
 * rows are bound again, and how new data, swipes and window changes are taken. Tests build a view,
 * give it the `Rows` adapter, let the host run so that layout and motion advance, and then inspect
 * `ViewHolders`. `Rows` counts the views it creates, records the rows it binds and writes each
 * number into its label, which lets `AssertInSight` tell a stale view from a current one.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.UI;

public class RecyclingListTests
{
    [Fact]
    public void A_long_list_shows_every_place_it_is_brought_to_on_the_same_few_views()
    {
        ListView list = null!;
        var rows = new Rows(10_000);
        using var stage = new Stage(root => list = Kit.List(root, 100, 10));
        list.SetAdapter(rows);
        AssertInSight(list, 0);

        list.ScrollTo(5_000);
        // A jump needs only a moment to settle, while the smooth scrolls below get five seconds to
        // cover their distance.
        stage.Host.Run(0.1f);
        AssertInSight(list, 5_000);

        list.SmoothScrollTo(9_999);
        stage.Host.Run(5);
        AssertInSight(list, 9_999);

        list.SmoothScrollTo(0);
        stage.Host.Run(5);
        AssertInSight(list, 0);

        stage.Host.Resize(400, 1400);
        stage.Host.Run(0.1f);
        // The taller window has to bring row 25 into sight without any scrolling, so more views
        // are needed than before.
        AssertInSight(list, 25);
        // Counts the views made over the whole test: at most 40 for 10 000 rows, so the scrolling
        // above reused them.
        Assert.InRange(rows.Created, 34, 40);
    }

    [Fact]
    public void Scrolling_by_one_row_fills_one_view_anew()
    {
        ListView list = null!;
        var rows = new Rows(100);
        using var stage = new Stage(root => list = Vertical(root, new(0, 0, 0), visible: 6));
        list.SetAdapter(rows);
        // Drops the bindings of the first fill, so that only those caused by scrolling are
        // compared.
        rows.Bound.Clear();
        // A shift of 115 is more than one row and less than two: row 0 leaves at the top and its
        // view is bound to row 6. Moving back binds row 0 again and nothing else.
        list.Content.AnchoredPosition = new(0, 115);
        stage.Host.Step();
        Assert.Equal([6], rows.Bound);
        list.Content.AnchoredPosition = Vector2.Zero;
        stage.Host.Step();
        Assert.Equal([6, 0], rows.Bound);
    }

    [Fact]
    public void Fewer_rows_than_views_leave_the_rest_hidden_until_they_are_needed()
    {
        ListView list = null!;
        var rows = new Rows(3);
        using var stage = new Stage(root => list = Vertical(root, default, visible: 6));
        list.SetAdapter(rows);
        Assert.Equal([0, 1, 2], Shown());
        rows.SetData([]);
        Assert.Empty(Shown());
        rows.SetData(Enumerable.Range(0, 50));
        Assert.Equal([0, 1, 2, 3, 4, 5], Shown());
        // Still six after 3, 0 and 50 rows, so views hidden for lack of data were used again.
        Assert.Equal(6, rows.Created);

        // Sorted, because the children need not stand in row order once views are reused.
        IEnumerable<int> Shown() => list.Content.Object.Children.Where(static child => child.IsActive).Select(static child => int.Parse(child.Get<TextLabel>()!.Text)).Order();
    }

    /// <summary>
    /// Row 99 is in sight when the data shrinks, so the position lies beyond the new end and must
    /// come back to row 2 or row 39 within a single step.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(40)]
    public void A_list_that_is_cut_short_while_its_end_is_in_sight_shows_its_new_end(int left)
    {
        ListView list = null!;
        var rows = new Rows(100);
        using var stage = new Stage(root => list = Kit.List(root, 100));
        list.SetAdapter(rows);
        list.ScrollTo(99);
        stage.Host.Run(0.1f);
        rows.SetData(Enumerable.Range(0, left));
        stage.Host.Step();
        AssertInSight(list, left - 1);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void An_album_that_is_cut_short_shows_its_new_last_page(int left)
    {
        AlbumView album = null!;
        var pages = new Rows(12);
        using var stage = new Stage(root => album = Kit.Album(root));
        album.SetAdapter(pages);
        album.ScrollTo(11);
        stage.Host.Run(0.1f);
        pages.SetData(Enumerable.Range(0, left));
        stage.Host.Step();
        // From page 11 of 12, the active page must fall back to 0 when one page is left and to 4
        // when five are left.
        Assert.Equal(left - 1, album.ActivePageIndex);
        AssertInSight(album, left - 1);
    }

    [Fact]
    public void A_list_opens_at_the_place_that_was_asked_for_while_it_was_hidden_or_not_there_yet()
    {
        ListView list = null!;
        using var stage = new Stage(root =>
        {
            list = Kit.List(root, 100);
            list.SetAdapter(new Rows(100));
            // Asked for while the stage is still being built, before the host has run; the request
            // has to be kept until the list can be laid out.
            list.ScrollTo(50);
        });
        stage.Host.Run(0.1f);
        AssertInSight(list, 50);

        list.ScrollTo(99);
        // Hidden straight after the request, with no frame in between, so the scroll can be
        // carried out only once the list is shown again.
        list.Object.SetActive(false);
        stage.Host.Run(0.1f);
        list.Object.SetActive(true);
        stage.Host.Run(0.1f);
        AssertInSight(list, 99);
    }

    [Fact]
    public void Rows_lie_below_each_other_with_gaps_and_padding()
    {
        ListView list = null!;
        using var stage = new Stage(root => list = Vertical(root, new(0, 20, 30), visible: 6));
        list.SetAdapter(new Rows(10));
        Assert.Equal(1100, list.Content.Height);
        // Offsets run downward from the top, which makes them negative; this one and the height
        // above both depend on the row size and the padding chosen here.
        Assert.Equal(-350, list.ViewHolders.Single(static holder => holder.AdapterPosition == 3).Transform.AnchoredPosition.Y);
    }

    [Fact]
    public void Places_outside_the_list_are_refused_and_an_empty_list_stays_put()
    {
        ListView list = null!;
        var rows = new Rows(5);
        using var stage = new Stage(root => list = Kit.List(root, 100));
        list.SetAdapter(rows);
        // Five rows allow positions 0 to 4, so 5 is the first one refused.
        var refused = Assert.Throws<ArgumentException>(() => list.ScrollTo(5));
        Assert.Equal("ScrollRecyclerView.ScrollTo: position must be in range [0,4]; position was 5", refused.Message);
        // Null counts as no data. The position refused above is then accepted without effect,
        // since an empty list has nowhere to go; an exception would fail the test.
        rows.SetData(null);
        list.ScrollTo(5);
    }

    [Fact]
    public void A_touch_stops_a_scroll_that_is_under_way()
    {
        ListView list = null!;
        using var stage = new Stage(root => list = Kit.List(root, 100));
        list.SetAdapter(new Rows(1000));
        list.SmoothScrollTo(900);
        // The short drag comes half a second into the scroll. Had the scroll gone on, the two
        // seconds after it would have brought row 900 into sight; the range proves that it began
        // but did not arrive.
        stage.Host.Run(0.5f).Drag(Vector2.Zero, new(0, 30), 3).Run(2);
        Assert.InRange(list.FindFirstVisibleAdapterItemIndex(), 1, 800);
    }

    /// <summary>
    /// Shares of the screen width: 0.10 is too short to turn a page, 0.20 is enough, and a negative
    /// share turns back. On the last page, 4, a swipe forward leaves the album where it is.
    /// </summary>
    [Theory]
    [InlineData(0.10f, 0, 0)]
    [InlineData(0.20f, 0, 1)]
    [InlineData(-0.20f, 2, 1)]
    [InlineData(0.20f, 4, 4)]
    public void A_swipe_turns_one_page_of_an_album_when_it_is_long_enough(float share, int from, int to)
    {
        AlbumView album = null!;
        List<(int, int)> reports = [];
        using var stage = new Stage(root => album = Kit.Album(root));
        album.OnActivePageChangedListener = page => reports.Add((page.PrevPageIndex, page.ActivePageIndex));
        album.SetAdapter(new Rows(5));
        // Setting the adapter already reports page 0, with -1 standing for no previous page.
        Assert.Equal((-1, 0), reports[0]);
        album.ScrollTo(from);
        stage.Host.Run(0.1f).Drag(Vector2.Zero, new(-share * Screen.Size.X, 0)).Run(0.6f);
        Assert.Equal(to, album.ActivePageIndex);
        Assert.Equal(0, album.FindActivePageViewHolder()!.Transform.WorldRect.Center.X, 1f);
    }

    [Fact]
    public void An_album_keeps_its_page_when_the_window_changes()
    {
        AlbumView album = null!;
        using var stage = new Stage(root => album = Kit.Album(root));
        album.SetAdapter(new Rows(5));
        album.ScrollTo(3);
        stage.Host.Run(0.1f).Resize(1600, 900);
        stage.Host.Run(0.6f);
        Assert.Equal(3, album.ActivePageIndex);
        // The page must take on the new screen width while the same index stays active.
        Assert.Equal(Screen.Size.X, album.FindActivePageViewHolder()!.Transform.Width, 0.1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whatever_is_done_to_a_list_or_an_album_at_once_it_comes_to_rest_without_gaps(bool isAlbum)
    {
        for (var seed = 0; seed < 60; seed++)
        {
            // The seed fixes the whole sequence, so a failure, whose message names the seed, can
            // be replayed.
            var random = new Random(seed);
            ScrollRecyclerView list = null!;
            var rows = new Rows(random.Next(40));
            using var stage = new Stage(root => list = isAlbum ? Kit.Album(root) : Kit.List(root, 100, 10));
            list.SetAdapter(rows);
            for (var hasty = 0; hasty < 30; hasty++)
            {
                Disturb(stage.Host, list, rows, random);
                // Zero to eleven frames at 60 per second, so the next disturbance often meets a
                // motion that is still under way.
                stage.Host.Run(random.Next(12) / 60f);
            }

            stage.Host.Run(2);
            var view = list.Transform.WorldRect;
            var shown = list.ViewHolders.Where(static holder => holder.IsActive).ToList();
            // The margin of 1 on each side leaves out items that merely touch the edge of the
            // view.
            var inSight = shown.Select(static holder => holder.Transform.WorldRect)
                .Count(item => item.YMax > view.YMin + 1 && item.YMin < view.YMax - 1 && item.XMax > view.XMin + 1 && item.XMin < view.XMax - 1);
            // An album at rest shows one page, or none when it is empty. A list that has rows but
            // no active view keeps this 1 as well and so fails.
            var expected = Math.Min(rows.GetItemsCount(), 1);
            if (!isAlbum && shown is [var any, ..])
            {
                // Rows repeat every 110, 100 high with a gap of 10, so one active view gives the
                // top of row 0: row 3 with its top at -30 puts row 0 at 300. From there the rows
                // that should be in sight are worked out without asking the list.
                var top = any.Transform.WorldRect.YMax + any.AdapterPosition * 110;
                expected = Enumerable.Range(0, rows.GetItemsCount()).Count(row => top - row * 110 > view.YMin + 1 && top - row * 110 - 100 < view.YMax - 1);
            }

            Assert.True(inSight == expected, $"seed {seed}: {inSight} of {expected} items are in sight");
        }
    }

    private static void Disturb(HeadlessHost host, ScrollRecyclerView list, Rows rows, Random random)
    {
        var count = rows.GetItemsCount();
        // Without items only the first four cases can be drawn, because the two scrolls need an
        // existing row to aim at.
        switch (random.Next(count == 0 ? 4 : 6))
        {
            case 0:
                // Half of the draws leave at most two rows, so empty and nearly empty lists come
                // up often.
                rows.SetData(Enumerable.Range(0, random.Next(2) == 0 ? random.Next(3) : random.Next(100)));
                break;
            case 1:
                host.Drag(Vector2.Zero, new(random.Next(-500, 500), random.Next(-500, 500)), random.Next(2, 8));
                break;
            case 2:
                host.Wheel(Vector2.Zero, random.Next(-8, 8));
                break;
            case 3:
                host.Resize(random.Next(300, 1000), random.Next(300, 1400));
                break;
            case 4:
                list.ScrollTo(random.Next(count));
                break;
            default:
                list.SmoothScrollTo(random.Next(count), 0.4f);
                break;
        }
    }

    /// <summary>
    /// Requires an active view for the item whose centre lies less than half a screen height from
    /// the middle. The label is compared too, since a reused view could hold the right position and
    /// still show an old row.
    /// </summary>
    private static void AssertInSight(ScrollRecyclerView list, int item) => Assert.Contains(list.ViewHolders, holder => holder.AdapterPosition == item
        && holder.IsActive && Screen.Size.Y / 2 > MathF.Abs(holder.Transform.WorldRect.Center.Y) && ((TextLabel)holder.View).Text == $"{item}");

    private static ListView Vertical(SceneObject root, Vector3 padding, int visible)
    {
        var list = Kit.List(root, 100, 10);
        list.Object.Get<ListViewParams>()!.Padding = padding;
        list.Object.Get<ListViewParams>()!.VisibleItemsCount = visible;
        // With this at zero and a fixed visible count, tests can expect exact numbers of views and
        // bindings and not just a range. Callers set the adapter afterwards, so these values
        // already apply to the first fill.
        list.Object.Get<ListViewParams>()!.RecycleOffet = 0;
        return list;
    }

    /// <summary>
    /// Each row's data equals its index, here and in the `SetData` calls of the tests, so a label's
    /// text names its row.
    /// </summary>
    private sealed class Rows(int count) : RecyclerViewAdapter<ViewHolder, int>(Enumerable.Range(0, count))
    {
        private static readonly Template<TextLabel> s_row = new(static parent => new SceneObject("Row", parent).Add<TextLabel>());

        public int Created { get; private set; }

        public List<int> Bound { get; } = [];

        protected override ViewHolder OnCreateViewHolder(Transform parent)
        {
            // Runs only when a new view is made; reusing one goes through `OnBindViewHolder`
            // alone, so the two records can be checked separately.
            Created++;
            return new(CreateView(s_row, parent));
        }

        protected override void OnBindViewHolder(ViewHolder view, int index, int data)
        {
            Bound.Add(index);
            ((TextLabel)view.View).Text = $"{data}";
        }
    }
}
