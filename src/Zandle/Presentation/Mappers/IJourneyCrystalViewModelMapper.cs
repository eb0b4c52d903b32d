/*
 * Contract for giving a crystal its image path, for targets and board alike.
 */
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

public interface IJourneyCrystalViewModelMapper
{
    JourneyCrystalViewModel Map(JourneyCrystal source);
}
