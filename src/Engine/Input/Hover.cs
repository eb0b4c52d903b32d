using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Tells what lies under a mouse that presses nothing, and gives the pointer its shape. Fingers do not hover.</summary>
internal static class Hover
{
    private static Vector2? s_mouse;
    private static bool s_hasMoved;
    private static IHoverHandler? s_over;

    public static PointerShape Shape { get; private set; }

    /// <summary>The mouse is there, or has left the window.</summary>
    public static void MoveTo(Vector2? mouse) => (s_mouse, s_hasMoved) = (mouse, true);

    /// <summary>Looks again when the mouse has moved, or the picture has changed below it.</summary>
    public static void Update()
    {
        if (!s_hasMoved && (s_mouse is null || !World.MustDraw))
            return;
        s_hasMoved = false;
        var over = s_mouse is { } mouse ? Input.Owner<IHoverHandler>(Layers.Hit(mouse)?.Object)?.Get<IHoverHandler>() : null;
        if (over != s_over)
        {
            s_over?.OnHover(false);
            s_over = over;
            over?.OnHover(true);
        }

        SetShape(over?.PointerShapeAt(s_mouse!.Value) ?? PointerShape.Arrow);
    }

    public static void Reset()
    {
        (s_mouse, s_hasMoved, s_over) = (null, false, null);
        SetShape(PointerShape.Arrow);
    }

    private static void SetShape(PointerShape shape)
    {
        if (Shape == shape)
            return;
        Shape = shape;
        GameHost.Current?.ShowPointer(shape);
    }
}
