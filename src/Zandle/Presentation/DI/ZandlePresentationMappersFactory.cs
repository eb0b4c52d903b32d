using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Presentation.Mappers;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandlePresentationMappersFactory"/>
public sealed class ZandlePresentationMappersFactory : CommonPresentationMappersFactory, IZandlePresentationMappersFactory
{
    public IGameBoardNumberViewModelMapper CreateGameBoardNumberViewModelMapper() => new GameBoardNumberViewModelMapper();

    public IHolidayEventIdViewModelMapper CreateHolidayEventIdViewModelMapper() => new HolidayEventIdViewModelMapper();

    public IJourneyCrystalViewModelMapper CreateJourneyCrystalViewModelMapper() => new JourneyCrystalViewModelMapper();

    public IJourneyGameTargetViewModelMapper CreateJourneyGameTargetViewModelMapper() =>
        new JourneyGameTargetViewModelMapper(CreateJourneyCrystalViewModelMapper());

    public IGameBoardJourneyCrystalViewModelMapper CreateGameBoardJourneyCrystalViewModelMapper() =>
        new GameBoardJourneyCrystalViewModelMapper(CreateJourneyCrystalViewModelMapper());
}
