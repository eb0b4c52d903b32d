using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Signs the player in and out. A failure of the back end fails the task.</summary>
public interface INimbalAuthRepository<TUser>
    where TUser : NimbalUser
{
    /// <summary>The player signs out, is deleted or goes on with another account. What is in memory belongs to them and can still be stored.</summary>
    event EventHandler? PlayerLeaving;

    /// <summary>They have left. It does not come where that failed, and the player stays.</summary>
    event EventHandler? PlayerLeft;

    /// <summary>Every player signed in through any instance.</summary>
    ISource<TUser> OnUserChanged();

    Task<NimbalCredentials> GetCredentials();

    /// <summary>Finds out who plays. Where the cloud cannot be reached, the player is signed in as soon as it can.</summary>
    Task<TUser> Authorize();

    /// <summary>Deletes the player and goes on as a new one.</summary>
    Task DeleteAccount(string googleWebClientId);

    /// <summary>Signs out and goes on as a new player.</summary>
    Task<TUser> Logout();

    Task<TUser> SignInWithGoogle(string webClientId);

    Task<TUser> SignInWithFacebook();
}
