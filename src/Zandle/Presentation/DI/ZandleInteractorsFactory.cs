/*
 * Composes the game's models from repositories, functions, one data mapper and one action, all
 * taken from the factories given to the constructor. Nothing is cached here, so each call builds a
 * new model, and any state shared between models has to live in what the factories return.
 * Arguments are evaluated in the order written, and building a model is separate from running it.
 * The base class receives the repositories and functions factories too, and supplies the common
 * models.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.DI;
using Kestrova.Nimbal;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandleInteractorsFactory"/>
public sealed class ZandleInteractorsFactory(
    IZandleRepositoriesFactory repositoriesFactory,
    IZandleDataMappersFactory dataMappersFactory,
    IZandleFunctionsFactory functionsFactory,
    ICommonActionsFactory actionsFactory)
    : CommonInteractorsFactory(repositoriesFactory, functionsFactory), IZandleInteractorsFactory
{
    /// <summary>
    /// Overrides the base class's method, so code that asks through the common factory also gets
    /// the game's settings model.
    /// </summary>
    public override IZandleSettingsModel CreateSettingsModel() => new ZandleSettingsModel(
        repositoriesFactory.CreateNimbalAuthRepository(),
        repositoriesFactory.CreateNimbalUsersRepository(),
        repositoriesFactory.CreateSettingsRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository());

    /// <summary>
    /// Named for the back end, but the returned type is the game's own leaderboard interface.
    /// </summary>
    public IZandleLeaderboardModel CreateNimbalLeaderboardModel() =>
        new ZandleLeaderboardModel(repositoriesFactory.CreateLeaderboardRepository());

    public ITutorialModel CreateTutorialModel() =>
        new TutorialModel(repositoriesFactory.CreateTutorialRepository(), repositoriesFactory.CreatePlayerPrefsRepository());

    /// <summary>
    /// Purchases and daily challenges come from creation methods inherited from the common
    /// repositories interface, and the subscription function from the common functions interface.
    /// </summary>
    public IHomeModel CreateHomeModel() => new HomeModel(
        repositoriesFactory.CreatePurchasesRepository(),
        repositoriesFactory.CreateZandleGameRepository(),
        repositoriesFactory.CreateTournamentsRepository(),
        repositoriesFactory.CreateNimbalAuthRepository(),
        repositoriesFactory.CreateNimbalUsersRepository(),
        repositoriesFactory.CreateDailyChallengesRepository(),
        functionsFactory.CreateGetUserSubscriptionStatusFunction());

    public IZandleMainMenuModel CreateMainMenuModel() =>
        new ZandleMainMenuModel(repositoriesFactory.CreatePlayerPrefsRepository(), repositoriesFactory.CreateConfigRepository());

    /// <summary>
    /// The subscription function stands between the wallets and the journey repository, so keep the
    /// constructor's order when adding a dependency. The journey repository requested here is the
    /// one the journey model also uses, as the repositories contract keeps it; that lets both see
    /// the same journey.
    /// </summary>
    public IGameModel CreateGameModel() => new GameModel(
        repositoriesFactory.CreateNimbalUsersRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateZandleGameRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateTournamentsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreatePurchasesRepository(),
        repositoriesFactory.CreateWalletsRepository(),
        functionsFactory.CreateGetUserSubscriptionStatusFunction(),
        repositoriesFactory.CreateJourneyRepository(),
        repositoriesFactory.CreateNimbalAuthRepository());

    /// <summary>
    /// The interface is general while the class is the game's own, with player prefs as its only
    /// dependency.
    /// </summary>
    public IRateAppModel CreateRateAppModel() => new ZandleRateAppModel(repositoriesFactory.CreatePlayerPrefsRepository());

    /// <summary>
    /// Built without dependencies, so it reaches no repository through this factory.
    /// </summary>
    public IReviveGameModel CreateReviveGameModel() => new ReviveGameModel();

    public IZandleTournamentsModel CreateTournamentsModel() => new ZandleTournamentsModel(
        repositoriesFactory.CreateZandleGameRepository(),
        repositoriesFactory.CreateTournamentsRepository(),
        repositoriesFactory.CreateIllustrationsRepository());

    public IZandleInventoryModel CreateInventoryModel() => new ZandleInventoryModel(repositoriesFactory.CreateInventoryRepository());

    /// <summary>
    /// The function that works out targets comes from CreateJourneyGamePropertiesFunction, whose
    /// name differs from the type it returns.
    /// </summary>
    public IJourneyModel CreateJourneyModel() => new JourneyModel(
        repositoriesFactory.CreateJourneyRepository(),
        functionsFactory.CreateJourneyGamePropertiesFunction(),
        repositoriesFactory.CreateIllustrationsRepository(),
        repositoriesFactory.CreateZandleGameRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateNimbalAuthRepository(),
        repositoriesFactory.CreateLocalizationRepository());

    /// <summary>
    /// Pairs the month's stored challenges with the function that gives their target scores.
    /// </summary>
    public IDailyChallengesMonthModel<DailyChallengeGameProperties> CreateDailyChallengesMonthModel() => new ZandleDailyChallengesMonthModel(
        functionsFactory.CreateGetDailyChallengeTargetScoreFunction(), repositoriesFactory.CreateDailyChallengesRepository());

    public IZandleInternalTestingModel CreateInternalTestingModel() =>
        new ZandleInternalTestingModel(repositoriesFactory.CreatePlayerPrefsRepository());

    /// <summary>
    /// Takes the same two kinds of dependency, purchases and subscription status, that the home,
    /// game and daily bonus models take among others, so a change to either reaches all four.
    /// </summary>
    public IZandleShopModel CreateShopModel() =>
        new ZandleShopModel(repositoriesFactory.CreatePurchasesRepository(), functionsFactory.CreateGetUserSubscriptionStatusFunction());

    /// <summary>
    /// Needs the auth repository besides the wallets, unlike the inventory model, which takes its
    /// own repository alone.
    /// </summary>
    public IZandleWalletsModel CreateWalletsModel() => new ZandleWalletsModel(
        repositoriesFactory.CreateWalletsRepository(), repositoriesFactory.CreateNimbalAuthRepository());

    public IAppTrackingFlowModel CreateAppTrackingFlowModel() => new AppTrackingFlowModel(repositoriesFactory.CreatePlayerPrefsRepository());

    public IHolidayEventsModel CreateHolidayEventsModel() => new HolidayEventsModel(repositoriesFactory.CreateHolidayEventsRepository());

    public IZandleUsersModel CreateUsersModel() =>
        new ZandleUsersModel(repositoriesFactory.CreateNimbalAuthRepository(), repositoriesFactory.CreateNimbalUsersRepository());

    /// <summary>
    /// The one model here that takes a data mapper, and the reason this class needs the data
    /// mappers factory. The currency mapper is the same class that the wallet mapper is built with.
    /// </summary>
    public IDailyBonusModel CreateDailyBonusModel() => new DailyBonusModel(
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateWalletsRepository(),
        repositoriesFactory.CreateSessionDataRepository(),
        repositoriesFactory.CreateDailyBonusRepository(),
        repositoriesFactory.CreatePurchasesRepository(),
        dataMappersFactory.CreateZandleCurrencyIdMapper(),
        functionsFactory.CreateGetUserSubscriptionStatusFunction());

    /// <summary>
    /// The widest composition here, with 21 arguments: ten repositories, eight functions, one
    /// action, the inherited ad revenue model and the Nimbal application. The first ten are
    /// repositories; after them come the functions, with the session action placed before the last
    /// one. The holiday events repository is requested twice in one call, once directly and once
    /// inside the content holder function. The Nimbal application comes from a static accessor, not
    /// from a factory, so replacing the factories doesn't replace it. The bool result type has to
    /// match the interface.
    /// </summary>
    public IApplicationInitializationModel<bool> CreateAppInitializationModel() => new ZandleAppInitializationModel(
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSettingsRepository(),
        repositoriesFactory.CreateWalletsRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateHolidayEventsRepository(),
        repositoriesFactory.CreateFirebaseRepository(),
        repositoriesFactory.CreateAppsflyerRepository(),
        repositoriesFactory.CreateAdsRepository(),
        repositoriesFactory.CreateLocalizationRepository(),
        repositoriesFactory.CreateNotificationsRepository(),
        functionsFactory.CreateInitializeAppAnalyticsFunction(),
        functionsFactory.CreateInitializeAppsflyerFunction(),
        functionsFactory.CreateInitializeConfigFunction(),
        functionsFactory.CreateInitializeHolidayEventContentHolderFunction(),
        functionsFactory.CreatePostUserPassportDataFunction(),
        functionsFactory.CreatePostAttributionDataFunction(),
        functionsFactory.CreateNimbalAuthorizationFunction(),
        actionsFactory.CreateStartApplicationSessionAction(),
        functionsFactory.CreateAnalyticsFunction(),
        GetAdRevenueTrackingModel(),
        NimbalApplication.GetInstance());
}
