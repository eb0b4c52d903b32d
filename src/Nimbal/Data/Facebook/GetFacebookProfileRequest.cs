/*
 * Fetches the player's profile from the graph and turns the client's callback into a task. Execute
 * sends the request, OnResult parses the reply on the main thread, and both report through one
 * completion source that can be completed once, so each read needs a new object.
 */
using System.Text.Json;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Threading;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Data.Facebook;

/// <summary>One read of the logged-in player's profile.</summary>
public sealed class GetFacebookProfileRequest
{
    private const string ProfilePath = "/me?fields=id,name,picture.width(256).height(256)";

    private readonly TaskCompletionSource<FacebookProfileApiModel> _result = new();

    public async Task<FacebookProfileApiModel> Execute()
    {
        try
        {
            // The exception lands in the catch below and reaches the caller through the awaited
            // task, like a failed reply.
            if (!CloudPlatform.SocialNetwork.IsLoggedIn)
                throw new NotSupportedException("Get Facebook profile error: not logged in Facebook!");
            CloudPlatform.SocialNetwork.Get(ProfilePath, result => OnResult(result).Forget());
        }
        catch (Exception error)
        {
            await MainThreadDispatcher.SwitchToMainThread();
            _result.TrySetException(error);
        }

        return await _result.Task;
    }

    private async Task OnResult(SocialGraphResult result)
    {
        await MainThreadDispatcher.SwitchToMainThread();
        try
        {
            // The JSON text null deserializes to null, which is turned into an error here, so the
            // caller does not get a null profile.
            _result.TrySetResult(JsonSerializer.Deserialize(result.RawResult, FacebookJson.Default.FacebookProfileApiModel)
                ?? throw new JsonException("The profile is empty"));
        }
        catch (Exception error)
        {
            NBLog.LogPublicWarning($"Get Facebook profile error: {error}");
            _result.TrySetException(error);
        }
    }
}
