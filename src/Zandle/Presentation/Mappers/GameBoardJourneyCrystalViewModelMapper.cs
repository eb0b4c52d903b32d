using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows the crystals on the board with the pictures of their kinds.</summary>
public sealed class GameBoardJourneyCrystalViewModelMapper(IJourneyCrystalViewModelMapper crystalMapper) : IGameBoardJourneyCrystalViewModelMapper
{
    public GameBoardJourneyCrystalViewModel Map(GameBoardJourneyCrystal source) =>
        new(source.Id, source.NumberId, crystalMapper.Map(new(source.Id, 0)).CrystalImagePath);
}
