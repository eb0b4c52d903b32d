namespace Kestrova.Core.Http.Firebase;

/// <summary>Signs the player in.</summary>
public interface IFirebaseAuthProvider
{
    /// <summary>
    /// The client's credentials when they are valid, unless they are to be replaced, else new ones. The requests that this
    /// waits for must not ask for credentials themselves.
    /// </summary>
    Task<FirebaseClientCredentials> Authorize(IFirebaseClient client, bool invalidateCredentials);
}
