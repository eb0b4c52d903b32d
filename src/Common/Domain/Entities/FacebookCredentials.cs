namespace Kestrova.Common.Domain.Entities;

/// <summary>How a login at the social network ended. No record, for its text form would show the tokens.</summary>
public sealed class FacebookCredentials(bool isLoggedIn, string? authToken, string? accessToken)
{
    public bool IsLoggedIn { get; } = isLoggedIn;

    public string? AuthToken { get; } = authToken;

    public string? AccessToken { get; } = accessToken;
}
