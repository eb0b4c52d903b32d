namespace Kestrova.Nimbal.Core.Generic;

/// <summary>A factory made of a function.</summary>
public sealed class Factory<TResult>(Func<TResult> factoryFunction) : IFactory<TResult>
{
    private readonly Func<TResult> _factoryFunction = factoryFunction;

    public TResult Create() => _factoryFunction();
}

/// <summary>A factory made of a function with arguments.</summary>
public sealed class Factory<TResult, TArgs>(Func<TArgs, TResult> factoryFunction) : IFactory<TResult, TArgs>
{
    private readonly Func<TArgs, TResult> _factoryFunction = factoryFunction;

    public TResult Create(TArgs args) => _factoryFunction(args);
}
