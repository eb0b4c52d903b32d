namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The device's account in the cloud: anonymous first, with a provider's credential linked to it later.</summary>
public interface ICloudAuthorization
{
    bool IsAuthorized();

    Task<AuthToken> Authorize();

    /// <summary>Asks the cloud whether the account is still there; where it is gone, the device forgets it.</summary>
    Task<bool> HasAccount();

    Task<bool> DeleteAccount();

    Task<AuthToken> SignInWithGoogle(string accountToken, string webClientId);

    Task<AuthToken> ReauthenticateWithGoogle(string accountToken, string webClientId);

    Task<AuthToken> SignInWithFacebook(string accessToken);

    Task<AuthToken> ReauthenticateWithFacebook(string accessToken);

    Task<AuthToken> SignInWithEmail(string email, string password);

    Task<AuthToken> ReauthenticateWithEmail(string email, string password);

    Task<AuthProfile> UpdateUserProfile(string userName, string userAvatar);

    void LogOut();

    AuthToken? GetAuthToken();

    AuthProfile GetAuthProfile();
}
