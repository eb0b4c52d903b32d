/*
 * Repeats the sign-in until the authorization service reports that the player is signed in. Await
 * admits one wait at a time per instance, and WaitAndSignIn calls TrySignIn, which turns a failure
 * into null so that the loop goes on. If the player gets signed in by other means, the loop ends
 * without calling onSignedIn.
 */
using Kestrova.Core.Logs;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Data.Shared;

/// <summary>Signs the player in as soon as the cloud can be reached, where that has failed before.</summary>
/// <remarks>Without a network it only waits; a cloud that refuses is asked ever more seldom.</remarks>
internal sealed class LateSignIn
{
    private static readonly TimeSpan s_firstPause = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan s_longestPause = TimeSpan.FromMinutes(5);

    private bool _isWaiting;

    public async Task Await(IAuthorizationService authorization, Action<User> onSignedIn)
    {
        // The callback of a call that arrives during a wait is dropped.
        if (_isWaiting)
            return;

        _isWaiting = true;
        try
        {
            await WaitAndSignIn(authorization, onSignedIn);
        }
        finally
        {
            // Cleared even when onSignedIn throws, so that a later call can wait again.
            _isWaiting = false;
        }
    }

    private static async Task WaitAndSignIn(IAuthorizationService authorization, Action<User> onSignedIn)
    {
        // The delays double up to the limit: 1, 2, 4 and so on to 256 seconds, then 300, because
        // 512 would exceed five minutes.
        for (var pause = s_firstPause; !authorization.IsSignedIn; pause = pause * 2 < s_longestPause ? pause * 2 : s_longestPause)
        {
            // While unreachable no delay is spent: the pause falls back to one second, the attempt
            // follows once the cloud is there, and the next delay is two seconds.
            if (CloudPlatform.Service.IsReachable)
                await Task.Delay(pause);
            else
                pause = s_firstPause;
            await CloudPlatform.Service.WhenReachable();
            // Checked again because the player may have signed in during the waits above.
            if (!authorization.IsSignedIn && await TrySignIn(authorization) is { } user)
                onSignedIn(user);
        }
    }

    private static async Task<User?> TrySignIn(IAuthorizationService authorization)
    {
        try
        {
            var user = await authorization.Authorize();
            return authorization.IsSignedIn ? user : null;
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return null;
        }
    }
}
