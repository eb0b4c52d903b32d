using Kestrova.Nimbal.Core.Threading;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Google;

/// <summary>Takes the account picker's answer on whatever thread it comes and hands it on to the main thread.</summary>
public sealed class GoogleSignInListenerProxy(IGoogleSignInListener listener) : IGoogleSignInAnswer
{
    public void OnSignInFail(string reason) => _ = Call(() => listener.OnSignInFail(reason));

    public void OnSignInResult(string token) => _ = Call(() => listener.OnSignInResult(token));

    public void OnSignInResult(string username, string password) => _ = Call(() => listener.OnSignInResult(username, password));

    private static async Task Call(Action answer)
    {
        await MainThreadDispatcher.SwitchToMainThread();
        answer();
    }
}
