/*
 * Keeps four texts in Preferences, which the properties read and write at each access without a
 * copy in memory. A missing entry reads as "", or as "en" for the language.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Http.Firebase;

/// <summary>What the default client keeps for the next start.</summary>
public static class FirebaseClientParams
{
    /// <summary>
    /// The keys name the saved entries; with a changed key, values saved earlier are no longer
    /// found.
    /// </summary>
    private const string GameTokenKey = "ks-c-a-d-h-f-fcp-gameToken";
    private const string UserIdKey = "ks-c-a-d-h-f-fcp-userId";
    private const string PlayerIdKey = "ks-c-a-d-h-f-fcp-playerId";
    private const string LanguageKey = "ks-c-a-d-h-f-fcp-language";

    public static string GameToken
    {
        get => Preferences.GetString(GameTokenKey, "")!;
        set => Preferences.SetString(GameTokenKey, value);
    }

    public static string UserId
    {
        get => Preferences.GetString(UserIdKey, "")!;
        set => Preferences.SetString(UserIdKey, value);
    }

    public static string PlayerId
    {
        get => Preferences.GetString(PlayerIdKey, "")!;
        set => Preferences.SetString(PlayerIdKey, value);
    }

    public static string Language
    {
        get => Preferences.GetString(LanguageKey, "en")!;
        set => Preferences.SetString(LanguageKey, value);
    }

    /// <summary>
    /// Deletes the entries instead of writing empty texts, so that the language falls back to "en"
    /// and not to "".
    /// </summary>
    public static void Clean()
    {
        foreach (var key in new[] { GameTokenKey, LanguageKey, PlayerIdKey, UserIdKey })
            Preferences.Delete(key);
    }
}
