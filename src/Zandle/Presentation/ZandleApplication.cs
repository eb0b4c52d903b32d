/*
 * Creates the game's services once at the start, wires the factories to one another and hands them
 * out through getters. OnCreate has to run to its end before the getters, the holiday handler or
 * OnDestroy are of use, as the factory fields are null until then. The same factory objects serve
 * both the game's own interfaces and the common ones. While the game runs, a change of the active
 * holiday event is mapped to a season, and the ground is redrawn only if that season differs from
 * the last one.
 */
using Kestrova.Common.Data.Ads;
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.DI;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Widgets.Notifications;
using Kestrova.Core.Audio;
using Kestrova.Core.Eco;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Zandle.Data.Audio;
using Kestrova.Zandle.Data.Config;
using Kestrova.Zandle.Data.Notifications;
using Kestrova.Zandle.Data.Settings;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Presentation.DI;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation;

/// <summary>Puts the game together: the services of the run, and the factories that everything else comes from.</summary>
public sealed class ZandleApplication : IZandleApplication
{
    /// <summary>
    /// Used only when the ad device is HouseAds.
    /// </summary>
    private static readonly HouseAdBrand s_brand =
        new("Zandle", Color.Hex("#4255D6"), new(Color.Hex("#6175EE"), Color.Hex("#3B4CC4")), (3, 7), (5, 5), (4, 6));

    /// <summary>
    /// The factory fields are null until CreateFactories fills them; null! only quiets the
    /// compiler, so a getter called too early returns null without a warning.
    /// </summary>
    private ZandlePresentationMappersFactory _presentationMappersFactory = null!;
    private ZandleDataMappersFactory _dataMappersFactory = null!;
    private ZandleRepositoriesFactory _repositoriesFactory = null!;
    private ZandleFunctionsFactory _functionsFactory = null!;
    private CommonActionsFactory _actionsFactory = null!;
    private ZandleAnalyticsFactory _analyticsFactory = null!;
    private ZandleInteractorsFactory _interactorsFactory = null!;
    /// <summary>
    /// The season shown last. It starts at its type's default, so a first event that maps to that
    /// value draws nothing.
    /// </summary>
    private HolidayEventIdViewModel _season;

    public IZandleInteractorsFactory GetInteractorsFactory() => _interactorsFactory;

    public IZandlePresentationMappersFactory GetPresentationMappersFactory() => _presentationMappersFactory;

    public IZandleFunctionsFactory GetFunctionsFactory() => _functionsFactory;

    public IZandleRepositoriesFactory GetRepositoriesFactory() => _repositoriesFactory;

    public IZandleDataMappersFactory GetDataMappersFactory() => _dataMappersFactory;

    public IZandleAnalyticsFactory GetAnalyticsFactory() => _analyticsFactory;

    public ICommonActionsFactory GetActionsFactory() => _actionsFactory;

    /// <summary>
    /// An interface method must be implemented with its exact return type, so the common interface
    /// needs these explicit versions. They return the same objects as the getters above.
    /// </summary>
    ICommonInteractorsFactory ICommonApplication.GetInteractorsFactory() => _interactorsFactory;

    ICommonPresentationMappersFactory ICommonApplication.GetPresentationMappersFactory() => _presentationMappersFactory;

    ICommonFunctionsFactory ICommonApplication.GetFunctionsFactory() => _functionsFactory;

    ICommonRepositoriesFactory ICommonApplication.GetRepositoriesFactory() => _repositoriesFactory;

    /// <summary>
    /// The order matters: the runtime config takes the Firebase service that CreateAnalytics makes,
    /// and CreateFactories reads the instances of the settings and of the runtime config.
    /// </summary>
    public void OnCreate()
    {
        EcoSystem.Instance.SetEcoEnabled(false);
        ApplicationConfig.Runtime = ZandleConfig.Instance;
        CreateAnalytics();
        ZandleSettingsOptions.Create();
        ZandleRuntimeConfig.Create(FirebaseService.Instance!);
        CreateNotifications();
        StoreReview.Install();
        CreateAds();
        CreateFactories();
        // Comes last because both this line and the handler need the factories.
        _repositoriesFactory.CreateHolidayEventsRepository().ActiveEventChanged += OnActiveHolidayEventChanged;
    }

    public void OnResume()
    {
        // A resume without a Facebook service is let through; the navigator is called either way.
        FacebookService.Instance?.OnApplicationVisibilityChanged(isShown: true);
        ZandleNavigator.Instance.OnApplicationResume();
    }

    /// <summary>
    /// Needs a finished OnCreate, since the interactors factory is used here. The revenue tracking
    /// is disposed while the ad service still exists.
    /// </summary>
    public void OnDestroy()
    {
        FirebaseService.Destroy();
        AppmetricaService.Destroy();
        ZandleSettingsOptions.Destroy();
        _interactorsFactory.GetAdRevenueTrackingModel().Dispose();
        AppodealAdsService.Destroy();
    }

    private void OnActiveHolidayEventChanged(object? sender, EventArgs args)
    {
        // When no event is active, None goes through the mapper like any other id, so the end of
        // an event can change the ground just as its start does.
        var active = _repositoriesFactory.CreateHolidayEventsRepository().FindActiveEvent()?.Id ?? HolidayEventId.None;
        var season = _presentationMappersFactory.CreateHolidayEventIdViewModelMapper().Map(active);
        // The argument stores the season before ShowGround receives it, so another change that
        // maps to the same season draws nothing again.
        if (season != _season)
            HolidayDecorations.ShowGround(_season = season);
    }

    private static void CreateAnalytics()
    {
        var config = ZandleConfig.Instance;
        FirebaseService.Create(config.DefaultTimeout);
        FacebookService.Create();
        ConversionsApi.Address = config.ConversionsAddress;
        ConversionsApi.PixelId = config.ConversionsPixelId;
        ConversionsApi.AccessToken = config.ConversionsAccessToken;
        AppsflyerService.Create();
        AppmetricaService.Create([PlayerPrefsRepository.PrefsKeys.AppFirstOpenTime]);
    }

    private static void CreateNotifications()
    {
        ZandleLocalNotificationsService.Create();
        NotificationDisplay.Install(
            ApplicationScene.Endpoint, AppTrackingFlowScene.Endpoint, LauncherScene.Endpoint, TutorialScene.Endpoint, InterstitialAdScene.Endpoint);
    }

    private static void CreateAds()
    {
        // Other ad devices get neither brand nor texts. This runs before the ad service is
        // created, so that the service finds the device already set up.
        if (AdPlatform.Device is HouseAds houseAds)
            (houseAds.Brand, houseAds.Texts) = (s_brand, HouseAdTexts);
        AppodealAdsService.Create();
        // Instance is there only once Create has run. Placements that set no properties here keep
        // the defaults of their type.
        AppodealAdsService.Instance!.SetPlacementsSettings(
        [
            new("interstitial_lightbulb_use") { IsActive = true, IsFullscreenIntervalEnabled = true },
            new("interstitial_add_numbers_use") { IsActive = true, IsFullscreenIntervalEnabled = true, FullscreenInterval = 240 },
            new("interstitial_ad_break"),
            new("interstitial_wake_up"),
            new("interstitial_app_start") { IsWakeUpTimeEnabled = true },
        ]);
    }

    private static HouseAdText[] HouseAdTexts() =>
    [
        HouseAd(StringId.Notification_Title_Day_2, StringId.Notification_Message_Day_2),
        HouseAd(StringId.Notification_Title_Day_4, StringId.Notification_Message_Day_4),
        HouseAd(StringId.Notification_Title_Day_3, StringId.Notification_Message_Day_3),
    ];

    /// <summary>
    /// ToText runs while the ads are being set up, so they carry the wording of that moment.
    /// </summary>
    private static HouseAdText HouseAd(StringId title, StringId text) => new(StringId.AdLabel.ToText(), title.ToText(), text.ToText());

    private void CreateFactories()
    {
        var configs = new ZandleConfigsProvider(ZandleConfig.Instance, ZandleRuntimeConfig.Instance!);
        var settings = new CommonSettingsOptionsProvider(ZandleSettingsOptions.Instance!);
        var audio = new ZandleAudioStreamProvider(AudioSystem.Instance.FindAudioStream<IZandleAudioStream>());

        // Each factory takes those created before it, so the order is fixed. Moving the functions
        // factory above the repositories, for example, would compile but pass it null.
        _presentationMappersFactory = new();
        _dataMappersFactory = new();
        _repositoriesFactory = new(configs, settings, audio, _dataMappersFactory);
        _functionsFactory = new(_repositoriesFactory, _presentationMappersFactory);
        _actionsFactory = new(_functionsFactory, _repositoriesFactory);
        _analyticsFactory = new(_functionsFactory);
        _interactorsFactory = new(_repositoriesFactory, _dataMappersFactory, _functionsFactory, _actionsFactory);
    }
}
