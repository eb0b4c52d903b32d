using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the game's repositories: a new one on each call, but for the journey and the holiday events, which are kept.</summary>
public interface IZandleRepositoriesFactory : ICommonRepositoriesFactory
{
    new IZandlePlayerPrefsRepository CreatePlayerPrefsRepository();

    new IZandleAudioRepository CreateAudioRepository();

    IZandleConfigRepository CreateConfigRepository();

    IZandleGameRepository CreateZandleGameRepository();

    IZandleTournamentsRepository CreateTournamentsRepository();

    IJourneyRepository CreateJourneyRepository();

    IZandleTutorialRepository CreateTutorialRepository();

    IZandleIllustrationsRepository CreateIllustrationsRepository();

    INimbalUsersRepository<ZandleUser> CreateNimbalUsersRepository();

    IZandleWalletsRepository CreateWalletsRepository();
}
