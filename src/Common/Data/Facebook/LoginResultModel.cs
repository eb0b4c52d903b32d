namespace Kestrova.Common.Data.Facebook;

/// <summary>How a login ended. No record, for its text form would show the tokens.</summary>
public sealed class LoginResultModel(string userId, bool isLoggedIn, string? authToken, string? accessToken)
{
    public string UserId { get; } = userId;

    public bool IsLoggedIn { get; } = isLoggedIn;

    public string? AuthToken { get; } = authToken;

    public string? AccessToken { get; } = accessToken;

    /// <summary>The network refused, or was not reached. A player who left the login has not failed.</summary>
    public bool HasFailed { get; init; }
}
