namespace Kestrova.Core.Http.Firebase;

/// <summary>Who the player is to the server, and the token that proves it. No record, for its text form would show the token.</summary>
public sealed class FirebaseClientCredentials(string? gameToken, string? userId, string? playerId)
{
    public static FirebaseClientCredentials None => new(null, null, null);

    public string? PlayerId { get; set; } = playerId;

    public string? UserId { get; set; } = userId;

    public string? GameToken { get; set; } = gameToken;

    public bool IsValid => !string.IsNullOrEmpty(PlayerId) && !string.IsNullOrEmpty(UserId) && !string.IsNullOrEmpty(GameToken);
}
