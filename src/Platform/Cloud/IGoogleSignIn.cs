namespace Kestrova.Platform.Cloud;

/// <summary>The native account picker.</summary>
public interface IGoogleSignIn
{
    /// <summary>Opens the picker; exactly one answer follows, on any thread.</summary>
    void Open(string webClientId, IGoogleSignInAnswer answer);
}

/// <summary>Where the account picker reports to.</summary>
public interface IGoogleSignInAnswer
{
    void OnSignInResult(string token);

    void OnSignInResult(string username, string password);

    void OnSignInFail(string reason);
}
