namespace Kestrova.Core.Flow;

/// <summary>The emitting side of a source of values.</summary>
public interface ISourceEmitter<T>
{
    /// <summary>The receivers, called in the order in which they were added.</summary>
    event Action<T>? Emitter;

    /// <summary>Delivers a value to every receiver.</summary>
    void Accept(T data);
}

/// <summary>The emitting side of a source of signals.</summary>
public interface ISourceEmitter
{
    /// <summary>The receivers, called in the order in which they were added.</summary>
    event Action? Emitter;

    /// <summary>Delivers one signal to every receiver.</summary>
    void Accept();
}
