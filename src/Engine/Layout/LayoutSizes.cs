using System.Numerics;

namespace Kestrova.Engine;

/// <summary>What an object needs and would like, over all of its components.</summary>
public static class LayoutSizes
{
    public static Vector2 Min(SceneObject item) => Largest(item, static size => size.MinSize);

    public static Vector2 Preferred(SceneObject item) => Vector2.Max(Min(item), Largest(item, static size => size.PreferredSize));

    /// <summary>Has the layout run again, after something that it cannot know has changed.</summary>
    public static void Invalidate() => World.Changed(layout: true);

    private static Vector2 Largest(SceneObject item, Func<ILayoutSize, Vector2> of)
    {
        var content = Vector2.Zero;
        LayoutElement? element = null;
        foreach (var component in item.ComponentList)
        {
            if (component is LayoutElement { Enabled: true } found)
                element = found;
            else if (component is ILayoutSize size && component.Enabled)
                content = Vector2.Max(content, of(size));
        }

        if (element is null)
            return content;
        var own = of(element);
        return new(own.X >= 0 ? own.X : content.X, own.Y >= 0 ? own.Y : content.Y);
    }
}
