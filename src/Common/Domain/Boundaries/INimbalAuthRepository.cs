using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Signs the player in and out. A failure of the back end fails the task.</summary>
public interface INimbalAuthRepository<TUser>
    where TUser : NimbalUser
{
    /// <summary>Every player signed in through any instance.</summary>
    ISource<TUser> OnUserChanged();

    Task<NimbalCredentials> GetCredentials();

    Task<TUser> Authorize();

    Task DeleteAccount(string googleWebClientId);

    /// <summary>Signs out and goes on as a new player.</summary>
    Task<TUser> Logout();

    Task<TUser> SignInWithGoogle(string webClientId);

    Task<TUser> SignInWithFacebook();
}
