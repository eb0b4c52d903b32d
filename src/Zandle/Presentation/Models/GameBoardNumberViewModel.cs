using Kestrova.Common.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>One digit on the board. Two are the same when their ids are, wherever they lie.</summary>
public sealed class GameBoardNumberViewModel(int id, int number, bool isDead, int row, int column)
    : IViewState<GameBoardNumberViewModel>, IEquatable<GameBoardNumberViewModel>
{
    public int Id { get; } = id;

    public int Number { get; } = number;

    /// <summary>Already paired and cleared.</summary>
    public bool IsDead { get; } = isDead;

    public int Row { get; } = row;

    public int Column { get; } = column;

    public bool IsViewStateEquals(GameBoardNumberViewModel other) =>
        (Row, Column, Number, IsDead) == (other.Row, other.Column, other.Number, other.IsDead);

    public bool Equals(GameBoardNumberViewModel? other) => other is not null && Id == other.Id;

    public override bool Equals(object? obj) => Equals(obj as GameBoardNumberViewModel);

    public override int GetHashCode() => Id;
}
