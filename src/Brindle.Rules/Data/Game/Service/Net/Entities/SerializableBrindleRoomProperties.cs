/*
 * Keeps a room's details as dictionary entries with typed properties on top, which store nothing
 * themselves. Setters write under the public keys, and getters read through Read, so a copy of
 * incomplete properties still gives usable defaults.
 */
using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>What a room tells about itself.</summary>
public sealed class SerializableBrindleRoomProperties : Dictionary<string, object>
{
    public const string RoomVersionKey = "RoomVersion";
    /// <summary>
    /// The key's text is GameId, as the property is called, and not GameType.
    /// </summary>
    public const string GameTypeKey = "GameId";
    public const string RoomTypeKey = "RoomType";
    public const string MaxScoreKey = "MaxScore";
    public const string InviteLinkKey = "InviteLink";

    /// <summary>
    /// The tuple assignment runs the five setters, which fill the dictionary.
    /// </summary>
    public SerializableBrindleRoomProperties(string roomVersion, string gameId, string roomType, int maxScore, string inviteLink) =>
        (RoomVersion, GameId, RoomType, MaxScore, InviteLink) = (roomVersion, gameId, roomType, maxScore, inviteLink);

    /// <summary>A copy, which is empty where there is nothing to copy.</summary>
    public SerializableBrindleRoomProperties(IReadOnlyDictionary<string, object>? properties) : base(properties.Copy())
    {
    }

    public string RoomVersion
    {
        get => Read(RoomVersionKey, "");
        set => this[RoomVersionKey] = value;
    }

    public string GameId
    {
        get => Read(GameTypeKey, "");
        set => this[GameTypeKey] = value;
    }

    public string RoomType
    {
        get => Read(RoomTypeKey, "");
        set => this[RoomTypeKey] = value;
    }

    public int MaxScore
    {
        // Only a boxed int counts: a score of 100 that arrives as long reads as 0.
        get => Read(MaxScoreKey, 0);
        set => this[MaxScoreKey] = value;
    }

    public string InviteLink
    {
        get => Read(InviteLinkKey, "");
        set => this[InviteLinkKey] = value;
    }

    /// <summary>
    /// The type test also covers null, so a null link reads as an empty text.
    /// </summary>
    private T Read<T>(string key, T missing) => TryGetValue(key, out var value) && value is T known ? known : missing;
}
