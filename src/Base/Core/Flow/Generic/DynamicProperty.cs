namespace Kestrova.Core.Flow.Generic;

/// <summary>The base of the models' properties: adds changing a value on the basis of the current one.</summary>
public abstract class DynamicProperty<T> : IMutableProperty<T>
{
    /// <summary>Makes the new value out of the current one.</summary>
    public delegate T PropertyEditor(T value);

    public static implicit operator T(DynamicProperty<T> property) => property.Get();

    public abstract T Get();

    public abstract void Set(T value);

    public abstract IDisposable Subscribe(Action<T> receiver);

    /// <summary>Lets the action change the value in place, then delivers it once more in any case.</summary>
    public void Edit(Action<T>? action)
    {
        var value = Get();
        action?.Invoke(value);
        Set(value);
    }

    public void Edit(PropertyEditor editor) => Set(editor(Get()));
}
