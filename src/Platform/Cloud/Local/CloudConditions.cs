namespace Kestrova.Platform.Cloud.Local;

/// <summary>The weather between one device and its local cloud: calm unless told otherwise.</summary>
public sealed class CloudConditions
{
    private readonly Lock _lock = new();
    private readonly List<Failure> _failures = [];
    private TaskCompletionSource _online = Completed();
    private bool _isOffline;

    /// <summary>How many calls have reached the line.</summary>
    public int Calls { get; private set; }

    /// <summary>How long every call takes.</summary>
    public TimeSpan Delay { get; set; }

    public bool IsOffline
    {
        get => _isOffline;
        set
        {
            lock (_lock)
            {
                if (_isOffline == value)
                    return;
                _isOffline = value;
                if (value)
                    _online = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
                else
                    _online.SetResult();
            }
        }
    }

    /// <summary>
    /// Lets the n-th call from now fail: 1 is the next one. An answer lost on its way back means that the call
    /// was carried out all the same.
    /// </summary>
    public void FailAtCall(int number, CloudErrorCode code = CloudErrorCode.Internal, bool afterwards = false)
    {
        lock (_lock)
            _failures.Add(new Failure(Calls + number, code, afterwards));
    }

    internal Task WhenOnline()
    {
        lock (_lock)
            return _online.Task;
    }

    /// <summary>Takes as long as a call, but works offline.</summary>
    internal Task Pass() => Delay > TimeSpan.Zero ? Task.Delay(Delay) : Task.CompletedTask;

    internal async Task<T> Call<T>(Func<T> work)
    {
        var wait = Pass();
        var failure = Enter();
        await wait.ConfigureAwait(false);
        if (IsOffline)
            throw new CloudException(CloudErrorCode.Unavailable, "The cloud can not be reached");
        if (failure is { Afterwards: false })
            throw failure.ToException();

        var result = await Task.Run(work).ConfigureAwait(false);
        return failure is null ? result : throw failure.ToException();
    }

    private Failure? Enter()
    {
        lock (_lock)
        {
            Calls++;
            return _failures.Find(each => each.Call == Calls);
        }
    }

    private static TaskCompletionSource Completed()
    {
        var source = new TaskCompletionSource();
        source.SetResult();
        return source;
    }

    private sealed record Failure(int Call, CloudErrorCode Code, bool Afterwards)
    {
        public CloudException ToException() => new(Code, $"Call {Call} failed");
    }
}
