/*
 * Passes a gradient to the graphic on the same object: at once if there is one, else in OnCreated,
 * so SetLinear may be called before the component is attached.
 */
namespace Kestrova.Engine;

/// <summary>Lays a gradient over the graphic beside it.</summary>
public sealed class GradientEffect : Component
{
    public ColorGradient? Gradient { get; private set; }

    public void SetLinear(ColorGradient gradient)
    {
        Gradient = gradient;
        if (Object?.Graphic is { } graphic)
            graphic.Gradient = gradient;
    }

    protected override void OnCreated()
    {
        if (Gradient is not null && Object.Graphic is { } graphic)
            graphic.Gradient = Gradient;
    }
}
