using Kestrova.Zandle.Data.Journey;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored crystal of the board.</summary>
public interface IGameBoardJourneyCrystalMapper
{
    GameBoardJourneyCrystal Map(GameBoardJourneyCrystalSerializable record);
}

/// <summary>Turns a crystal of the board into its stored form.</summary>
public interface IGameBoardJourneyCrystalSerializableMapper
{
    GameBoardJourneyCrystalSerializable Map(GameBoardJourneyCrystal crystal);
}

/// <inheritdoc />
public sealed class GameBoardJourneyCrystalMapper : IGameBoardJourneyCrystalMapper
{
    public GameBoardJourneyCrystal Map(GameBoardJourneyCrystalSerializable record) => new(record.Id, record.NumberId);
}

/// <inheritdoc />
public sealed class GameBoardJourneyCrystalSerializableMapper : IGameBoardJourneyCrystalSerializableMapper
{
    public GameBoardJourneyCrystalSerializable Map(GameBoardJourneyCrystal crystal) => new(crystal.Id, crystal.NumberId);
}
