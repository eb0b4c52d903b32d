using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the game's models, a new one on each call.</summary>
public interface IZandleInteractorsFactory : ICommonInteractorsFactory
{
    new IZandleSettingsModel CreateSettingsModel();

    IGameModel CreateGameModel();

    IReviveGameModel CreateReviveGameModel();

    IZandleInternalTestingModel CreateInternalTestingModel();

    IZandleWalletsModel CreateWalletsModel();

    IHolidayEventsModel CreateHolidayEventsModel();

    ITutorialModel CreateTutorialModel();

    IJourneyModel CreateJourneyModel();
}
