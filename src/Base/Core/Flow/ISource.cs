namespace Kestrova.Core.Flow;

/// <summary>A stream of values as its consumers see it.</summary>
public interface ISource<out T>
{
    /// <summary>Calls the receiver with each value until the returned handle is disposed.</summary>
    IDisposable Subscribe(Action<T> receiver);
}

/// <summary>A stream of bare signals as its consumers see it.</summary>
public interface ISource
{
    /// <summary>Calls the receiver at each signal until the returned handle is disposed.</summary>
    IDisposable Subscribe(Action receiver);
}
