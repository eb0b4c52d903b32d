using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Painting of graphics that may be missing, and scrolling to an item.</summary>
public static class ViewExtentions
{
    public static void SetColor(this Graphic? graphic, Color color)
    {
        if (graphic is { IsDestroyed: false })
            graphic.Color = color;
    }

    public static void SetColor(this IEnumerable<Graphic?>? graphics, Color color)
    {
        foreach (var graphic in graphics ?? [])
            graphic.SetColor(color);
    }

    public static void SetGradient(this GradientEffect? effect, ColorGradient? gradient)
    {
        if (gradient is not null && effect is { IsDestroyed: false })
            effect.SetLinear(gradient);
    }

    public static void SetGradient(this IEnumerable<GradientEffect?>? effects, ColorGradient? gradient)
    {
        foreach (var effect in effects ?? [])
            effect.SetGradient(gradient);
    }

    /// <summary>Shows an item of evenly spread ones; the first lies at the top, or at the right end.</summary>
    public static void ScrollTo(this ScrollArea scroll, int totalItemsCount, int itemPosition)
    {
        var position = Math.Clamp(1 - (float)itemPosition / Math.Max(totalItemsCount - 1, 1), 0, 1);
        if (scroll.Vertical)
            scroll.VerticalPosition = position;
        else
            scroll.HorizontalPosition = position;
    }

    /// <summary>Whether the change is one of the whole application or of that group.</summary>
    public static bool Concerns(this EnvironmentChangedEventArgs change, StyleGroupId group) =>
        change.GroupId == StyleGroupId.Application || change.GroupId == group;
}
