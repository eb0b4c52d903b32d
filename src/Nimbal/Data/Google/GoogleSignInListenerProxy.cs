using Kestrova.Nimbal.Core.Threading;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Google;

/// <summary>Takes the account picker's answer on whatever thread it comes and hands it on to the main thread.</summary>
public sealed class GoogleSignInListenerProxy(IGoogleSignInListener listener) : IGoogleSignInAnswer
{
    public void OnSignInFail(string reason) => Call(() => listener.OnSignInFail(reason)).Forget();

    public void OnSignInResult(string token) => Call(() => listener.OnSignInResult(token)).Forget();

    public void OnSignInResult(string username, string password) => Call(() => listener.OnSignInResult(username, password)).Forget();

    private static async Task Call(Action answer)
    {
        await MainThreadDispatcher.SwitchToMainThread();
        answer();
    }
}
