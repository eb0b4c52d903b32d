/*
 * Builds the data mappers by hand, with each composite receiving its parts through its
 * constructor. Most parts come from this class's own creation methods, while a few tournament
 * helpers are constructed in place because the interface doesn't offer them. No mapper is stored
 * in a field, so asking for a composite builds its whole chain again. The plain and the
 * serializable families follow the same structure but never take parts from each other.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandleDataMappersFactory"/>
public sealed class ZandleDataMappersFactory : CommonDataMappersFactory, IZandleDataMappersFactory
{
    public INimbalUserMapper<ZandleUser> CreateNimbalUserMapper() => new ZandleNimbalUserMapper();

    public INimbalLeaderboardScoreMapper<int> CreateLeaderboardScoreMapper() => new NimbalLeaderboardScoreMapper<int>();

    /// <summary>
    /// Makes three objects per call: the user mapper, the score mapper and the mapper that combines
    /// them.
    /// </summary>
    public INimbalLeaderboardUserMapper<ZandleUser, int> CreateLeaderboardUserMapper() => new NimbalLeaderboardUserMapper<ZandleUser, int>(
        CreateNimbalUserMapper(), CreateLeaderboardScoreMapper());

    public INimbalGetLeaderboardFormMapper<ZandleLeaderboardProperties> CreateLeaderboardFormMapper() => new ZandleGetLeaderboardFormMapper();

    public INimbalDataSourceMapper CreateNimbalDataSourceMapper() => new NimbalDataSourceMapper();

    public IGameSaveMapper CreateGameSaveMapper() => new GameSaveMapper(CreateGameBoardNumberMapper());

    public IGameBoardNumberMapper CreateGameBoardNumberMapper() => new GameBoardNumberMapper();

    /// <summary>
    /// Mirrors the plain save mapper but takes the serializable board number mapper; the plain one
    /// belongs to the other family.
    /// </summary>
    public ISerializableGameSaveMapper CreateSerializableGameSaveMapper() => new SerializableGameSaveMapper(CreateSerializableGameBoardNumberMapper());

    public ISerializableGameBoardNumberMapper CreateSerializableGameBoardNumberMapper() => new SerializableGameBoardNumberMapper();

    public IGameHintIdMapper CreateGameHintIdMapper() => new GameHintIdMapper();

    public IGamePreviewMapper CreateGamePreviewMapper() => new GamePreviewMapper();

    public IGamePropertyMapper CreateGamePropertyMapper() => new GamePropertyMapper();

    public INumbersGenerationAlgorithmVariantMapper CreateNumbersGenerationAlgorithmVariantMapper() => new NumbersGenerationAlgorithmVariantMapper();

    public IZandleCatalogItemInfoMapper CreateZandleCatalogItemInfoMapper() => new ZandleCatalogItemInfoMapper();

    public IZandleCatalogItemMapper CreateZandleCatalogItemMapper() => new ZandleCatalogItemMapper();

    /// <summary>
    /// Reuses the catalog item mapper, so inventory items and catalog items are converted by the
    /// same class.
    /// </summary>
    public IZandleInventoryItemMapper CreateZandleInventoryItemMapper() => new ZandleInventoryItemMapper(CreateZandleCatalogItemMapper());

    public ITournamentIdMapper CreateTournamentIdMapper() => new TournamentIdMapper();

    /// <summary>
    /// A different class from ZandleTournamentPlayerResultStateMapper, which the player result
    /// mapper below uses; changing one leaves the other as it was.
    /// </summary>
    public ITournamentPlayerResultStateMapper CreateTournamentPlayerResultStateMapper() => new TournamentPlayerResultStateMapper();

    /// <summary>
    /// The season state mapper is created in place and has no creation method of its own, so this
    /// is where to replace it.
    /// </summary>
    public IZandleTournamentMapper CreateZandleTournamentMapper() => new ZandleTournamentMapper(new ZandleTournamentSeasonStateMapper());

    public IZandleTournamentInfoMapper CreateZandleTournamentInfoMapper() => new ZandleTournamentInfoMapper();

    /// <summary>
    /// Uses the same player mapper class as the leaderboard player mapper below, each with its own
    /// instance, so a change to that class affects profiles and leaderboards.
    /// </summary>
    public IZandleTournamentPlayerProfileMapper CreateZandleTournamentPlayerProfileMapper() => new ZandleTournamentPlayerProfileMapper(
        new ZandleTournamentPlayerMapper(), new ZandleUserGameStatisticsMapper());

    public IZandleTournamentLeaderboardPlayerMapper CreateZandleTournamentLeaderboardPlayerMapper() => new ZandleTournamentLeaderboardPlayerMapper(
        new ZandleTournamentPlayerMapper());

    public IZandleTournamentPlayerRewardMapper CreateZandleTournamentPlayerRewardMapper() => new ZandleTournamentPlayerRewardMapper(
        new ZandleTournamentPlayerRewardTypeMapper());

    public IZandleTournamentPlayerResultMapper CreateZandleTournamentPlayerResultMapper() => new ZandleTournamentPlayerResultMapper(
        new ZandleTournamentPlayerResultStateMapper());

    /// <summary>
    /// Builds five objects: this mapper, the result mapper with its state mapper, and the reward
    /// mapper with its type mapper.
    /// </summary>
    public IZandleTournamentPlayerResultRewardMapper CreateZandleTournamentPlayerResultRewardMapper() => new ZandleTournamentPlayerResultRewardMapper(
        CreateZandleTournamentPlayerResultMapper(), CreateZandleTournamentPlayerRewardMapper());

    public IZandleCurrencyIdMapper CreateZandleCurrencyIdMapper() => new ZandleCurrencyIdMapper();

    /// <summary>
    /// Takes its currency mapper from the public creation method, so wallets use the same class
    /// that the daily bonus model gets.
    /// </summary>
    public IZandleWalletMapper CreateZandleWalletMapper() => new ZandleWalletMapper(CreateZandleCurrencyIdMapper());

    /// <summary>
    /// The class is named for an event, while the interface and the method speak of journey info.
    /// One call makes seven mappers here: this one, the journey save mapper, the game save mapper
    /// with its number mapper, the target mapper with its crystal mapper, and the board crystal
    /// mapper.
    /// </summary>
    public IJourneyInfoMapper CreateJourneyInfoMapper() => new JourneyEventMapper(CreateJourneyGameSaveMapper());

    /// <summary>
    /// Serializable twin of the chain above, also seven mappers, joined through the journey save
    /// serializable mapper.
    /// </summary>
    public IJourneySerializableMapper CreateJourneySerializableMapper() => new JourneyEventSerializableMapper(CreateJourneyGameSaveSerializableMapper());

    /// <summary>
    /// Wraps the ordinary game save mapper instead of repeating its work, and adds the two journey
    /// parts.
    /// </summary>
    public IJourneyGameSaveMapper CreateJourneyGameSaveMapper() => new JourneyGameSaveMapper(
        CreateGameSaveMapper(), CreateJourneyGameTargetMapper(), CreateGameBoardJourneyCrystalMapper());

    public IJourneyGameSaveSerializableMapper CreateJourneyGameSaveSerializableMapper() => new JourneyGameSaveSerializableMapper(
        CreateSerializableGameSaveMapper(), CreateJourneyGameTargetSerializableMapper(), CreateGameBoardJourneyCrystalSerializableMapper());

    /// <summary>
    /// Uses the journey crystal mapper, not the board crystal mapper: crystals in a target and
    /// crystals on the board are converted by separate classes.
    /// </summary>
    public IJourneyGameTargetMapper CreateJourneyGameTargetMapper() => new JourneyGameTargetMapper(CreateJourneyCrystalMapper());

    public IJourneyGameTargetSerializableMapper CreateJourneyGameTargetSerializableMapper() => new JourneyGameTargetSerializableMapper(
        CreateJourneyCrystalSerializableMapper());

    public IJourneyCrystalMapper CreateJourneyCrystalMapper() => new JourneyCrystalMapper();

    public IJourneyCrystalSerializableMapper CreateJourneyCrystalSerializableMapper() => new JourneyCrystalSerializableMapper();

    public IGameBoardJourneyCrystalMapper CreateGameBoardJourneyCrystalMapper() => new GameBoardJourneyCrystalMapper();

    public IGameBoardJourneyCrystalSerializableMapper CreateGameBoardJourneyCrystalSerializableMapper() => new GameBoardJourneyCrystalSerializableMapper();

    public IHolidayEventSettingsMapper CreateHolidayEventSettingsMapper() => new HolidayEventSettingsMapper();
}
