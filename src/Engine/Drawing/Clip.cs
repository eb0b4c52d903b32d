namespace Kestrova.Engine;

/// <summary>Cuts what lies below its object off at the object's rectangle, whose corners may be round.</summary>
public sealed class Clip : Component
{
    public float CornerRadius
    {
        get;
        set
        {
            field = value;
            Changed(layout: false);
        }
    }
}
