namespace Kestrova.Platform.Cloud;

/// <summary>An account with the identities that may enter it.</summary>
public sealed record CloudAccount(
    string Id,
    string? DisplayName,
    string? Email,
    Uri? Photo,
    IReadOnlyList<CloudIdentity> Identities)
{
    /// <summary>Empty also where a stored account lacks them.</summary>
    public IReadOnlyList<CloudIdentity> Identities { get; init; } = Identities ?? [];

    /// <summary>The provider of the account itself, apart from its identities.</summary>
    public string ProviderId => CloudProviders.Cloud;

    public bool IsAnonymous => Identities.Count == 0;
}

/// <summary>What one sign-in provider tells about the player.</summary>
public sealed record CloudIdentity(string ProviderId, string? DisplayName, string? Email, Uri? Photo);
