namespace Kestrova.Engine;

/// <summary>Lays a gradient over the graphic beside it.</summary>
public sealed class GradientEffect : Component
{
    private ColorGradient? _gradient;

    public ColorGradient? Gradient => _gradient;

    public void SetLinear(ColorGradient gradient)
    {
        _gradient = gradient;
        if (Object?.Graphic is { } graphic)
            graphic.Gradient = gradient;
    }

    public void SetLinear(Color top, Color bottom) => SetLinear(new ColorGradient(top, bottom));

    protected override void OnCreated()
    {
        if (_gradient is not null && Object.Graphic is { } graphic)
            graphic.Gradient = _gradient;
    }
}
