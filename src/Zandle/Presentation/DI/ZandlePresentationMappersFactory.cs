/*
 * Builds the mappers that turn the game's entities into view models for its screens. Each Create
 * method here returns a new object, so this class keeps no state and caches nothing. Where a
 * mapper depends on another, the factory passes it in through the constructor, taken from its own
 * Create method or, for the daily bonus, built in place.
 */
using Kestrova.Common.Presentation.DI;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Zandle.Presentation.Mappers;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandlePresentationMappersFactory"/>
public sealed class ZandlePresentationMappersFactory : CommonPresentationMappersFactory, IZandlePresentationMappersFactory
{
    public IUserViewModelMapper CreateUserViewModelMapper() => new UserViewModelMapper();

    public ILeaderboardUserViewModelMapper CreateLeaderboardUserViewModelMapper() =>
        new LeaderboardUserViewModelMapper(CreateUserViewModelMapper());

    public ITournamentUserViewModelMapper CreateTournamentUserViewModelMapper() => new TournamentUserViewModelMapper();

    public IUserStatisticsViewModelMapper CreateUserStatisticsViewModelMapper() => new UserStatisticsViewModelMapper();

    public IEventAwardViewModelMapper CreateEventAwardViewModelMapper() => new EventAwardViewModelMapper();

    public IDailyChallengesDayViewModelMapper CreateDailyChallengesDayViewModelMapper() => new DailyChallengesDayViewModelMapper();

    public IGameBoardNumberViewModelMapper CreateGameBoardNumberViewModelMapper() => new GameBoardNumberViewModelMapper();

    public IHolidayEventIdViewModelMapper CreateHolidayEventIdViewModelMapper() => new HolidayEventIdViewModelMapper();

    /// <summary>
    /// Nests three mappers: the outer one hands each reward to the second, which hands the reward's
    /// hint to the third. The inner two have no Create method in this class.
    /// </summary>
    public IDailyBonusViewModelMapper CreateDailyBonusViewModelMapper() =>
        new DailyBonusViewModelMapper(new DailyBonusRewardViewModelMapper(new GameHintIdViewModelMapper()));

    public IJourneyCrystalViewModelMapper CreateJourneyCrystalViewModelMapper() => new JourneyCrystalViewModelMapper();

    public IJourneyGameTargetViewModelMapper CreateJourneyGameTargetViewModelMapper() =>
        new JourneyGameTargetViewModelMapper(CreateJourneyCrystalViewModelMapper());

    /// <summary>
    /// Gets its crystal mapper from the same method as the journey targets, so both show a crystal
    /// with the same picture.
    /// </summary>
    public IGameBoardJourneyCrystalViewModelMapper CreateGameBoardJourneyCrystalViewModelMapper() =>
        new GameBoardJourneyCrystalViewModelMapper(CreateJourneyCrystalViewModelMapper());
}
