using System.Collections;

namespace Kestrova.Core.Flow;

/// <summary>A bag of disposables that are released together.</summary>
public class CompositeDisposable : IDisposable, IEnumerable<IDisposable>
{
    private readonly List<IDisposable> _disposables = [];

    public CompositeDisposable(params IDisposable?[]? disposables) => Add(disposables);

    /// <summary>Whether the bag is closed for good.</summary>
    public bool IsDisposed { get; private set; }

    /// <summary>The number of members.</summary>
    public int Length => _disposables.Count;

    /// <summary>Takes the disposables in. A closed bag neither keeps nor disposes them.</summary>
    public void Add(params IDisposable?[]? disposables)
    {
        if (disposables is null || IsDisposed)
            return;

        foreach (var disposable in disposables)
        {
            if (disposable is not null)
                _disposables.Add(disposable);
        }
    }

    /// <summary>Disposes the members in the order in which they came; the bag stays usable.</summary>
    public void Clear()
    {
        if (IsDisposed)
            return;

        foreach (var disposable in _disposables)
            disposable.Dispose();

        _disposables.Clear();
    }

    /// <summary>Disposes the members and refuses all later ones.</summary>
    public virtual void Dispose()
    {
        Clear();
        IsDisposed = true;
        GC.SuppressFinalize(this);
    }

    public virtual IEnumerator<IDisposable> GetEnumerator() => _disposables.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
