using Kestrova.Common.Domain.Boundaries;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class DailyChallengesPlayerPrefsRepository : IDailyChallengesPlayerPrefsRepository
{
    public bool DailyChallengesInfoShowed
    {
        get => Preferences.GetInt(PrefsKeys.DailyChallengesInfoShowed) == 1;
        set => Preferences.SetInt(PrefsKeys.DailyChallengesInfoShowed, value ? 1 : 0);
    }

    public static class PrefsKeys
    {
        public const string DailyChallengesInfoShowed = "ks-c-d-r-daily-challenges-info-showed";
    }
}
