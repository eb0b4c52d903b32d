namespace Kestrova.Core.Flow;

/// <summary>A value that can be read at any time and is a source of its changes.</summary>
public interface IProperty<out T> : ISource<T>
{
    /// <summary>The current value.</summary>
    T Get();
}

/// <summary>A property that its consumers may change.</summary>
public interface IMutableProperty<T> : IProperty<T>
{
    /// <summary>Stores the value and delivers it, also when it equals the current one.</summary>
    void Set(T value);
}
