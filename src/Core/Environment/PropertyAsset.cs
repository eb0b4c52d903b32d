/*
 * Pairs a property id with a value of a fixed type, one record for each kind, and lets the shared
 * base turn the pair into the untyped EnvironmentProperty that styles and lookups work with.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>A themed value of one kind, as the packaged environment holds it.</summary>
public abstract record PropertyAsset<T>(EnvironmentPropertyId PropertyId, T Value) where T : notnull
{
    public EnvironmentPropertyId GetPropertyId() => PropertyId;

    public object GetValue() => Value;

    /// <summary>
    /// Value becomes a plain object here, so numbers and flags are boxed; EnvironmentSystem's
    /// getters must cast back to this same T.
    /// </summary>
    public EnvironmentProperty GetEnvironmentProperty() => new(PropertyId, Value);
}

/// <summary>
/// The parameters match the inherited properties in name and type, so the record adds none of its
/// own.
/// </summary>
public sealed record ColorProperty(EnvironmentPropertyId PropertyId, Color Value) : PropertyAsset<Color>(PropertyId, Value);

public sealed record GradientProperty(EnvironmentPropertyId PropertyId, ColorGradient Value) : PropertyAsset<ColorGradient>(PropertyId, Value);

public sealed record SpriteProperty(EnvironmentPropertyId PropertyId, Sprite Value) : PropertyAsset<Sprite>(PropertyId, Value);

public sealed record AudioClipProperty(EnvironmentPropertyId PropertyId, AudioClip Value) : PropertyAsset<AudioClip>(PropertyId, Value);

public sealed record FloatProperty(EnvironmentPropertyId PropertyId, float Value) : PropertyAsset<float>(PropertyId, Value);

public sealed record BooleanProperty(EnvironmentPropertyId PropertyId, bool Value) : PropertyAsset<bool>(PropertyId, Value);

/// <summary>
/// The array is passed on uncopied; EnvironmentSystem.GetArray makes the copy that callers may
/// change.
/// </summary>
public sealed record ArrayProperty(EnvironmentPropertyId PropertyId, object[] Value) : PropertyAsset<object[]>(PropertyId, Value);
