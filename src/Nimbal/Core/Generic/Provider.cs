namespace Kestrova.Nimbal.Core.Generic;

/// <summary>A provider that runs its function at every request.</summary>
public sealed class Provider<TResult>(Func<TResult> providerFunction) : IProvider<TResult>
{
    private readonly Func<TResult> _providerFunction = providerFunction;

    public TResult Provide() => _providerFunction();
}

/// <summary>A provider that runs its function with the arguments of every request.</summary>
public sealed class Provider<TResult, TArgs>(Func<TArgs, TResult> providerFunction) : IProvider<TResult, TArgs>
{
    private readonly Func<TArgs, TResult> _providerFunction = providerFunction;

    public TResult Provide(TArgs args) => _providerFunction(args);
}
