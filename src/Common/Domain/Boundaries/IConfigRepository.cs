using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Everything about a game that is set from outside: when it is published, and from the cloud.</summary>
public interface IConfigRepository
{
    /// <summary>Fetches the cloud's values; never fails.</summary>
    Task Initialize(TimeSpan cacheTime);

    string GetCohortName();

    string GetConfigVersion();

    /// <summary>Seconds.</summary>
    int GetDefaultFullscreenAdInterval();

    List<AdPlacementSettings> GetAdPlacementsSettings();

    bool GetDefaultMusicSetting();

    bool GetDefaultSoundsSetting();

    bool GetDefaultVibrationSetting();

    bool GetDefaultEcoModeSetting();

    string GetTermsOfUseUrl();

    string GetPrivacyPolicyUrl();

    string GetContactUsEmail();

    string GetCoreAppVersion();

    string GetApplicationInfo();

    string GetSystemInfo();

    string GetClientUserId();

    string GetMediationAppId();

    string GetAppMetricsApiKey();

    string GetAttributionDevKey();

    string GetAppStoreAppId();
}
