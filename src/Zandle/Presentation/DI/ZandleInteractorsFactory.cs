using Kestrova.Common.Presentation.DI;
using Kestrova.Nimbal;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandleInteractorsFactory"/>
public sealed class ZandleInteractorsFactory(
    IZandleRepositoriesFactory repositoriesFactory, IZandleFunctionsFactory functionsFactory, ICommonActionsFactory actionsFactory)
    : CommonInteractorsFactory(repositoriesFactory), IZandleInteractorsFactory
{
    public override IZandleSettingsModel CreateSettingsModel() => new ZandleSettingsModel(
        repositoriesFactory.CreateNimbalAuthRepository(),
        repositoriesFactory.CreateNimbalUsersRepository(),
        repositoriesFactory.CreateSettingsRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository());

    public ITutorialModel CreateTutorialModel() =>
        new TutorialModel(repositoriesFactory.CreateTutorialRepository(), repositoriesFactory.CreatePlayerPrefsRepository());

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

    public IReviveGameModel CreateReviveGameModel() => new ReviveGameModel();

    public IZandleInventoryModel CreateInventoryModel() => new ZandleInventoryModel(repositoriesFactory.CreateInventoryRepository());

    public IJourneyModel CreateJourneyModel() => new JourneyModel(
        repositoriesFactory.CreateJourneyRepository(),
        functionsFactory.CreateJourneyGamePropertiesFunction(),
        repositoriesFactory.CreateIllustrationsRepository(),
        repositoriesFactory.CreateZandleGameRepository(),
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateNimbalAuthRepository(),
        repositoriesFactory.CreateLocalizationRepository());

    public IZandleInternalTestingModel CreateInternalTestingModel() =>
        new ZandleInternalTestingModel(repositoriesFactory.CreatePlayerPrefsRepository());

    public IZandleWalletsModel CreateWalletsModel() => new ZandleWalletsModel(
        repositoriesFactory.CreateWalletsRepository(), repositoriesFactory.CreateNimbalAuthRepository());

    public IAppTrackingFlowModel CreateAppTrackingFlowModel() => new AppTrackingFlowModel(repositoriesFactory.CreatePlayerPrefsRepository());

    public IHolidayEventsModel CreateHolidayEventsModel() => new HolidayEventsModel(repositoriesFactory.CreateHolidayEventsRepository());

    public ZandleStartModel CreateStartModel() => new(
        repositoriesFactory.CreatePlayerPrefsRepository(),
        repositoriesFactory.CreateSettingsRepository(),
        repositoriesFactory.CreateConfigRepository(),
        repositoriesFactory.CreateAdsRepository(),
        repositoriesFactory.CreateHolidayEventsRepository(),
        functionsFactory.CreateInitializeHolidayEventContentHolderFunction(),
        repositoriesFactory.CreateNimbalAuthRepository(),
        repositoriesFactory.CreateZandleGameRepository(),
        actionsFactory.CreateStartApplicationSessionAction(),
        NimbalApplication.GetInstance(),
        functionsFactory.CreateInitializeAppAnalyticsFunction(),
        functionsFactory.CreateInitializeAppsflyerFunction());
}
