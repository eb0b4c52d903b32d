namespace Kestrova.Nimbal.Core.Generic;

/// <summary>Builds its object at the first request and hands out that one ever after.</summary>
public sealed class SingleInstanceProvider<T>(IFactory<T> factory) : IProvider<T>
{
    private readonly Lock _syncRoot = new();
    private bool _hasInstance;
    private T _instance = default!;

    public SingleInstanceProvider(Func<T> factoryFunction) : this(new Factory<T>(factoryFunction))
    {
    }

    public T Provide()
    {
        lock (_syncRoot)
        {
            if (!_hasInstance)
            {
                _instance = factory.Create();
                _hasInstance = true;
            }

            return _instance;
        }
    }
}
