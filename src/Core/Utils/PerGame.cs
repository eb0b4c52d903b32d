using Kestrova.Engine;

namespace Kestrova.Core.Utils;

/// <summary>An object that exists once in a running game: made when it is first asked for, and forgotten with the game.</summary>
/// <remarks>What is made ahead, before the game runs, belongs to the next one.</remarks>
public sealed class PerGame<T>(Func<T> create) where T : class
{
    private readonly Lock _gate = new();
    private GameHost? _host;
    private T? _value;

    public T Value
    {
        get
        {
            lock (_gate)
            {
                if (_host is not null && _host != GameHost.Current)
                    _value = null;
                _host = GameHost.Current;
                return _value ??= create();
            }
        }
    }

    /// <summary>Has the next caller get a new one.</summary>
    public void Forget()
    {
        lock (_gate)
            _value = null;
    }
}
