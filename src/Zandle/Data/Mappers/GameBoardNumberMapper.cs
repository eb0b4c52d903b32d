/*
 * Rebuilds a cell of the board from its stored form. Here the number comes after row and column,
 * while the stored record takes it before them: id 7, number 4, row 2, column 5 is passed as 7, 2,
 * 5, 4.
 */
using Kestrova.Zandle.Data.Saves;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored cell.</summary>
public interface IGameBoardNumberMapper
{
    GameBoardNumber Map(SerializableGameBoardNumber number);
}

/// <inheritdoc />
public sealed class GameBoardNumberMapper : IGameBoardNumberMapper
{
    public GameBoardNumber Map(SerializableGameBoardNumber number) =>
        new(number.Id, number.Row, number.Column, number.Number, number.IsDead);
}
