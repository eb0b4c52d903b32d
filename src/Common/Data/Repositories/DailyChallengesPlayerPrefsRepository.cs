/*
 * Remembers in the preferences whether the daily challenges info has been shown, reading and
 * writing the stored flag directly with no cached copy.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class DailyChallengesPlayerPrefsRepository : IDailyChallengesPlayerPrefsRepository
{
    public bool DailyChallengesInfoShowed
    {
        get => Preferences.GetBool(PrefsKeys.DailyChallengesInfoShowed);
        set => Preferences.SetBool(PrefsKeys.DailyChallengesInfoShowed, value);
    }

    public static class PrefsKeys
    {
        /// <summary>
        /// Changing this text would orphan the flag already stored on players' devices.
        /// </summary>
        public const string DailyChallengesInfoShowed = "ks-c-d-r-daily-challenges-info-showed";
    }
}
