namespace Kestrova.Engine;

/// <summary>A place for the one object of its kind in a running game, which is forgotten with the game.</summary>
/// <remarks>What is put there ahead, before the game runs, belongs to the next one.</remarks>
public sealed class GameSlot<T> where T : class
{
    private readonly Lock _gate = new();
    private GameHost? _host;
    private T? _value;

    public T? Value
    {
        get
        {
            lock (_gate)
                return Current();
        }

        set
        {
            lock (_gate)
                (_value, _host) = (value, GameHost.Current);
        }
    }

    /// <summary>What is there, else what it makes: only the first call of a game makes anything.</summary>
    public T GetOrCreate(Func<T> create)
    {
        lock (_gate)
            return Current() ?? (_value = create());
    }

    private T? Current()
    {
        if (_host is not null && _host != GameHost.Current)
            _value = null;
        _host = GameHost.Current;
        return _value;
    }
}
