namespace Kestrova.Platform.Cloud;

/// <summary>The account that this device is signed in to. It is remembered between runs; refusals are <see cref="CloudException"/>s.</summary>
public interface ICloudAccounts
{
    CloudAccount? Current { get; }

    Task SignInAnonymously();

    /// <summary>Enters the account that owns the credential; the provider's word is enough to make a new one.</summary>
    Task SignIn(CloudCredential credential);

    /// <summary>Adds a credential to the current account, unless one of its kind is there or it belongs to somebody else.</summary>
    Task Link(CloudCredential credential);

    /// <summary>Proves once more that the player owns the current account.</summary>
    Task Reauthenticate(CloudCredential credential);

    /// <summary>Renews the right to act for the account; the device is signed out when the account is gone.</summary>
    Task RefreshToken();

    Task UpdateProfile(string displayName, Uri? photo);

    void SignOut();

    Task Delete();
}
