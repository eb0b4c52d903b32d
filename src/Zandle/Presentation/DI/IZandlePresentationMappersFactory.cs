using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Presentation.Mappers;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes what turns the game's entities into view models, a new one on each call.</summary>
public interface IZandlePresentationMappersFactory : ICommonPresentationMappersFactory
{
    IGameBoardNumberViewModelMapper CreateGameBoardNumberViewModelMapper();

    IHolidayEventIdViewModelMapper CreateHolidayEventIdViewModelMapper();

    IJourneyCrystalViewModelMapper CreateJourneyCrystalViewModelMapper();

    IJourneyGameTargetViewModelMapper CreateJourneyGameTargetViewModelMapper();

    IGameBoardJourneyCrystalViewModelMapper CreateGameBoardJourneyCrystalViewModelMapper();
}
