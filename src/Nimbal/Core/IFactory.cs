namespace Kestrova.Nimbal.Core;

/// <summary>Makes a new object at every call.</summary>
public interface IFactory<out T>
{
    T Create();
}

/// <summary>Makes a new object from its arguments at every call.</summary>
public interface IFactory<out TResult, in TArgs>
{
    TResult Create(TArgs args);
}
