namespace Kestrova.Nimbal.Core.Generic;

/// <summary>A provider that runs its function at every request.</summary>
public sealed class Provider<TResult>(Func<TResult> providerFunction) : IProvider<TResult>
{
    public TResult Provide() => providerFunction();
}

/// <summary>A provider that runs its function with the arguments of every request.</summary>
public sealed class Provider<TResult, TArgs>(Func<TArgs, TResult> providerFunction) : IProvider<TResult, TArgs>
{
    public TResult Provide(TArgs args) => providerFunction(args);
}
