/*
 * Declares the creation methods for the models that the presentation layer works with, from
 * start-up and settings to the game itself, so that callers depend on interfaces and leave the
 * choice of repositories and functions to the implementation.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the game's models, a new one on each call.</summary>
public interface IZandleInteractorsFactory : ICommonInteractorsFactory
{
    /// <summary>
    /// Hides the common factory's method of the same name, so callers holding this interface get
    /// the game's own settings type without a cast.
    /// </summary>
    new IZandleSettingsModel CreateSettingsModel();

    IZandleLeaderboardModel CreateNimbalLeaderboardModel();

    ITutorialModel CreateTutorialModel();

    IHomeModel CreateHomeModel();

    IZandleMainMenuModel CreateMainMenuModel();

    IGameModel CreateGameModel();

    IRateAppModel CreateRateAppModel();

    IReviveGameModel CreateReviveGameModel();

    IZandleTournamentsModel CreateTournamentsModel();

    IZandleInventoryModel CreateInventoryModel();

    IJourneyModel CreateJourneyModel();

    /// <summary>
    /// Closes the generic month model over this game's challenge properties, which fixes the type
    /// that callers see.
    /// </summary>
    IDailyChallengesMonthModel<DailyChallengeGameProperties> CreateDailyChallengesMonthModel();

    IZandleInternalTestingModel CreateInternalTestingModel();

    IZandleWalletsModel CreateWalletsModel();

    IZandleShopModel CreateShopModel();

    IAppTrackingFlowModel CreateAppTrackingFlowModel();

    IHolidayEventsModel CreateHolidayEventsModel();

    IZandleUsersModel CreateUsersModel();

    IDailyBonusModel CreateDailyBonusModel();

    /// <summary>Starts the game; its result tells whether the tutorial has been completed.</summary>
    IApplicationInitializationModel<bool> CreateAppInitializationModel();
}
