using Kestrova.Engine;

namespace Kestrova.Core.Utils;

/// <summary>An object that exists once in a running game: made when it is first asked for, and forgotten with the game.</summary>
public sealed class PerGame<T>(Func<T> create) where T : class
{
    private readonly GameSlot<T> _slot = new();

    public T Value => _slot.GetOrCreate(create);

    /// <summary>Has the next caller get a new one.</summary>
    public void Forget() => _slot.Value = null;
}
