/*
 * Opens the social network's login and turns its callback into a task that yields the access
 * token. Each sign-in needs a new object, because the completion source takes one outcome.
 */
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Threading;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Facebook;

/// <summary>One login at the social network; its first outcome counts.</summary>
public sealed class SignInWithFacebookRequest
{
    private readonly TaskCompletionSource<string> _result = new();

    public Task<string> Execute()
    {
        try
        {
            CloudPlatform.SocialNetwork.LogInWithReadPermissions(["email", "public_profile"], result => OnResult(result).Forget());
        }
        catch (Exception error)
        {
            // A failure to open the login also reaches the caller through the task.
            _result.TrySetException(error);
        }

        return _result.Task;
    }

    private async Task OnResult(SocialLoginResult result)
    {
        await MainThreadDispatcher.SwitchToMainThread();
        if (!string.IsNullOrEmpty(result.Error))
            NBLog.LogPublicWarning($"Sign in with Facebook error: {result.Error}");
        // The token decides: an error beside a token is only logged, and without a token the task
        // fails.
        if (result.AccessToken is { } token)
            _result.TrySetResult(token);
        else
            _result.TrySetException(new Exception(result.Error));
    }
}
