namespace Kestrova.Core.Http.Firebase;

/// <summary>Calls the server's functions in the player's name.</summary>
public interface IFirebaseClient : IHttpClient
{
    FirebaseClientCredentials Credentials { get; }

    IFirebaseAuthProvider? AuthProvider { get; }

    void SetAuthProvider(IFirebaseAuthProvider authProvider);

    void SetCredentials(string? gameToken, string? userId, string? playerId);

    void SetLanguage(string languageCode);

    /// <summary>Forgets the player, so that the next request signs in again.</summary>
    void Clear();
}
