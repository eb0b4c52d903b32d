/*
 * Reads the chips and styles that an older installation left in the preferences, and holds two
 * switches for testing the sign-in. BrindleAuthPassportProvider copies the results into its form.
 */
using System.Globalization;
using System.Security.Cryptography;
using Kestrova.Core;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>What an older installation left on the device, and how to sign in while testing.</summary>
public sealed class ImportDataProvider
{
    public const string PlayFabRandomMode = "dcdl-ldr-playfabl-random-mode";
    public const string PlayFabIgnoreMode = "dcdl-ldr-playfabl-ignore-mode";
    public const string PlayerBalanceLongString = "dcdl-ldr-player-balance-long";
    public const string PlayerBalanceInt = "dcdl-ldr-player-balance";
    public const string AppStyles = "dcdl-ldr-player-app-styles";
    public const string DicesStyle = "dcdl-ldr-player-dices-styles";

    /// <summary>
    /// Text, because it stands in for a stored string and is parsed like one. It is not written
    /// back.
    /// </summary>
    private const string FirstBalance = "1000";

    public bool IsPlayFabRandomModeEnabled
    {
        get => Preferences.GetBool(PlayFabRandomMode);
        set => Preferences.SetBool(PlayFabRandomMode, value);
    }

    public bool IsPlayFabIgnoreModeEnabled
    {
        get => Preferences.GetBool(PlayFabIgnoreMode);
        set => Preferences.SetBool(PlayFabIgnoreMode, value);
    }

    /// <summary>The chips; 0 when what is stored is no number.</summary>
    public long GetPlayerBalance()
    {
        // Moves a balance from the older int key to the text key once. If both exist, the text key
        // wins and the int is left alone. The new value is written before the old one is deleted,
        // so a stop in between loses no chips.
        if (Preferences.HasKey(PlayerBalanceInt) && !Preferences.HasKey(PlayerBalanceLongString))
        {
            PlayerPrefsPlus.SetLong(PlayerBalanceLongString, Preferences.GetInt(PlayerBalanceInt));
            Preferences.Delete(PlayerBalanceInt);
        }

        var text = Preferences.GetString(PlayerBalanceLongString, FirstBalance);
        // Only digits and a leading sign pass: "2500" gives 2500, while "2,500", an empty text or
        // a number too large for a long gives 0.
        return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var balance) ? balance : 0;
    }

    /// <summary>
    /// An empty set, never null, so the caller can spread it directly.
    /// </summary>
    public HashSet<string> GetPlayerApplicationStyles() => PlayerPrefsPlus.GetStringSet(AppStyles) ?? [];

    public HashSet<string> GetPlayerBrindleStyles() => PlayerPrefsPlus.GetStringSet(DicesStyle) ?? [];

    /// <summary>An account that the older service could have known.</summary>
    public string GetRandomPlayFabId() => RandomNumberGenerator.GetHexString(16);
}
