/*
 * Turns a cell of the board into its stored form, taking row and column out of its position. The
 * number goes second here, ahead of both, unlike in GameBoardNumberMapper.
 */
using Kestrova.Zandle.Data.Saves;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Turns a cell into its stored form.</summary>
public interface ISerializableGameBoardNumberMapper
{
    SerializableGameBoardNumber Map(GameBoardNumber number);
}

/// <inheritdoc />
public sealed class SerializableGameBoardNumberMapper : ISerializableGameBoardNumberMapper
{
    public SerializableGameBoardNumber Map(GameBoardNumber number) =>
        new(number.Id, number.Number, number.Position.Row, number.Position.Column, number.IsDead);
}
