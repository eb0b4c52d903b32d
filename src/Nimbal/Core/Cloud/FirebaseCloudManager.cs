using Kestrova.Nimbal.Core.Logging;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Starts the cloud client; everybody who asks meanwhile hears of the same outcome.</summary>
public sealed class FirebaseCloudManager : ICloudManager
{
    private readonly Lock _lock = new();
    private readonly List<TaskCompletionSource<bool>> _initializationResultHandlers = [];
    private FirebaseInitializationState _initializationState;

    public bool IsInitialized()
    {
        lock (_lock)
            return _initializationState == FirebaseInitializationState.Connected;
    }

    public Task<bool> Initialize()
    {
        var handler = new TaskCompletionSource<bool>();
        lock (_lock)
        {
            if (_initializationState == FirebaseInitializationState.Connected)
                return Task.FromResult(true);
            _initializationResultHandlers.Add(handler);
            if (_initializationState == FirebaseInitializationState.Connecting)
                return handler.Task;
            _initializationState = FirebaseInitializationState.Connecting;
        }

        Start().Forget();
        return handler.Task;
    }

    private async Task Start()
    {
        var isAvailable = false;
        try
        {
            // Beside the frame loop, for the client reads its files first; bounded, for the player's sign-in waits for it.
            var check = Task.Run(static () => CloudPlatform.Service.CheckAvailability());
            isAvailable = await check.WaitAsync(FirebaseContext.ReadTimeout).OnMainThread();
            if (isAvailable)
                FirebaseContext.Renew();
        }
        catch (Exception error)
        {
            isAvailable = false;
            NBLog.LogError(error);
        }

        Finish(isAvailable);
    }

    private void Finish(bool isAvailable)
    {
        List<TaskCompletionSource<bool>> handlers;
        lock (_lock)
        {
            _initializationState = isAvailable ? FirebaseInitializationState.Connected : FirebaseInitializationState.None;
            handlers = [.. _initializationResultHandlers];
            _initializationResultHandlers.Clear();
        }

        foreach (var handler in handlers)
            handler.TrySetResult(isAvailable);
    }
}
