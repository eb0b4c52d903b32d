/*
 * Lets the sender's details be set on a request without knowing its form's type.
 */
namespace Kestrova.Core.Http.Firebase;

/// <summary>The envelope in which a callable function takes its form.</summary>
public abstract class FirebaseRequestBody
{
    /// <summary>
    /// Builds a new form at each read, so details set on one body never show in another.
    /// </summary>
    public static FirebaseRequestBody Empty => Create(new FirebaseRequestForm());

    public static FirebaseRequestBody Create<T>(T form) where T : FirebaseRequestForm => new FirebaseRequestBodyImpl<T>(form);

    public abstract void SetPlayerId(string? playerId);

    public abstract void SetUserId(string? userId);

    public abstract void SetLanguage(string? language);

    public abstract void SetGameToken(string? gameToken);
}
