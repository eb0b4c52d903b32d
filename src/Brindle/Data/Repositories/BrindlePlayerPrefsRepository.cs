/*
 * Stores small facts about the player and the app on the device through Preferences. The
 * properties hold nothing themselves, so separate instances, such as those LocalPlayer creates for
 * each read, see the same values. Each getter supplies the value for a key that was never written,
 * and callers rely on some of these.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc cref="IBrindlePlayerPrefsRepository"/>
public sealed class BrindlePlayerPrefsRepository : PlayerPrefsRepository, IBrindlePlayerPrefsRepository
{
    /// <summary>
    /// Empty means that no name has been chosen yet: LocalPlayer then draws one and writes it here,
    /// after which it stays.
    /// </summary>
    public string UserName
    {
        get => Preferences.GetString(PrefsKeys.UserName, "")!;
        set => Preferences.SetString(PrefsKeys.UserName, value);
    }

    /// <summary>
    /// When empty, LocalPlayer fills it with the country code of the device's culture.
    /// </summary>
    public string UserCountry
    {
        get => Preferences.GetString(PrefsKeys.UserCountry, "")!;
        set => Preferences.SetString(PrefsKeys.UserCountry, value);
    }

    /// <summary>
    /// LocalPlayer stores the picture without its folder: "Avatars/cat" is kept as "cat". Whoever
    /// writes here should keep to that form.
    /// </summary>
    public string UserAvatar
    {
        get => Preferences.GetString(PrefsKeys.UserAvatar, "")!;
        set => Preferences.SetString(PrefsKeys.UserAvatar, value);
    }

    public int RoundsPlayed
    {
        get => Preferences.GetInt(PrefsKeys.RoundsPlayed);
        set => Preferences.SetInt(PrefsKeys.RoundsPlayed, value);
    }

    public bool HasSentMessages
    {
        get => Preferences.GetBool(PrefsKeys.HasSentMessages);
        set => Preferences.SetBool(PrefsKeys.HasSentMessages, value);
    }

    public bool IsUserSeenStartChattingHint
    {
        get => Preferences.GetBool(PrefsKeys.SeenStartChattingHint);
        set => Preferences.SetBool(PrefsKeys.SeenStartChattingHint, value);
    }

    public bool IsUserRatedApp
    {
        get => Preferences.GetBool(PrefsKeys.IsUserRatedApp);
        set => Preferences.SetBool(PrefsKeys.IsUserRatedApp, value);
    }

    /// <summary>
    /// Starts at -1, which no real count of wins can be, so "never reviewed" stays distinct from a
    /// review at 0 wins.
    /// </summary>
    public int GamesWonOnLastAppReview
    {
        get => Preferences.GetInt(PrefsKeys.GamesWonOnLastAppReview, -1);
        set => Preferences.SetInt(PrefsKeys.GamesWonOnLastAppReview, value);
    }

    public string MultipliedRoom
    {
        get => Preferences.GetString(PrefsKeys.MultipliedRoom, "")!;
        set => Preferences.SetString(PrefsKeys.MultipliedRoom, value);
    }

    /// <summary>
    /// Starts at 1, which leaves a score unchanged when multiplied. It is saved apart from
    /// MultipliedRoom, so writing one does not reset the other.
    /// </summary>
    public float RoomMultiplier
    {
        get => Preferences.GetFloat(PrefsKeys.RoomMultiplier, 1);
        set => Preferences.SetFloat(PrefsKeys.RoomMultiplier, value);
    }

    /// <summary>
    /// Hides the class of the same name in the base repository; the base's keys need the prefix
    /// PlayerPrefsRepository.PrefsKeys.
    /// </summary>
    public static new class PrefsKeys
    {
        /// <summary>
        /// Values on players' devices are found by these exact texts. Changing one makes the stored
        /// value unreachable and brings back the default; the two keys with "c" in place of the
        /// first "d" must stay so too.
        /// </summary>
        public const string UserName = "ks-d-d-r-user-name";
        public const string UserCountry = "ks-d-d-r-user-country";
        public const string UserAvatar = "ks-d-d-r-user-avatar";
        public const string RoundsPlayed = "ks-d-d-r-rounds-played";
        public const string IsUserRatedApp = "ks-d-d-r-user-rated-app";
        public const string GamesWonOnLastAppReview = "ks-d-d-r-games-won-on-last-app-review";
        public const string HasSentMessages = "ks-c-d-r-has-sent-messages";
        public const string MultipliedRoom = "ks-d-d-r-multiplied-room";
        public const string RoomMultiplier = "ks-d-d-r-room-multiplier";
        public const string SeenStartChattingHint = "ks-c-d-r-seen-chatting-hint";
    }
}
