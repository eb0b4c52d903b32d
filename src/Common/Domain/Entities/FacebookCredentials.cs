namespace Kestrova.Common.Domain.Entities;

/// <summary>How a login at the social network ended. No record, for its text form would show the tokens.</summary>
public sealed class FacebookCredentials(bool isLoggedIn, string? authToken, string? accessToken)
{
    public bool IsLoggedIn { get; } = isLoggedIn;

    public string? AuthToken { get; } = authToken;

    public string? AccessToken { get; } = accessToken;

    /// <summary>The network refused, or was not reached. A player who left the login has not failed.</summary>
    public bool HasFailed { get; init; }
}
