/*
 * Decides which concrete class stands behind each shared repository interface. Configuration,
 * settings options and the audio stream come from providers that are asked at the moment a
 * repository is made, and the daily challenges repository also gets mappers and the Nimbal
 * application. The virtual methods are the places where a game can put in its own repository; the
 * others are fixed for derived classes. The factory stores no repository, so whatever two callers
 * are to share must live outside the instances.
 */
using Kestrova.Common.Data.Localizations;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Nimbal;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonRepositoriesFactory(
    ICommonConfigsProvider configsProvider,
    ICommonSettingsOptionsProvider settingsOptionsProvider,
    ICommonAudioStreamProvider audioStreamProvider,
    ICommonDataMappersFactory dataMappersFactory) : ICommonRepositoriesFactory
{
    public virtual IPlayerPrefsRepository CreatePlayerPrefsRepository() => new PlayerPrefsRepository();

    /// <summary>
    /// The repository is new but the options need not be: CommonSettingsOptionsProvider returns the
    /// same object each time, so repositories made this way are built on the same switches.
    /// </summary>
    public virtual ISettingsRepository CreateSettingsRepository() => new SettingsRepository(settingsOptionsProvider.ProvideSettingsOptions());

    /// <summary>
    /// Needs both halves of the configuration, and asks the provider for them again on each call.
    /// </summary>
    public virtual IConfigRepository CreateConfigRepository() =>
        new ConfigRepository(configsProvider.ProvideAppConfig(), configsProvider.ProvideAppRuntimeConfig());

    public IAppmetricaRepository CreateAppmetricaRepository() => new AppmetricaRepositrory();

    public IAppsflyerRepository CreateAppsflyerRepository() => new AppsflyerRepository();

    public IFirebaseRepository CreateFirebaseRepository() => new FirebaseRepository();

    public IFacebookRepository CreateFacebookRepository() => new FacebookRepository();

    /// <summary>
    /// Virtual, and used for every analytics bundle and for the attribution function, so one
    /// override reaches them all.
    /// </summary>
    public virtual ICommonAnalyticsEventsRepository CreateAnalyticsEventsRepository() => new CommonAnalyticsEventsRepository();

    public IUserRetentionRepository CreateUserRetentionRepository() => new UserRetentionRepository();

    public ISessionDataRepository CreateSessionDataRepository() => new SessionDataRepository();

    public IDailyDataRepository CreateDailyDataRepository() => new DailyDataRespository();

    /// <summary>
    /// GetInstance runs when the repository is made, not when it is first used, so the repository
    /// is tied to what that call returns at this point.
    /// </summary>
    public IDailyChallengesRepository CreateDailyChallengesRepository() => new NimbalDailyChallengesRepository(
        dataMappersFactory.CreateNimbalDailyChallengesMonthlySummaryMapper(),
        dataMappersFactory.CreateNimbalDailyChallengeResultMapper(),
        NimbalApplication.GetInstance());

    public IDailyChallengesPlayerPrefsRepository CreateDailyChallengesPlayerPrefsRepository() => new DailyChallengesPlayerPrefsRepository();

    /// <summary>
    /// The ads model, the user passport function and the attribution function each get their own
    /// instance from here.
    /// </summary>
    public IAdsRepository CreateAdsRepository() => new AppodealAdsRepository();

    public IPurchasesRepository CreatePurchasesRepository() => new PurchasesRepository();

    public INotificationsRepository CreateNotificationsRepository() => new NotificationsRepository();

    public ILocalizationRepository CreateLocalizationRepository() => new LocalizationRepository();

    /// <summary>
    /// The stream is null when the game is silent, and it is passed on as it is; an override has to
    /// expect that too.
    /// </summary>
    public virtual ICommonAudioRepository CreateAudioRepository() => new CommonAudioRepository(audioStreamProvider.ProvideAudioStream());

    public virtual IIllustrationsRepository CreateIllustrationsRepository() => new IllustrationsRepository();
}
