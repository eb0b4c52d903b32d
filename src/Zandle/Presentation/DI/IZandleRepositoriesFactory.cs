/*
 * Declares where models and functions get their storage and service access, with the user and
 * score types fixed for this game.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the game's repositories: a new one on each call, but for those of the journey, the holiday events and the tracking, which are kept.</summary>
public interface IZandleRepositoriesFactory : ICommonRepositoriesFactory
{
    /// <summary>
    /// Like the five declarations after it, this hides a common method of the same name to expose
    /// the game's own repository type.
    /// </summary>
    new IZandlePlayerPrefsRepository CreatePlayerPrefsRepository();

    new IZandleAnalyticsEventsRepository CreateAnalyticsEventsRepository();

    new IZandleAudioRepository CreateAudioRepository();

    new IZandleSettingsRepository CreateSettingsRepository();

    new IZandleConfigRepository CreateConfigRepository();

    new IZandleIllustrationsRepository CreateIllustrationsRepository();

    IZandleGameRepository CreateZandleGameRepository();

    IZandleTutorialRepository CreateTutorialRepository();

    IZandleTournamentsRepository CreateTournamentsRepository();

    IZandleInventoryRepository CreateInventoryRepository();

    /// <summary>
    /// Being kept matters here: the game model and the journey model both request it, and under
    /// this contract they work on one instance.
    /// </summary>
    IJourneyRepository CreateJourneyRepository();

    INimbalUsersRepository<ZandleUser> CreateNimbalUsersRepository();

    INimbalAuthRepository<ZandleUser> CreateNimbalAuthRepository();

    /// <summary>
    /// The user type and int score match those of the leaderboard mappers, so the three have to
    /// change together.
    /// </summary>
    INimbalLeaderboardRepository<ZandleLeaderboardProperties, ZandleUser, int> CreateLeaderboardRepository();

    IZandleWalletsRepository CreateWalletsRepository();

    IAppTrackingRepository CreateAppTrackingRepository();

    IHolidayEventsRepository CreateHolidayEventsRepository();

    IDailyBonusRepository CreateDailyBonusRepository();

    IHolidayEventContentHolderGateway CreateHolidayEventContentHolderGateway();
}
