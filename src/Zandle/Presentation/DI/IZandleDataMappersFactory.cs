/*
 * Declares the creation methods through which other factories obtain data mappers without naming
 * the concrete classes. Several mappers come in two parallel families, one plain and one
 * serializable, for game saves, board numbers and journey data. Composite mappers are built from
 * smaller ones listed here, so a change to a small mapper's contract reaches the composites that
 * take it.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes what turns stored and back-end records into the game's entities, a new one on each call.</summary>
public interface IZandleDataMappersFactory : ICommonDataMappersFactory
{
    INimbalUserMapper<ZandleUser> CreateNimbalUserMapper();

    /// <summary>
    /// The int score type has to agree with the score type of the leaderboard user mapper, which is
    /// built from this mapper.
    /// </summary>
    INimbalLeaderboardScoreMapper<int> CreateLeaderboardScoreMapper();

    INimbalLeaderboardUserMapper<ZandleUser, int> CreateLeaderboardUserMapper();

    INimbalGetLeaderboardFormMapper<ZandleLeaderboardProperties> CreateLeaderboardFormMapper();

    INimbalDataSourceMapper CreateNimbalDataSourceMapper();

    IGameSaveMapper CreateGameSaveMapper();

    IGameBoardNumberMapper CreateGameBoardNumberMapper();

    /// <summary>
    /// Counterpart of the plain game save mapper, with its own board number mapper; the two
    /// families don't share parts, so a change to the saved shape may concern both.
    /// </summary>
    ISerializableGameSaveMapper CreateSerializableGameSaveMapper();

    ISerializableGameBoardNumberMapper CreateSerializableGameBoardNumberMapper();

    IGameHintIdMapper CreateGameHintIdMapper();

    IGamePreviewMapper CreateGamePreviewMapper();

    IGamePropertyMapper CreateGamePropertyMapper();

    INumbersGenerationAlgorithmVariantMapper CreateNumbersGenerationAlgorithmVariantMapper();

    IZandleCatalogItemInfoMapper CreateZandleCatalogItemInfoMapper();

    IZandleCatalogItemMapper CreateZandleCatalogItemMapper();

    IZandleInventoryItemMapper CreateZandleInventoryItemMapper();

    ITournamentIdMapper CreateTournamentIdMapper();

    /// <summary>
    /// Distinct from the state mapper that the player result mapper uses internally, despite the
    /// similar name.
    /// </summary>
    ITournamentPlayerResultStateMapper CreateTournamentPlayerResultStateMapper();

    IZandleTournamentMapper CreateZandleTournamentMapper();

    IZandleTournamentInfoMapper CreateZandleTournamentInfoMapper();

    IZandleTournamentPlayerProfileMapper CreateZandleTournamentPlayerProfileMapper();

    IZandleTournamentLeaderboardPlayerMapper CreateZandleTournamentLeaderboardPlayerMapper();

    IZandleTournamentPlayerRewardMapper CreateZandleTournamentPlayerRewardMapper();

    IZandleTournamentPlayerResultMapper CreateZandleTournamentPlayerResultMapper();

    IZandleTournamentPlayerResultRewardMapper CreateZandleTournamentPlayerResultRewardMapper();

    /// <summary>
    /// Also passed to the daily bonus model, so its conversion matters beyond wallets.
    /// </summary>
    IZandleCurrencyIdMapper CreateZandleCurrencyIdMapper();

    IZandleWalletMapper CreateZandleWalletMapper();

    IJourneyInfoMapper CreateJourneyInfoMapper();

    IJourneySerializableMapper CreateJourneySerializableMapper();

    /// <summary>
    /// Combines the ordinary game save with the journey's target and board crystals, so a change to
    /// the ordinary save mapper affects journey games too.
    /// </summary>
    IJourneyGameSaveMapper CreateJourneyGameSaveMapper();

    IJourneyGameSaveSerializableMapper CreateJourneyGameSaveSerializableMapper();

    IJourneyGameTargetMapper CreateJourneyGameTargetMapper();

    IJourneyGameTargetSerializableMapper CreateJourneyGameTargetSerializableMapper();

    IJourneyCrystalMapper CreateJourneyCrystalMapper();

    IJourneyCrystalSerializableMapper CreateJourneyCrystalSerializableMapper();

    IGameBoardJourneyCrystalMapper CreateGameBoardJourneyCrystalMapper();

    IGameBoardJourneyCrystalSerializableMapper CreateGameBoardJourneyCrystalSerializableMapper();

    IHolidayEventSettingsMapper CreateHolidayEventSettingsMapper();
}
