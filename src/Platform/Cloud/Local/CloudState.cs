using System.Text.Json.Serialization;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>Everything the local cloud keeps, for all devices that share it.</summary>
internal sealed class CloudState
{
    public Dictionary<string, StoredAccount> Accounts { get; } = [];

    /// <summary>The people whom the local sign-in providers know, by id.</summary>
    public Dictionary<string, StoredPerson> People { get; } = [];

    /// <summary>Sign-in tokens that the providers have issued, by hash.</summary>
    public Dictionary<string, StoredToken> Tokens { get; } = [];

    /// <summary>Documents by collection path and id.</summary>
    public Dictionary<string, Dictionary<string, CloudFields>> Documents { get; } = [];

    /// <summary>The latest batches, so that one whose answer was lost is not applied twice.</summary>
    public List<Guid> AppliedBatches { get; } = [];
}

/// <summary>An account; a deleted one leaves its id behind, so that nobody else takes over its documents.</summary>
internal sealed class StoredAccount
{
    public bool IsDeleted { get; set; }

    public string? DisplayName { get; set; }

    public Uri? Photo { get; set; }

    public List<StoredIdentity> Identities { get; } = [];

    /// <summary>Hashes of the secrets that signed-in devices hold.</summary>
    public List<string> Sessions { get; } = [];
}

/// <summary>An identity that may enter an account: a person of a provider, or an e-mail address with its password.</summary>
internal sealed record StoredIdentity(string ProviderId, string Subject, string? DisplayName, string? Email, Uri? Photo, string? PasswordHash);

/// <summary>Somebody with an account at a local sign-in provider.</summary>
/// <param name="Devices">Hashes of the secrets by which devices remember this person.</param>
internal sealed record StoredPerson(string ProviderId, string Name, string Email, string PasswordHash, List<string>? Devices = null)
{
    public List<string> Devices { get; init; } = Devices ?? [];
}

/// <summary>What a sign-in token stands for.</summary>
internal sealed record StoredToken(string ProviderId, string PersonId, string Audience, DateTime Expires);

/// <summary>What one device remembers about the cloud.</summary>
internal sealed class DeviceState
{
    public StoredSession? Session { get; set; }

    /// <summary>Writes that the server has not answered yet, oldest first.</summary>
    public List<PendingBatch> Pending { get; } = [];

    public List<RememberedPerson> People { get; } = [];

    /// <summary>The person who is logged in at the social network.</summary>
    public string? SocialPersonId { get; set; }
}

/// <summary>The right of a device to act for an account.</summary>
internal sealed record StoredSession(string Secret, CloudAccount Account);

/// <summary>Writes that belong together and to the account that made them.</summary>
internal sealed record PendingBatch(Guid Id, string AccountId, List<StoredWrite> Writes);

/// <summary>One write of a batch, with its values in stored form.</summary>
internal sealed record StoredWrite(string Collection, string Id, CloudFields Fields, bool Merge, CloudCondition? Condition = null);

/// <summary>A person who signed in on this device before.</summary>
internal sealed record RememberedPerson(string Id, string ProviderId, string Name, string Email, string Secret);

/// <remarks>Lists are filled, not replaced: one that an older file lacks is empty.</remarks>
[JsonSourceGenerationOptions(PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate)]
[JsonSerializable(typeof(CloudState))]
[JsonSerializable(typeof(DeviceState))]
internal sealed partial class CloudJson : JsonSerializerContext;
