using System.Globalization;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Gives each kind of crystal its picture.</summary>
public sealed class JourneyCrystalViewModelMapper : IJourneyCrystalViewModelMapper
{
    private const string ImagesPath = "Journey/Crystals/";

    /// <summary>
    /// Appends the id to the folder, so id 3 gives Journey/Crystals/3; the invariant culture keeps
    /// the path the same in every player's locale.
    /// </summary>
    public JourneyCrystalViewModel Map(JourneyCrystal source) =>
        new(source.Id, string.Create(CultureInfo.InvariantCulture, $"{ImagesPath}{source.Id}"), source.Count);
}
