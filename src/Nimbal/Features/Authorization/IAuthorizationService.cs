using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Authorization;

/// <summary>Signs the player in, first on the device and then in the cloud.</summary>
public interface IAuthorizationService
{
    /// <summary>The player signs out, is deleted or goes on with another account. What is in memory belongs to them and can still be stored.</summary>
    event EventHandler? PlayerLeaving;

    /// <summary>They have left. It does not come where that failed, and the player stays.</summary>
    event EventHandler? PlayerLeft;

    /// <summary>Whether the player of this device is signed in to the cloud, which may have been out of reach.</summary>
    bool IsSignedIn { get; }

    Task<User> Authorize();

    /// <summary>Gives a device without a player one of its own, who needs no cloud. Where somebody plays already, nothing happens.</summary>
    Task<User> AuthorizeLocally();

    Task DeleteAccount(string googleWebClientId);

    CloudAuthProfile? GetAuthProfile();

    CloudAuthToken? GetAuthToken();

    Task<User> SignInWithGoogle(string webClientId);

    Task<User> SignInWithFacebook();

    Task<User> SignInWithEditor();

    /// <returns>The id of the user that this device plays as, or an empty text.</returns>
    string GetClientUserId();

    void LogOut();
}
