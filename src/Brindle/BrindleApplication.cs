using Kestrova.Common.Data.Ads;
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Audio;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Notifications;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.DI;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Audio;

namespace Kestrova.Common;

/// <summary>Puts the tile game together: the services of the run, and the factories that the shared screens ask.</summary>
public class BrindleApplication : ICommonApplication
{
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
        BrindleLocalNotificationsService.Create();
        BrindleSettingsOptions.Create(config.DefaultApplicationStyle, config.DefaultBrindleStyle);
        FirebaseService.Create(config.DefaultTimeout);
        FacebookService.Create();
        BrindleRuntimeConfig.Create(FirebaseService.Instance!);
        AppsflyerService.Create();
        AppmetricaService.Create([PlayerPrefsRepository.PrefsKeys.AppFirstOpenTime]);
        AppodealAdsService.Create();
        StoreReview.Install();
        CreateFactories();
    }

    public virtual void OnDestroy()
    {
        FirebaseService.Destroy();
        AppmetricaService.Destroy();
        BrindleSettingsOptions.Destroy();
        AppodealAdsService.Destroy();
    }

    public virtual void OnResume()
    {
    }

    private void CreateFactories()
    {
        _presentationMappersFactory = new();
        _repositoriesFactory = new(AudioSystem.Instance.FindAudioStream<IBrindleAudioStream>(), new CommonDataMappersFactory());
        _functionsFactory = new(_repositoriesFactory);
        _actionsFactory = new(_functionsFactory, _repositoriesFactory);
        _interactorsFactory = new(_repositoriesFactory, _functionsFactory);
    }
}
