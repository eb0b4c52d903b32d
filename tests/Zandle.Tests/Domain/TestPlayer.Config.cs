/*
 * Answers the configuration calls that a game in play has no need of by throwing
 * NotSupportedException. A game that begins to ask for one of these values fails at that call,
 * instead of running on an invented value that no test has chosen. The settings a game does read,
 * such as GetBombHintRadius, return values elsewhere in the class.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>Configuration that a game in play never asks for.</summary>
public sealed partial class TestPlayer
{
    /// <summary>
    /// Not async, so the exception comes out of the call itself and not out of a returned task. A
    /// caller that never awaits still fails.
    /// </summary>
    public Task Initialize(TimeSpan cacheTime) => throw new NotSupportedException();

    public string GetCohortName() => throw new NotSupportedException();

    public string GetConfigVersion() => throw new NotSupportedException();

    public int GetDefaultFullscreenAdInterval() => throw new NotSupportedException();

    /// <summary>
    /// An empty list would look like a valid answer and hide the call.
    /// </summary>
    public List<AdPlacementSettings> GetAdPlacementsSettings() => throw new NotSupportedException();

    public bool GetDefaultMusicSetting() => throw new NotSupportedException();

    public bool GetDefaultSoundsSetting() => throw new NotSupportedException();

    public bool GetDefaultVibrationSetting() => throw new NotSupportedException();

    public bool GetDefaultEcoModeSetting() => throw new NotSupportedException();

    public string GetTermsOfUseUrl() => throw new NotSupportedException();

    public string GetPrivacyPolicyUrl() => throw new NotSupportedException();

    public string GetContactUsEmail() => throw new NotSupportedException();

    public string GetCoreAppVersion() => throw new NotSupportedException();

    public string GetApplicationInfo() => throw new NotSupportedException();

    public string GetSystemInfo() => throw new NotSupportedException();

    public string GetClientUserId() => throw new NotSupportedException();

    public string GetMediationAppId() => throw new NotSupportedException();

    public string GetAppMetricsApiKey() => throw new NotSupportedException();

    public string GetAttributionDevKey() => throw new NotSupportedException();

    public string GetAppStoreAppId() => throw new NotSupportedException();

    /// <summary>
    /// A plain false would quietly choose one branch in the caller; when a test needs this switch,
    /// give it a settable property like IsAdaptive.
    /// </summary>
    public bool IsAddNumbersHintInterstitialEnabled() => throw new NotSupportedException();

    public string GetGoogleWebClientId() => throw new NotSupportedException();

    public int GetUndoInterstitialAdInterval() => throw new NotSupportedException();

    public List<HolidayEventSettings> GetHolidayEventsSettings() => throw new NotSupportedException();
}
