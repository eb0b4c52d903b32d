/*
 * Connects the domain layer to Facebook sign-in, profile and event logging. Login results and
 * profiles are turned into domain entities here, so callers do not see the service's models.
 * Initialize, LogEvent and LogPurchase need a created FacebookService and throw without one; the
 * other calls go through static members and skip that check.
 */
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class FacebookRepository : IFacebookRepository
{
    private static FacebookService Service => FacebookService.Instance ?? throw new InvalidOperationException("FacebookService not created!");

    public Task<bool> Initialize() => Service.Initialize();

    public bool IsLoggedIn() => CloudPlatform.SocialNetwork.IsLoggedIn;

    public void Logout()
    {
        try
        {
            CloudPlatform.SocialNetwork.LogOut();
        }
        catch (Exception exception)
        {
            // A failed logout is logged and swallowed, so the caller can carry on.
            Log.Warning(exception);
        }
    }

    public async Task<FacebookCredentials> Login() => ToCredentials(await FacebookService.Login());

    public async Task<FacebookCredentials> GetFacebookAppLoginStatus() => ToCredentials(await FacebookService.GetFacebookAppLoginStatus());

    public async Task<FacebookAccount?> GetAccount()
    {
        var profile = await FacebookService.GetMyFacebookProfile();
        // A profile flagged IsNone becomes null, so callers test for null rather than for an empty
        // account.
        return profile.IsNone ? null : new(profile.Id, profile.Name, profile.Avatar);
    }

    public string GetSdkVersion() => FacebookService.Version;

    public void LogEvent(string eventName, Dictionary<string, object>? args) => Service.LogEvent(eventName, args);

    public void LogConversionEvent(string eventName, Dictionary<string, object>? args) => ConversionsApi.SendEvent(eventName, args);

    public void LogPurchase(float amount, string currency, Dictionary<string, object>? args) => Service.LogPurchase(amount, currency, args);

    /// <summary>
    /// HasFailed is carried along so that a failed attempt can be told from one that merely ended
    /// without a login.
    /// </summary>
    private static FacebookCredentials ToCredentials(LoginResultModel result) =>
        new(result.IsLoggedIn, result.AuthToken, result.AccessToken) { HasFailed = result.HasFailed };
}
