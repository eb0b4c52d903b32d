/*
 * Starts the services of a run and builds the factories that the shared screens ask for. OnCreate
 * drives it in a fixed order: settings first, because the style is read from them, then the cloud,
 * Firebase, the outside services and the ads, and the factories last. The getters hand out fields
 * that stay null until that last step, so OnCreate has to finish before they are used. OnDestroy
 * takes down some of the services, and OnResume tells Facebook that the game is visible again.
 */
using Kestrova.Common.Data.Ads;
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Audio;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Notifications;
using Kestrova.Common.Data.Photon;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.DI;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Audio;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Web;

namespace Kestrova.Common;

/// <summary>Puts the tile game together: the services of the run, and the factories that the shared screens ask.</summary>
public class BrindleApplication : ICommonApplication
{
    private static readonly HouseAdBrand s_brand =
        new("Brindle", Color.Hex("#1E855C"), new(Color.Hex("#449C70"), Color.Hex("#2E8059")), (6, 6), (5, 5), (3, 3))
        {
            // The number is put at the end of the path, so 3 gives Brindle/Images/Pips3.
            PictureOf = static number => $"Brindle/Images/Pips{number}",
            BannerColors = new(Palette.Card, Palette.Ink, Palette.MutedInk),
        };

    /// <summary>
    /// This field and the four below are null until CreateFactories runs; null! only quiets the
    /// compiler, so a getter called too early returns null without an error.
    /// </summary>
    private CommonPresentationMappersFactory _presentationMappersFactory = null!;
    private BrindleRepositoriesFactory _repositoriesFactory = null!;
    private CommonFunctionsFactory _functionsFactory = null!;
    private CommonActionsFactory _actionsFactory = null!;
    private CommonInteractorsFactory _interactorsFactory = null!;

    public ICommonPresentationMappersFactory GetPresentationMappersFactory() => _presentationMappersFactory;

    public ICommonRepositoriesFactory GetRepositoriesFactory() => _repositoriesFactory;

    public ICommonFunctionsFactory GetFunctionsFactory() => _functionsFactory;

    public ICommonActionsFactory GetActionsFactory() => _actionsFactory;

    public ICommonInteractorsFactory GetInteractorsFactory() => _interactorsFactory;

    public virtual void OnCreate()
    {
        var config = BrindleConfig.Instance;
        ApplicationConfig.Runtime = config;
        BrindlePhotonServer.Create();
        BrindleLocalNotificationsService.Create();
        // Has to come before ShowStyle, which reads the application style from
        // BrindleSettingsOptions.Instance and would fail on null.
        BrindleSettingsOptions.Create(config.DefaultApplicationStyle, config.DefaultBrindleStyle);
        ShowStyle();
        CreateCloud(config);
        FirebaseService.Create(config.DefaultTimeout);
        // DefaultTimeout counts milliseconds, so a value of 5000 would let web requests wait five
        // seconds.
        WebRequest.Timeout = TimeSpan.FromMilliseconds(config.DefaultTimeout);
        FacebookService.Create();
        IdentityDialog.Install();
        // Takes the Firebase instance, so FirebaseService.Create has to run earlier.
        BrindleRuntimeConfig.Create(FirebaseService.Instance!);
        AppsflyerService.Create();
        AppmetricaService.Create([PlayerPrefsRepository.PrefsKeys.AppFirstOpenTime]);
        CreateAds();
        StoreReview.Install();
        SeatTakenNotice.Follow(new GameRepository().OnSeatTaken());
        CreateFactories();
    }

    public virtual void OnDestroy()
    {
        FirebaseService.Destroy();
        AppmetricaService.Destroy();
        BrindleSettingsOptions.Destroy();
        AppodealAdsService.Destroy();
    }

    /// <summary>
    /// Does nothing where there is no Facebook instance, such as before OnCreate has made one.
    /// </summary>
    public virtual void OnResume() => FacebookService.Instance?.OnApplicationVisibilityChanged(isShown: true);

    /// <summary>Before the first picture, lest the window changes its colours while the game starts.</summary>
    private static void ShowStyle() =>
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, BrindleSettingsOptions.Instance!.ApplicationStyle.Get().Value, notify: false);

    private static void CreateCloud(BrindleConfig config)
    {
        // Set ahead of the cloud services, so that the hook is in place before they can send a
        // request.
        WebRequest.FindServer = LocalServer.Connect;
        CommonDatabase.Create(config.DatabaseName, config.DatabaseVersion);
        // The provider made here is handed to BrindleCloudServices on the next line, so the two
        // calls cannot change places.
        DefaultHostProvider.Create(config.FirebaseProductionHost);
        BrindleCloudServices.Create(DefaultHostProvider.Instance, new BrindleAuthPassportProvider());
    }

    private static void CreateAds()
    {
        // Brand and texts are set only where the device's ad platform is HouseAds; another
        // platform goes straight to the ads service. HouseAdTexts is passed as a method and not
        // called here, so the texts are looked up when the ads ask for them.
        if (AdPlatform.Device is HouseAds houseAds)
            (houseAds.Brand, houseAds.Texts) = (s_brand, HouseAdTexts);
        AppodealAdsService.Create();
    }

    private static HouseAdText[] HouseAdTexts() =>
    [
        HouseAd(StringId.AllFivesGameName, StringId.AllFivesGameDescription),
        HouseAd(StringId.AdviceDoublesTitle, StringId.AdviceDoublesText),
        HouseAd(StringId.AdviceHeavyTitle, StringId.AdviceHeavyText),
        HouseAd(StringId.AdviceWatchTitle, StringId.AdviceWatchText),
    ];

    private static HouseAdText HouseAd(StringId title, StringId text) => new(StringId.AdLabel.ToText(), title.ToText(), text.ToText());

    /// <summary>
    /// Each factory takes those made before it: functions need the repositories, and actions and
    /// interactors need both. Another order would pass null on to a constructor.
    /// </summary>
    private void CreateFactories()
    {
        _presentationMappersFactory = new();
        _repositoriesFactory = new(AudioSystem.Instance.FindAudioStream<IBrindleAudioStream>(), new CommonDataMappersFactory());
        _functionsFactory = new(_repositoriesFactory);
        _actionsFactory = new(_functionsFactory, _repositoriesFactory);
        _interactorsFactory = new(_repositoriesFactory, _functionsFactory);
    }
}
