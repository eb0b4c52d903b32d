/*
 * Starts the client on the main thread and lets callers wait through one shared completion source.
 * The first call launches the start; later ones skip it and await the same task.
 */
using Kestrova.Nimbal.Core.Threading;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Facebook;

/// <summary>Starts the social network's client before its first use, once.</summary>
public sealed class FacebookInitializer
{
    private readonly TaskCompletionSource<bool> _completionSource = new();
    private bool _initializationJobLaunched;

    public async Task<bool> Initialize()
    {
        if (!_initializationJobLaunched)
        {
            // Set before the first await, so that a call arriving during the thread switch does
            // not launch a second start.
            _initializationJobLaunched = true;
            await MainThreadDispatcher.SwitchToMainThread();
            if (CloudPlatform.SocialNetwork.IsInitialized)
                OnFacebookInitialized();
            else
                CloudPlatform.SocialNetwork.Initialize(OnFacebookInitialized);
        }

        return await _completionSource.Task;
    }

    private void OnFacebookInitialized() => Complete().Forget();

    private async Task Complete()
    {
        await MainThreadDispatcher.SwitchToMainThread();
        _completionSource.TrySetResult(true);
    }
}
