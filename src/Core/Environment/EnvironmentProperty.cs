namespace Kestrova.Core.Environment;

/// <summary>A themed value: a colour, a gradient, a sprite, a sound, a number, a flag or a list.</summary>
public sealed record EnvironmentProperty(EnvironmentPropertyId PropertyId, object Value)
{
    public EnvironmentPropertyId GetPropertyId() => PropertyId;

    public object GetValue() => Value;
}
