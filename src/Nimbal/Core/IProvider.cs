namespace Kestrova.Nimbal.Core;

/// <summary>Hands out an object; whether a new or a shared one is the provider's business.</summary>
public interface IProvider<out T>
{
    T Provide();
}

/// <summary>Hands out an object for the given arguments.</summary>
public interface IProvider<out TResult, in TArgs>
{
    TResult Provide(TArgs args);
}
