using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The player's account at the social network.</summary>
public interface IFacebookModel
{
    Task Initialize();

    bool IsLoggedIn();

    void Logout();

    /// <summary>Waits for as long as the player takes.</summary>
    Task<FacebookCredentials> Login();

    /// <returns>Nothing when nobody is logged in, or the profile cannot be read.</returns>
    Task<FacebookAccount?> GetAccount();
}
