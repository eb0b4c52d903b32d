using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Facebook;

/// <summary>The social network as a sign-in provider.</summary>
public interface IFacebookGateway
{
    Task<bool> IsLoggedIn();

    Task<FacebookProfile> GetFacebookProfile();

    /// <summary>The access token that the cloud sign-in accepts. It waits for as long as the player takes.</summary>
    Task<string> SignIn();
}
