namespace Kestrova.Nimbal.Data.Google;

/// <summary>Opens the native account picker, once for each sign-in.</summary>
public sealed class GoogleGateway : IGoogleGateway
{
    public Task<string> SignIn(string webClientId) => new SignInWithGoogleRequest(webClientId).Execute();
}
