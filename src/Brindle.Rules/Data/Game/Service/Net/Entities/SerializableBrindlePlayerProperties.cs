/*
 * Keeps a player's details in the dictionary itself, so the object can be handed on as plain keys
 * and values. The typed properties hold nothing of their own: their setters write an entry, and
 * their getters go through Read, which puts a default in place of an entry that is missing or of
 * another type.
 */
using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>What a player tells the room about himself.</summary>
public sealed class SerializableBrindlePlayerProperties : Dictionary<string, object>
{
    /// <summary>
    /// The keys are the names under which the entries are found in a copied dictionary, so changing
    /// one makes values stored under the old name read as missing.
    /// </summary>
    private const string FirebasePlayerIdKey = "firebase-player-id";
    private const string FirebaseUserIdKey = "firebase-user-id";
    private const string AvatarKey = "avatar";
    private const string CountryKey = "country";
    private const string RegistrationDateKey = "registrationDate";
    private const string BrindleStyleKey = "brindle-style";
    private const string ApplicationStyleKey = "application-style";

    public SerializableBrindlePlayerProperties()
    {
    }

    public SerializableBrindlePlayerProperties(
        string firebasePlayerId,
        string firebaseUserId,
        string avatar,
        string country,
        string brindleStyle,
        string applicationStyle,
        long registrationDate)
    {
        // Each assignment runs a setter, so all seven keys exist afterwards, whereas the
        // parameterless constructor leaves the dictionary empty.
        FirebasePlayerId = firebasePlayerId;
        FirebaseUserId = firebaseUserId;
        Avatar = avatar;
        Country = country;
        BrindleStyle = brindleStyle;
        ApplicationStyle = applicationStyle;
        RegistrationDate = registrationDate;
    }

    /// <summary>A copy, which is empty where there is nothing to copy.</summary>
    public SerializableBrindlePlayerProperties(IReadOnlyDictionary<string, object>? properties) : base(properties.Copy())
    {
    }

    public string FirebasePlayerId
    {
        get => Read(FirebasePlayerIdKey, "");
        set => this[FirebasePlayerIdKey] = value;
    }

    public string FirebaseUserId
    {
        get => Read(FirebaseUserIdKey, "");
        set => this[FirebaseUserIdKey] = value;
    }

    public string Avatar
    {
        get => Read(AvatarKey, "");
        set => this[AvatarKey] = value;
    }

    public string Country
    {
        get => Read(CountryKey, "");
        set => this[CountryKey] = value;
    }

    public long RegistrationDate
    {
        // The default is 0L so that T is long. A boxed int doesn't match long, so an entry stored
        // as int 5 reads as 0.
        get => Read(RegistrationDateKey, 0L);
        set => this[RegistrationDateKey] = value;
    }

    public string BrindleStyle
    {
        get => Read(BrindleStyleKey, "");
        set => this[BrindleStyleKey] = value;
    }

    public string ApplicationStyle
    {
        get => Read(ApplicationStyleKey, "");
        set => this[ApplicationStyleKey] = value;
    }

    /// <summary>
    /// Never throws for a bad entry: an absent key, a null and a value of another type all give the
    /// default.
    /// </summary>
    private T Read<T>(string key, T missing) => TryGetValue(key, out var value) && value is T known ? known : missing;
}
