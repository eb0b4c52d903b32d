namespace Kestrova.Common.Domain.Entities;

/// <summary>The account that is signed in at the back end.</summary>
public sealed class NimbalCredentials(string userId, bool isAnonymous)
{
    public string UserId { get; } = userId;

    public bool IsAnonymous { get; } = isAnonymous;
}
