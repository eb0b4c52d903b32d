namespace Kestrova.Nimbal.Data.Google;

/// <summary>Asks the player for a Google account.</summary>
public interface IGoogleGateway
{
    /// <summary>The account token that the cloud sign-in accepts. It waits for as long as the player takes.</summary>
    Task<string> SignIn(string webClientId);
}
