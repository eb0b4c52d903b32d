/*
 * Brings the app's services up at launch and ends with the stored tutorial flag.
 * OnPerformAppRealInitialization applies the configuration of the last start, sets session,
 * account, configuration, ads and notifications going side by side, and then awaits them one after
 * another while the progress steps are marked. Authorize waits for the records on the device
 * before it signs the player in and moves old lightbulbs over. InitializeConfig fetches again when
 * the test group has changed, and ApplyConfig runs at the start and after each fetch, so what it
 * calls must bear being repeated. OnAppInitialized reports how it went.
 */
using Kestrova.Common.Domain.Actions;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Functions;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Starts the puzzle. Its result tells whether the player has completed the tutorial.</summary>
/// <remarks>
/// Everything outside is asked at once, and none of it holds the player up for long: what answers later is still taken in.
/// </remarks>
public sealed class ZandleAppInitializationModel(
    IZandlePlayerPrefsRepository playerPrefsRepository,
    IZandleSettingsRepository settingsRepository,
    IZandleWalletsRepository walletsRepository,
    IZandleConfigRepository configRepository,
    IHolidayEventsRepository holidayEventsRepository,
    IFirebaseRepository firebaseRepository,
    IAppsflyerRepository appsflyerRepository,
    IAdsRepository adsRepository,
    ILocalizationRepository localizationRepository,
    INotificationsRepository notificationsRepository,
    IInitializeApplicationAnalyticsFunction initializeAnalyticsFunction,
    IInitializeAppsflyerFunction initializeAppsflyerFunction,
    IInitializeConfigFunction initializeConfigFunction,
    IInitializeHolidayEventContentHolderFunction initializeHolidayContentFunction,
    IPostUserPassportDataFunction postUserPassportDataFunction,
    IPostAttributionDataFunction postAttributionDataFunction,
    INimbalAuthorizationFunction<ZandleUser> authorizationFunction,
    IStartApplicationSessionAction startApplicationSessionAction,
    AnalyticsFunction analyticsFunction,
    IAdRevenueTrackingModel adRevenueTrackingModel,
    INimbalApplication nimbalApplication) : ChronoAppInitializationModel<bool>
{
    private const string AppStartPlacement = "interstitial_app_start";
    private const double SecondsBetweenLooks = 0.3;
    /// <summary>
    /// The presence of this key is what marks lightbulbs as still to be moved. With another string,
    /// devices that have not moved theirs yet would be passed over.
    /// </summary>
    private const string OldLightbulbsPrefsKey = "ks-zd-d-r-lightbulb-hints";

    /// <summary>How old the cloud's values may be, unless somebody tests them.</summary>
    private static readonly TimeSpan s_remoteConfigCacheExpiration = TimeSpan.FromHours(4);

    /// <summary>How long the player waits for whatever does not answer.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(3);

    private readonly HashSet<InitializationStep> _initializationSteps = [.. Enum.GetValues<InitializationStep>()];
    private readonly HashSet<InitializationStep> _completedSteps = [];

    /// <summary>
    /// Read from the settings at each use, so the settings must be initialized first.
    /// OptionState.None counts as off here, while StartSession treats it apart.
    /// </summary>
    private bool IsSandbox => settingsRepository.SandboxMode().Get().Value == OptionState.Enabled;

    protected override async Task OnPerformAppRealInitialization(TimeSpan requestsTimeout)
    {
        Attempt("settings", settingsRepository.Initialize);
        Attempt("language", localizationRepository.Initialize);
        await ApplyConfig(); // that of the last start, until the cloud has answered
        OnCompleteStep(InitializationStep.InitializationStarted);

        // These are on the device, and waited for however long they take: what is played without them would belong to nobody.
        var records = nimbalApplication.Initialize(ConfigurationAssets.Paths);
        // All five are started before the first is awaited, so their waits overlap: with three
        // seconds of patience each, silent services cost about three seconds, not fifteen.
        var session = Attempt("session", StartSession, s_patience);
        var account = Attempt("account", () => Authorize(records), s_patience);
        var configuration = Attempt("configuration", () => InitializeConfig(IsSandbox), s_patience);
        var ads = Attempt("ads", StartAds, s_patience);
        var notifications = Attempt("notifications", StartNotifications, s_patience);

        // The order of the awaits sets only the order of steps and reports. Something that was
        // ready early is reported when its turn comes.
        await session;
        Attempt("attribution data", postAttributionDataFunction.Execute, requestsTimeout).Forget();
        OnCompleteStep(InitializationStep.UserDataInitialization);
        if (await ads)
            Report("app_ads_initialized");
        if (await notifications)
            Report("app_notification_initialized");
        OnCompleteStep(InitializationStep.CoreInitialization);
        if (await configuration)
            Report("app_config_initialized");
        OnCompleteStep(InitializationStep.ConfigInitialization);

        if (await account)
            Report("app_auth_initialized");
        // Not wrapped in an Attempt, unlike the others: if the records fail to open, the exception
        // leaves the method here and InitializationCompleted is not reached.
        await records;
        await Attempt("ad of the start", WaitForAppStartAd, requestsTimeout);
        Attempt("ad revenue", SendAdRevenue);
        OnCompleteStep(InitializationStep.InitializationCompleted);
    }

    /// <summary>
    /// Both outcomes lead to the same answer. The flag chooses the event that is reported, and the
    /// tutorial state is read from the preferences either way.
    /// </summary>
    protected override bool OnAppInitialized(bool successful)
    {
        Report(successful ? "app_initialization_successful" : "app_initialization_forced");
        Report("app_initialization_completed");
        return playerPrefsRepository.TutorialCompleted;
    }

    /// <summary>
    /// A set holds the finished steps, so repeating one does not move the progress. The added one
    /// keeps the bar off zero: with five steps in the enum, the first gives 2/6 and the last 6/6.
    /// </summary>
    private void OnCompleteStep(InitializationStep step)
    {
        Log.PublicInfo($"OnCompleteStep {step}");
        _completedSteps.Add(step);
        SetRealTimeInitializationProgress((_completedSteps.Count + 1f) / (_initializationSteps.Count + 1f));
    }

    private void Report(string eventName) => Attempt("events", () => analyticsFunction.LogRegularEvent(eventName));

    /// <remarks>Events wait for the services, but what is reported about the player would be lost.</remarks>
    private async Task StartSession()
    {
        Attempt("attribution", initializeAppsflyerFunction.Execute);
        await Attempt("analytics", initializeAnalyticsFunction.Execute, s_patience);
        // The property is set only when the mode has some state other than None. Enabled then
        // sends true, and anything else false.
        if (settingsRepository.SandboxMode().Get().Value != OptionState.None)
            Attempt("testing mode", () => firebaseRepository.SetSandboxUserProperty(IsSandbox));
        startApplicationSessionAction.Execute();
    }

    private async Task Authorize(Task records)
    {
        await records;
        // Subscribed before the authorization runs, so that a player who leaves during it is
        // noticed too.
        nimbalApplication.GetAuthorizationService().PlayerLeaving += ForgetBestScore;
        var user = await authorizationFunction.Execute();
        Log.PublicInfo($"auth:{user.Id}");
        await SynchronizePlayerWallets();
    }

    /// <summary>It is the player's who leaves. Stored at once: a game that ends now must not begin with it for another.</summary>
    private void ForgetBestScore(object? sender, EventArgs args)
    {
        playerPrefsRepository.BestScore = 0;
        Preferences.Save();
    }

    /// <summary>Moves the lightbulbs that older versions kept on the device into the player's wallet, once.</summary>
    private async Task SynchronizePlayerWallets()
    {
        if (!Preferences.HasKey(OldLightbulbsPrefsKey))
            return;
        // The difference is what goes to the wallet: 12 on the device and a balance of 5 pass 7,
        // while 5 and 12 pass -7. The key goes only after success, so a failed request or edit
        // leaves it for the next authorization.
        var lightbulbs = Preferences.GetInt(OldLightbulbsPrefsKey);
        var wallets = await walletsRepository.GetWallets(LoadingMode.Remote);
        var wallet = wallets.First(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs);
        if (walletsRepository.EditBalance(wallet.CurrencyId, lightbulbs - wallet.Balance) == OperationResult.Success)
            Preferences.Delete(OldLightbulbsPrefsKey);
    }

    private async Task InitializeConfig(bool sandbox)
    {
        // The group has to be read before the fetch, as the fetch may replace it. If it differs
        // afterwards, the change is logged and the configuration is fetched once more with no
        // cache allowed, so that the values are asked for anew under the new group. There is no
        // third round.
        var cohort = configRepository.GetCohortName();
        await FetchConfig(sandbox ? TimeSpan.Zero : s_remoteConfigCacheExpiration);
        if (configRepository.GetCohortName() is var newCohort && newCohort == cohort)
            return;

        Log.PublicInfo($"AB-test group detected: {cohort}=>{newCohort}!");
        analyticsFunction.LogOneTimeEvent($"cohort_{newCohort}");
        await FetchConfig(TimeSpan.Zero);
    }

    private async Task FetchConfig(TimeSpan cacheExpiration)
    {
        // The result is judged last. Even after a failure the configuration at hand is applied
        // first, and only then does the exception tell the surrounding Attempt that the fetch did
        // not succeed.
        var result = await initializeConfigFunction.Execute(cacheExpiration);
        postUserPassportDataFunction.Execute();
        await ApplyConfig();
        if (result != OperationResult.Success)
            throw new InvalidOperationException("The configuration could not be taken in.");
    }

    /// <summary>Lets what is running already, the open screen too, follow the configuration.</summary>
    private Task ApplyConfig()
    {
        Attempt("ad rules", ApplyAdSettings);
        return Attempt("holiday content", InitializeHolidayContent, s_patience);
    }

    private async Task StartAds()
    {
        // This runs beside the configuration fetch, so the mediation id may still be that of the
        // last start. The attribution id is handed over only once the ads have been initialized.
        await adsRepository.Initialize(configRepository.GetMediationAppId(), AdType.Banner, AdType.Interstitial, AdType.Rewarded);
        adsRepository.PassAppsflyerAttributionId(appsflyerRepository.GetAppsflyerId());
    }

    private void ApplyAdSettings()
    {
        adsRepository.SetFullscreenAdInterval(configRepository.GetDefaultFullscreenAdInterval());
        adsRepository.SetPlacementsSettings(configRepository.GetAdPlacementsSettings());
    }

    private async Task StartNotifications()
    {
        await notificationsRepository.Initialize();
        notificationsRepository.ScheduleLocalNotifications(fastMode: IsSandbox);
    }

    private Task InitializeHolidayContent()
    {
        // The repository gets the settings before the content function runs, so that the content
        // is prepared for the events just configured.
        holidayEventsRepository.Initialize(configRepository.GetHolidayEventsSettings());
        return initializeHolidayContentFunction.Execute();
    }

    private async Task WaitForAppStartAd()
    {
        // A closed placement costs no time. An open one is looked at every 0.3 seconds for up to 3
        // seconds, about ten times, and the start goes on whether or not an ad has come.
        if (!adsRepository.IsPlacementOpen(AppStartPlacement))
            return;
        var end = Clock.RealTime + s_patience.TotalSeconds;
        while (Clock.RealTime < end && !adsRepository.IsAdAvailable(AdType.Interstitial, AppStartPlacement))
            await Clock.Delay(SecondsBetweenLooks);
    }

    private void SendAdRevenue()
    {
        adRevenueTrackingModel.Initialize();
        adRevenueTrackingModel.SendReceivedAdRevenue();
    }
}
