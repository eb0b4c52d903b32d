namespace Kestrova.Engine;

/// <summary>Runs the layout over every active tree, and tells components whose rectangle has changed.</summary>
internal static class LayoutPass
{
    private static readonly List<SceneObject> s_changed = [];

    public static void Run()
    {
        foreach (var scene in SceneLoader.Loaded)
            Run(scene);
        Run(SceneLoader.Persistent);

        foreach (var item in s_changed)
        {
            foreach (var component in item.Components)
            {
                if (component.IsRunning)
                    component.NotifyRect();
            }
        }

        s_changed.Clear();
    }

    private static void Run(Scene scene)
    {
        for (var i = 0; i < scene.RootList.Count; i++)
        {
            Control(scene.RootList[i], horizontal: true);
            Control(scene.RootList[i], horizontal: false);
            CollectChanged(scene.RootList[i]);
        }
    }

    private static void Control(SceneObject item, bool horizontal)
    {
        if (!item.IsActiveInHierarchy)
            return;
        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ILayoutController controller || !components[i].Enabled)
                continue;
            if (horizontal)
                controller.LayOutHorizontally();
            else
                controller.LayOutVertically();
        }

        for (var i = 0; i < item.ChildList.Count; i++)
            Control(item.ChildList[i], horizontal);
    }

    private static void CollectChanged(SceneObject item)
    {
        if (!item.IsActiveInHierarchy)
            return;
        if (item.Transform.LaidOutSize != item.Transform.Size)
        {
            item.Transform.LaidOutSize = item.Transform.Size;
            s_changed.Add(item);
        }

        for (var i = 0; i < item.ChildList.Count; i++)
            CollectChanged(item.ChildList[i]);
    }
}
