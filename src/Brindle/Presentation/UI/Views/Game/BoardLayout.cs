using System.Numerics;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>
/// Lays the tiles out in the order in which they were played. A line runs straight until it has its length, then turns
/// towards free room; doubles stand across it. Where tiles would come too close, everything is laid out anew with longer lines.
/// </summary>
public sealed class BoardLayout
{
    private const int DicesInSet = 28;
    private const int MaxRetries = 10;

    private readonly IReadOnlyList<BoardDice> _dices;
    private readonly int[] _connections;
    private readonly List<BoardDicePlacement> _placements;
    private (int Min, int Max) _columns;
    private (int Min, int Max) _rows;

    /// <param name="dices">Each tile follows the one that it was put to, which is the first of its connected tiles.</param>
    public BoardLayout(IReadOnlyList<BoardDice> dices)
    {
        (_dices, _placements) = (dices, new(dices.Count));
        _connections = [.. dices.Select(dice => dice.FirstConnectedDice is { } connected ? IndexOf(connected) : -1)];
        for (var retry = 0; !TryPlaceAll(retry, isLast: retry == MaxRetries); retry++)
        {
        }
    }

    /// <summary>One for each tile, in their order.</summary>
    public IReadOnlyList<BoardDicePlacement> Placements => _placements;

    /// <summary>How many tiles a horizontal line takes before it turns.</summary>
    public static int GetMaxSideLengthX(int count) => 4 + 2 * Math.Min(count, DicesInSet) / DicesInSet;

    public static int GetMaxSideLengthY(int count) => GetMaxSideLengthX(count) - 2;

    public BoardRect GetRect(float cellSize)
    {
        var (min, max) = (Vector2.Zero, Vector2.Zero);
        foreach (var placement in _placements)
        {
            var rect = placement.DiceRect;
            min = Vector2.Min(min, new(rect.Left, rect.Bottom));
            max = Vector2.Max(max, new(rect.Right, rect.Top));
        }

        return new(min * cellSize, max * cellSize);
    }

    private int IndexOf(Dice dice)
    {
        for (var i = 0; i < _dices.Count; i++)
        {
            if (_dices[i].Equals(dice))
                return i;
        }

        return -1;
    }

    private bool TryPlaceAll(int longer, bool isLast)
    {
        _placements.Clear();
        (_columns, _rows) = ((0, 0), (0, 0));
        for (var i = 0; i < _dices.Count; i++)
        {
            var isGood = i == 0 ? PlaceFirst() : Place(_dices[i], _connections[i], longer);
            if (!isLast && (!isGood || OverlapsAny(_placements[i].DiceRect, except: _placements[i])))
                return false;
        }

        return true;
    }

    private bool PlaceFirst()
    {
        var line = new DicesLine(DiceOrientation.Horizontal, isSpinnerLine: false) { DicesCount = 1 };
        _placements.Add(new() { Line = line, Orientation = _dices[0].IsDouble ? DiceOrientation.Vertical : DiceOrientation.Horizontal });
        return true;
    }

    /// <summary>Puts a tile to the one that it is connected with, and tells whether it has enough room there.</summary>
    private bool Place(BoardDice dice, int connection, int longer)
    {
        var joint = new Joint(_dices[connection], _placements[connection], dice);
        var line = joint.Placement.Line;
        var corner = MayGoStraight(joint, longer) && HasRoomAlong(joint.Placement)
            ? new BoardCorner(line.MoveDirection, BuildDirection.None)
            : CreateCorner(joint);

        var placement = Build(joint, corner);
        var isGood = dice.IsDouble ? corner.Direction == BuildDirection.None : IsGoodPlacement(placement, joint.Placement);
        if (!isGood && corner.Direction == BuildDirection.None)
        {
            var turn = CreateCorner(joint);
            if (turn.Direction != BuildDirection.None && Build(joint, turn) is var turned && IsGoodPlacement(turned, joint.Placement))
                (placement, isGood) = (turned, true);
        }

        placement.Line.DicesCount++;
        _placements.Add(placement);
        var (x, y) = placement.LogicalPosition;
        _columns = (Math.Min(_columns.Min, x), Math.Max(_columns.Max, x));
        _rows = (Math.Min(_rows.Min, y), Math.Max(_rows.Max, y));
        return isGood;
    }

    /// <summary>A line may outgrow its length while its end lies inside of what others have reached.</summary>
    private bool MayGoStraight(in Joint joint, int longer)
    {
        var line = joint.Placement.Line;
        var (x, y) = joint.Placement.LogicalPosition;
        var isHorizontal = line.MoveDirection == DiceOrientation.Horizontal;
        var limit = longer + (isHorizontal ? GetMaxSideLengthX(_dices.Count) : GetMaxSideLengthY(_dices.Count));
        return joint.Connected.IsSpinner || joint.Dice.IsDouble || line.Length < limit
            || (isHorizontal ? _columns.Min < x && x < _columns.Max : _rows.Min < y && y < _rows.Max);
    }

    private bool HasRoomAlong(BoardDicePlacement at) => at.Line.MoveDirection == DiceOrientation.Horizontal
        ? IsFree(at, 1, 0) || IsFree(at, -1, 0)
        : IsFree(at, 0, 1) || IsFree(at, 0, -1);

    /// <summary>Turns towards the emptier side, or goes on where there is no room beside the line.</summary>
    private BoardCorner CreateCorner(in Joint joint)
    {
        var at = joint.Placement;
        var middle = (_columns.Min + _columns.Max) / 2;
        var (top, right, bottom, left) = (IsFree(at, 0, 1), IsFree(at, 1, 0), IsFree(at, 0, -1), IsFree(at, -1, 0));
        if (at.Line.MoveDirection == DiceOrientation.Horizontal)
        {
            if (top || bottom)
                return new(DiceOrientation.Vertical, bottom && (at.LogicalPosition.X >= middle || !top || right) ? BuildDirection.Bottom : BuildDirection.Top);
            if (right || left)
                return new(DiceOrientation.Horizontal, joint.Connected.IsDouble ? BuildDirection.None : right ? BuildDirection.Right : BuildDirection.Left);
            return new(DiceOrientation.Vertical, BuildDirection.Top);
        }

        if (right || left)
            return new(DiceOrientation.Horizontal, right && (at.LogicalPosition.X < middle || !left || top) ? BuildDirection.Right : BuildDirection.Left);
        return top || bottom ? new(DiceOrientation.Vertical, BuildDirection.None) : new(DiceOrientation.Horizontal, BuildDirection.Left);
    }

    private BoardDicePlacement Build(in Joint joint, BoardCorner corner)
    {
        var at = joint.Placement;
        var isTurn = corner.Direction != BuildDirection.None;
        var goesHorizontally = corner.Orientation == DiceOrientation.Horizontal;
        var liesHorizontally = goesHorizontally != (!isTurn && joint.Dice.IsDouble);

        var (stepX, stepY) = corner.Direction switch
        {
            BuildDirection.Left => (-1, 0),
            BuildDirection.Right => (1, 0),
            BuildDirection.Top => (0, 1),
            BuildDirection.Bottom => (0, -1),
            _ => goesHorizontally ? (StepAlongRow(joint), 0) : (0, StepAlongColumn(joint)),
        };

        // Beside a tile that lies along the old line, the new one joins the matching half, not the middle.
        var (offsetX, offsetY) = !isTurn ? (0, 0) : goesHorizontally
            ? (0, at.IsDicePlacedHorizontally ? 0 : StepAlongColumn(joint))
            : (at.IsDicePlacedHorizontally ? HalfInRow(joint) : 0, 0);

        var size = BoardDicePlacement.SizeOf(liesHorizontally);
        return new()
        {
            Line = isTurn ? new(corner.Orientation, joint.Connected.IsSpinner || at.Line.IsSpinnerLine) : at.Line,
            Orientation = Orient(joint, liesHorizontally, stepX, stepY),
            CellPosition = (
                at.CellPosition.X + offsetX + stepX * (at.Size.Width + size.Width) / 2,
                at.CellPosition.Y + offsetY + stepY * (at.Size.Height + size.Height) / 2),
            LogicalPosition = (at.LogicalPosition.X + stepX, at.LogicalPosition.Y + stepY),
        };
    }

    private int StepAlongRow(in Joint joint)
    {
        var isRightHalf = joint.Placement.IsDicePlacedHorizontally && HalfInRow(joint) > 0;
        return isRightHalf || !IsFree(joint.Placement, -1, 0) ? 1 : -1;
    }

    private int StepAlongColumn(in Joint joint)
    {
        var lowerSide = joint.Placement.Orientation switch
        {
            DiceOrientation.Vertical => joint.Connected.SideB,
            DiceOrientation.VerticalReversed => joint.Connected.SideA,
            _ => joint.CommonSide,
        };
        return lowerSide != joint.CommonSide || IsFree(joint.Placement, 0, 1) ? 1 : -1;
    }

    /// <summary>Which half of a lying tile matches: the left (-1) or the right one.</summary>
    private static int HalfInRow(in Joint joint)
    {
        var leftSide = joint.Placement.Orientation == DiceOrientation.Horizontal ? joint.Connected.SideA : joint.Connected.SideB;
        return leftSide == joint.CommonSide ? -1 : 1;
    }

    /// <summary>Turns the matching half towards the connected tile.</summary>
    private static DiceOrientation Orient(in Joint joint, bool isHorizontal, int stepX, int stepY)
    {
        var (isFirst, isSecond) = (joint.Dice.SideA == joint.CommonSide, joint.Dice.SideB == joint.CommonSide);
        if (isHorizontal)
            return stepX < 0 && isFirst || stepX > 0 && isSecond ? DiceOrientation.HorizontalReversed : DiceOrientation.Horizontal;
        return stepY > 0 && isFirst || stepY < 0 && isSecond ? DiceOrientation.VerticalReversed : DiceOrientation.Vertical;
    }

    private bool IsFree(BoardDicePlacement at, int stepX, int stepY)
    {
        var position = (at.LogicalPosition.X + stepX, at.LogicalPosition.Y + stepY);
        foreach (var placement in _placements)
        {
            if (placement.LogicalPosition == position)
                return false;
        }

        return true;
    }

    /// <summary>A tile keeps one cell away from all but the one that it joins.</summary>
    private bool IsGoodPlacement(BoardDicePlacement placement, BoardDicePlacement connected) =>
        !OverlapsAny(placement.DiceRect.Expand(1), except: connected);

    private bool OverlapsAny(in Square rect, BoardDicePlacement except)
    {
        foreach (var placement in _placements)
        {
            if (!ReferenceEquals(placement, except) && placement.DiceRect.HasOverlap(rect))
                return true;
        }

        return false;
    }

    /// <summary>A tile and the one on the board that it joins.</summary>
    private readonly record struct Joint(BoardDice Connected, BoardDicePlacement Placement, BoardDice Dice)
    {
        public int CommonSide { get; } = Connected.GetCommonSide(Dice);
    }
}
