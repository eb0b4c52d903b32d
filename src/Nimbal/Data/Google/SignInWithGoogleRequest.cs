/*
 * Bridges the account picker's callbacks to a task that can be awaited. Execute opens the picker
 * with a proxy that brings the answer back to this object, and that answer completes the task
 * which Execute has returned.
 */
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Google;

/// <summary>One attempt to get an account token from the player; its first outcome counts.</summary>
public sealed class SignInWithGoogleRequest : IGoogleSignInListener
{
    private readonly TaskCompletionSource<string> _result = new();
    private readonly GoogleSignInListenerProxy _googleSignInListenerProxy;
    private readonly string _webClientId;

    public SignInWithGoogleRequest(string webClientId)
    {
        _webClientId = webClientId;
        _googleSignInListenerProxy = new GoogleSignInListenerProxy(this);
    }

    public Task<string> Execute()
    {
        try
        {
            CloudPlatform.GoogleSignIn.Open(_webClientId, _googleSignInListenerProxy);
        }
        catch (Exception error)
        {
            // A picker that fails to open fails the task too, so callers meet this failure at the
            // await as well.
            _result.TrySetException(error);
        }

        return _result.Task;
    }

    public void OnSignInFail(string reason) => _result.TrySetException(new Exception(reason));

    public void OnSignInResult(string token) => _result.TrySetResult(token);

    /// <summary>
    /// Brings no account token, so it can only fail the task.
    /// </summary>
    public void OnSignInResult(string username, string password) =>
        _result.TrySetException(new NotSupportedException("Sign in with account credentials is not supported"));
}
