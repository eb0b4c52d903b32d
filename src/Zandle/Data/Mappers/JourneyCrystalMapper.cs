using Kestrova.Zandle.Data.Journey;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored kind of crystal.</summary>
public interface IJourneyCrystalMapper
{
    JourneyCrystal Map(JourneyCrystalSerializable record);
}

/// <summary>Turns a kind of crystal into its stored form.</summary>
public interface IJourneyCrystalSerializableMapper
{
    JourneyCrystalSerializable Map(JourneyCrystal crystal);
}

/// <inheritdoc />
public sealed class JourneyCrystalMapper : IJourneyCrystalMapper
{
    public JourneyCrystal Map(JourneyCrystalSerializable record) => new(record.Id, record.Count);
}

/// <inheritdoc />
public sealed class JourneyCrystalSerializableMapper : IJourneyCrystalSerializableMapper
{
    public JourneyCrystalSerializable Map(JourneyCrystal crystal) => new(crystal.Id, crystal.Count);
}
