/*
 * Lays out each root in two walks, widths and then heights, because a height may depend on the
 * width. A third walk collects the objects whose size differs from the one recorded last time.
 * Their running components are notified only after every root is done, so they hear of finished
 * sizes.
 */
namespace Kestrova.Engine;

/// <summary>Runs the layout over every active tree, and tells components whose rectangle has changed.</summary>
internal static class LayoutPass
{
    private static readonly List<SceneObject> s_changed = [];

    public static void Run()
    {
        SceneLoader.ForEachRoot(Run);

        // Whoever hears of its new size may add components, or have the layout run at once.
        for (var i = 0; i < s_changed.Count; i++)
        {
            var components = s_changed[i].ComponentList;
            for (var k = 0; k < components.Count; k++)
            {
                if (components[k].IsRunning)
                    components[k].NotifyRect();
            }
        }

        s_changed.Clear();
    }

    private static void Run(SceneObject root)
    {
        Control(root, horizontal: true);
        Control(root, horizontal: false);
        CollectChanged(root);
    }

    private static void Control(SceneObject item, bool horizontal)
    {
        if (!item.IsActiveInHierarchy)
            return;
        var components = item.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is { Enabled: true } and ILayoutController)
                components[i].LayOut(horizontal);
        }

        // Children come after their parent's own controllers, so they work with the size that the
        // parent has just given them.
        for (var i = 0; i < item.ChildList.Count; i++)
            Control(item.ChildList[i], horizontal);
    }

    private static void CollectChanged(SceneObject item)
    {
        if (!item.IsActiveInHierarchy)
            return;
        // The new size is recorded before anyone is notified, so a layout started by a listener
        // does not report the same change again.
        if (item.Transform.LaidOutSize != item.Transform.Size)
        {
            item.Transform.LaidOutSize = item.Transform.Size;
            s_changed.Add(item);
        }

        for (var i = 0; i < item.ChildList.Count; i++)
            CollectChanged(item.ChildList[i]);
    }
}
