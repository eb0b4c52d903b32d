namespace Kestrova.Core.Async;

/// <summary>A cancellation source that can be released more than once and linked to the next request's.</summary>
public class DisposableCancellationTokenSource(CancellationTokenSource source) : IDisposable
{
    private CancellationTokenSource? _original = source;

    public DisposableCancellationTokenSource() : this(new CancellationTokenSource())
    {
    }

    public CancellationToken Token => _original?.Token ?? throw new ObjectDisposedException("original");

    public bool IsDisposed => _original is null;

    /// <summary>A source of its own that is cancelled with this one.</summary>
    public DisposableCancellationTokenSource CreateLinkedTokenSource() => new(CancellationTokenSource.CreateLinkedTokenSource(Token));

    public void Cancel() => _original?.Cancel();

    /// <summary>Drops the source without cancelling it.</summary>
    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        _original?.Dispose();
        _original = null;
    }

    /// <summary>Cancels, then drops the source.</summary>
    public void Release()
    {
        Cancel();
        Dispose();
    }
}
