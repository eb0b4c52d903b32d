/*
 * Describes sign-in, reauthentication and account handling with results given as CloudAuthToken
 * and CloudAuthProfile, so callers don't handle the cloud core's AuthToken and AuthProfile. Calls
 * that return a Task have to be awaited for their outcome, while the state queries and LogOut
 * return directly.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Authorization;

/// <summary>The cloud sign-in in the terms of the framework's records.</summary>
public interface ICloudAuthorizationGateway
{
    bool IsInitialized();

    Task Initialize();

    Task<CloudAuthToken> Authorize();

    /// <inheritdoc cref="ICloudAuthorization.HasAccount"/>
    Task<bool> HasAccount();

    Task<bool> DeleteAccount();

    Task<CloudAuthToken> SignInWithGoogle(string accountToken, string webClientId);

    Task<CloudAuthToken> ReauthenticateWithGoogle(string accountToken, string webClientId);

    Task<CloudAuthToken> SignInWithFacebook(string facebookAuthToken);

    Task<CloudAuthToken> ReauthenticateWithFacebook(string facebookAuthToken);

    Task<CloudAuthToken> SignInWithEmail(string email, string password);

    Task<CloudAuthToken> ReauthenticateWithEmail(string email, string password);

    bool IsAuthorized();

    void LogOut();

    /// <summary>
    /// Null when the cloud core holds no token.
    /// </summary>
    CloudAuthToken? GetAuthToken();

    CloudAuthProfile GetAuthProfile();

    Task UpdateAuthProfile(string userName, string userAvatar);
}
