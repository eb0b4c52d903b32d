using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>Who is signed in. Remembered, so that the cache is readable without a server.</summary>
public static class ClientData
{
    public const string UserIdKey = "ks-d-d-c-sd-user-id";
    public const string PlayerIdKey = "ks-d-d-c-sd-player-id";
    public const string PlayFabIdKey = "ks-d-d-c-sd-playfab-id";

    /// <summary>The account.</summary>
    public static string UserId
    {
        get => Preferences.GetString(UserIdKey, "")!;
        set => Preferences.SetString(UserIdKey, value);
    }

    /// <summary>The account's player in this game.</summary>
    public static string PlayerId
    {
        get => Preferences.GetString(PlayerIdKey, "")!;
        set => Preferences.SetString(PlayerIdKey, value);
    }

    /// <summary>The account at the sign-in service of older versions.</summary>
    public static string PlayFabId
    {
        get => Preferences.GetString(PlayFabIdKey, "")!;
        set => Preferences.SetString(PlayFabIdKey, value);
    }

    public static bool HasPlayerId => PlayerId.Length > 0;
}
