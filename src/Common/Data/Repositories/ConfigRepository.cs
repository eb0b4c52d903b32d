/*
 * Answers configuration questions from two sources: ApplicationConfig for links, keys and app ids,
 * and RuntimeConfig for cohort, ad and default-setting values. Runtime values are read from Data
 * on each call, so a getter reflects whatever Data holds then. App and device descriptions come
 * from ApplicationDetails.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public class ConfigRepository(ApplicationConfig appConfig, RuntimeConfig runtimeConfig) : IConfigRepository
{
    /// <summary>
    /// Only the runtime half is initialized here; the getters over appConfig do not depend on it.
    /// </summary>
    public Task Initialize(TimeSpan cacheTime) => runtimeConfig.Initialize(cacheTime);

    public string GetCohortName() => runtimeConfig.Data.CohortName;

    public string GetConfigVersion() => runtimeConfig.Data.ConfigVersion;

    public int GetDefaultFullscreenAdInterval() => runtimeConfig.Data.AppDefaultFullscreenAdInterval;

    /// <summary>
    /// Parses the JSON again on each call and keeps no result, so hold on to the list when it is
    /// needed often.
    /// </summary>
    public List<AdPlacementSettings> GetAdPlacementsSettings() => AdPlacementsSettings.Parse(runtimeConfig.Data.AdPlacementsSettingsJson);

    public bool GetDefaultMusicSetting() => runtimeConfig.Data.MusicEnabled;

    public bool GetDefaultSoundsSetting() => runtimeConfig.Data.SoundsEnabled;

    public bool GetDefaultVibrationSetting() => runtimeConfig.Data.VibrationEnabled;

    public bool GetDefaultEcoModeSetting() => runtimeConfig.Data.EcoModeEnabled;

    public string GetTermsOfUseUrl() => appConfig.TermsOfUseURL;

    public string GetPrivacyPolicyUrl() => appConfig.PrivacyPolicyURL;

    public string GetContactUsEmail() => appConfig.ContactUsEmail;

    public string GetCoreAppVersion() => appConfig.CoreAppVersion;

    public string GetApplicationInfo() => ApplicationDetails.ApplicationInfo;

    public string GetSystemInfo() => ApplicationDetails.DeviceInfo;

    /// <summary>
    /// Goes through the virtual hook, so a game's subclass can supply the id by overriding it.
    /// </summary>
    public string GetClientUserId() => OnGetRemoteUserInfo();

    public string GetMediationAppId() => appConfig.AndroidMediationAppId;

    public string GetAppMetricsApiKey() => appConfig.AppMetricsApiKey;

    public string GetAttributionDevKey() => appConfig.AttributionDevKey;

    public string GetAppStoreAppId() => appConfig.AppStoreAppId;

    /// <summary>The player's id at the back end, where a game has one.</summary>
    protected virtual string OnGetRemoteUserInfo() => string.Empty;
}
