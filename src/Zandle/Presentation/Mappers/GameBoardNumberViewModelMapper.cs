/*
 * Flattens a board number for the screens by copying its id, digit and dead flag and splitting its
 * position into row and column.
 */
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows the board's digits.</summary>
public sealed class GameBoardNumberViewModelMapper : IGameBoardNumberViewModelMapper
{
    public GameBoardNumberViewModel Map(GameBoardNumber source) =>
        new(source.Id, source.Number, source.IsDead, source.Position.Row, source.Position.Column);
}
