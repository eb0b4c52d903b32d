using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    /// <summary>A long list of equally high rows, which it recycles. Give it an adapter.</summary>
    public static ListView List(SceneObject parent, float rowHeight, float spacing = 0, float rowWidth = ContentWidth, float margin = 24) =>
        List<ListView>(parent, rowHeight, spacing, rowWidth, margin);

    /// <inheritdoc cref="List(SceneObject, float, float, float, float)"/>
    public static T List<T>(SceneObject parent, float rowHeight, float spacing = 0, float rowWidth = ContentWidth, float margin = 24) where T : ListView, new()
    {
        var (item, content) = Scrolling(parent, "List");
        item.Add<ListViewParams>(measures =>
        {
            (measures.ViewHolderSize, measures.Spacing) = (new(rowWidth, rowHeight), spacing);
            measures.Padding = new(0, margin, 3 * margin);
            measures.RecycleOffet = 1; // the rim of a row may still be in sight when the list counts from the next one
        });
        return item.Add<T>(list => list.Content = content);
    }

    /// <summary>Pages of any number, which it recycles; a swipe turns one. Give it an adapter.</summary>
    public static AlbumView Album(SceneObject parent)
    {
        var (item, content) = Scrolling(parent, "Album");
        item.Add<AlbumViewParams>();
        return item.Add<AlbumView>(album => (album.Content, album.Horizontal, album.Vertical) = (content, true, false));
    }

    /// <summary>A few fixed pages side by side: the children of its content.</summary>
    public static ViewPager Pager(SceneObject parent)
    {
        var (item, content) = Scrolling(parent, "Pager");
        return item.Add<ViewPager>(pager => (pager.Content, pager.Horizontal, pager.Vertical) = (content, true, false));
    }

    /// <summary>A column that scrolls when it is longer than its room. Put the parts into its content.</summary>
    public static ScrollRectEx Scroll(SceneObject parent, float spacing = 32, float width = ContentWidth)
    {
        var (item, content) = Scrolling(parent, "Scroll");
        content.Place(new(0.5f, 1), width, 100);
        content.Object.Add<ColumnLayout>(column => (column.Padding, column.Spacing, column.StretchAcross) = (new(0, 24, 0, 48), spacing, false));
        content.Object.Add<ContentFitter>();
        return item.Add<ScrollRectEx>(scroll => scroll.Content = content);
    }

    private static (SceneObject Item, Transform Content) Scrolling(SceneObject parent, string name)
    {
        var item = new SceneObject(name, parent);
        item.Add<Panel>(panel => panel.Color = Color.Clear);
        item.Add<Clip>();
        return (item, new SceneObject("Content", item).Transform);
    }
}
