namespace Kestrova.Common.Domain.Entities;

/// <summary>A setting's value, and whether it is still a default or the player's own choice.</summary>
public sealed class SettingsValue<T>(T value, bool isDefaultValue)
{
    public T Value { get; } = value;

    public bool IsDefaultValue { get; } = isDefaultValue;
}
