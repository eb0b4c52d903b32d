namespace Kestrova.Nimbal.Data.Google;

/// <summary>Hears, on the main thread, how the account picker ended.</summary>
public interface IGoogleSignInListener
{
    void OnSignInFail(string reason);

    void OnSignInResult(string token);

    void OnSignInResult(string username, string password);
}
