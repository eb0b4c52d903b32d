/*
 * Stands between the framework and the cloud core: calls go out unchanged, and tokens and profiles
 * come back as the framework's records. Start-up goes to ICloudManager and the rest to
 * ICloudAuthorization. The calls that sign in or reauthenticate send their pending token through
 * the private Map, while GetAuthToken and GetAuthProfile map a value that is already there. The
 * class keeps no sign-in state of its own.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Authorization;

/// <summary>Passes every sign-in operation on to the cloud core and translates its records.</summary>
public sealed class CloudAuthorizationGateway(
    ICloudManager cloudManager,
    ICloudAuthorization cloudAuthorization,
    IMapper<AuthToken, CloudAuthToken> tokenMapper,
    IMapper<AuthProfile, CloudAuthProfile> profileMapper) : ICloudAuthorizationGateway
{
    public bool IsInitialized() => cloudManager.IsInitialized();

    public Task Initialize() => cloudManager.Initialize();

    public Task<CloudAuthToken> Authorize() => Map(cloudAuthorization.Authorize());

    public Task<bool> HasAccount() => cloudAuthorization.HasAccount();

    public Task<bool> DeleteAccount() => cloudAuthorization.DeleteAccount();

    public Task<CloudAuthToken> SignInWithGoogle(string accountToken, string webClientId) =>
        Map(cloudAuthorization.SignInWithGoogle(accountToken, webClientId));

    public Task<CloudAuthToken> ReauthenticateWithGoogle(string accountToken, string webClientId) =>
        Map(cloudAuthorization.ReauthenticateWithGoogle(accountToken, webClientId));

    public Task<CloudAuthToken> SignInWithFacebook(string facebookAuthToken) =>
        Map(cloudAuthorization.SignInWithFacebook(facebookAuthToken));

    public Task<CloudAuthToken> ReauthenticateWithFacebook(string facebookAuthToken) =>
        Map(cloudAuthorization.ReauthenticateWithFacebook(facebookAuthToken));

    public Task<CloudAuthToken> SignInWithEmail(string email, string password) =>
        Map(cloudAuthorization.SignInWithEmail(email, password));

    public Task<CloudAuthToken> ReauthenticateWithEmail(string email, string password) =>
        Map(cloudAuthorization.ReauthenticateWithEmail(email, password));

    public bool IsAuthorized() => cloudAuthorization.IsAuthorized();

    public void LogOut() => cloudAuthorization.LogOut();

    /// <summary>
    /// The pattern calls the mapper only when the cloud core has a token; otherwise the caller gets
    /// null, not an empty token.
    /// </summary>
    public CloudAuthToken? GetAuthToken() =>
        cloudAuthorization.GetAuthToken() is { } token ? tokenMapper.Map(token) : null;

    public CloudAuthProfile GetAuthProfile() => profileMapper.Map(cloudAuthorization.GetAuthProfile());

    public Task UpdateAuthProfile(string userName, string userAvatar) =>
        cloudAuthorization.UpdateUserProfile(userName, userAvatar);

    /// <summary>
    /// Awaits before mapping, so a failed or cancelled cloud call surfaces through the returned
    /// task and the token mapper never runs for it.
    /// </summary>
    private async Task<CloudAuthToken> Map(Task<AuthToken> token) => tokenMapper.Map(await token);
}
