/*
 * Declares the creation methods for view model mappers, on top of the common ones, so that
 * presentation code can obtain them without naming concrete classes.
 */
using Kestrova.Common.Presentation.DI;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Zandle.Presentation.Mappers;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes what turns the game's entities into view models, a new one on each call.</summary>
public interface IZandlePresentationMappersFactory : ICommonPresentationMappersFactory
{
    IUserViewModelMapper CreateUserViewModelMapper();

    ILeaderboardUserViewModelMapper CreateLeaderboardUserViewModelMapper();

    ITournamentUserViewModelMapper CreateTournamentUserViewModelMapper();

    IUserStatisticsViewModelMapper CreateUserStatisticsViewModelMapper();

    IEventAwardViewModelMapper CreateEventAwardViewModelMapper();

    IDailyChallengesDayViewModelMapper CreateDailyChallengesDayViewModelMapper();

    /// <summary>
    /// The game event controllers take this mapper type for selected, hinted and board digits
    /// alike, so a change to it shows in all three.
    /// </summary>
    IGameBoardNumberViewModelMapper CreateGameBoardNumberViewModelMapper();

    /// <summary>
    /// Also handed to the function that initializes the holiday content holder, so it is needed
    /// outside the controllers.
    /// </summary>
    IHolidayEventIdViewModelMapper CreateHolidayEventIdViewModelMapper();

    IDailyBonusViewModelMapper CreateDailyBonusViewModelMapper();

    IJourneyCrystalViewModelMapper CreateJourneyCrystalViewModelMapper();

    IJourneyGameTargetViewModelMapper CreateJourneyGameTargetViewModelMapper();

    IGameBoardJourneyCrystalViewModelMapper CreateGameBoardJourneyCrystalViewModelMapper();
}
