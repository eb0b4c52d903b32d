/*
 * Keeps one setting as a cached value over two preference keys and tells subscribers about
 * changes. The first Get, Set or Subscribe loads the value through the subclass; from then on the
 * cache answers, so a direct write to the preferences goes unnoticed.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Properties;

/// <summary>
/// A setting with two places in the preferences: the player's own choice, which wins for good, and a default that may
/// change from run to run.
/// </summary>
public abstract class SettingsProperty<T>(string customValueKey, string defaultValueKey, T initialValue) : ISettingsProperty<T>
{
    private readonly EventsSource<SettingsValue<T>> _onValueChangedEmitter = new();
    private SettingsValue<T>? _currentValue;

    public string CustomValueKey { get; } = customValueKey;

    public string DefaultValueKey { get; } = defaultValueKey;

    public bool HasCustomValue => Preferences.HasKey(CustomValueKey);

    public bool HasDefaultValue => Preferences.HasKey(DefaultValueKey);

    public SettingsValue<T> Get() => _currentValue ??= OnRequestInitialValue(initialValue);

    public void Set(SettingsValue<T> value)
    {
        var current = Get();
        if (value.IsDefaultValue)
            OnSetDefaultValue(value.Value);
        else
            OnSetValue(value.Value);

        // With a player's choice in force, a new default is stored but neither becomes current nor
        // is announced: with custom 5, setting default 3 leaves Get at 5.
        if (value.IsDefaultValue && !current.IsDefaultValue)
            return;
        _currentValue = value;
        _onValueChangedEmitter.Accept(value);
    }

    public IDisposable Subscribe(Action<SettingsValue<T>> receiver)
    {
        // The receiver gets the present value at once, before it is registered for later ones.
        receiver(Get());
        return _onValueChangedEmitter.Subscribe(receiver);
    }

    protected abstract SettingsValue<T> OnRequestInitialValue(T initialValue);

    protected abstract void OnSetDefaultValue(T value);

    protected abstract void OnSetValue(T value);
}
