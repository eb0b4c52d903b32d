/*
 * Stores a setting as text under one of two preference keys, using the serializer passed in to
 * convert both ways. The base class decides when these overrides run and caches what they return.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Properties;

/// <summary>A setting that is stored as a text.</summary>
public sealed class SerializableSettingsProperty<T>(
    string customValueKey, string defaultValueKey, T initialValue, IPropertyValueSerializer<T> serializer)
    : SettingsProperty<T>(customValueKey, defaultValueKey, initialValue)
{
    /// <summary>
    /// A custom text that cannot be used gives initialValue, still marked as custom, so it keeps
    /// its precedence over the default.
    /// </summary>
    protected override SettingsValue<T> OnRequestInitialValue(T initialValue) => HasCustomValue
        ? new(serializer.Deserialize(Preferences.GetString(CustomValueKey), initialValue), isDefaultValue: false)
        : new(serializer.Deserialize(Preferences.GetString(DefaultValueKey), initialValue), isDefaultValue: true);

    protected override void OnSetDefaultValue(T value) => Preferences.SetString(DefaultValueKey, serializer.Serialize(value));

    protected override void OnSetValue(T value) => Preferences.SetString(CustomValueKey, serializer.Serialize(value));
}
