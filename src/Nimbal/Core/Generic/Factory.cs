namespace Kestrova.Nimbal.Core.Generic;

/// <summary>A factory made of a function.</summary>
public sealed class Factory<TResult>(Func<TResult> factoryFunction) : IFactory<TResult>
{
    public TResult Create() => factoryFunction();
}

/// <summary>A factory made of a function with arguments.</summary>
public sealed class Factory<TResult, TArgs>(Func<TArgs, TResult> factoryFunction) : IFactory<TResult, TArgs>
{
    public TResult Create(TArgs args) => factoryFunction(args);
}
