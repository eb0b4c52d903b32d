namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A tile on the board, and what it touches.</summary>
public class BoardDice(int sideA, int sideB) : Dice(sideA, sideB)
{
    public static new BoardDice None => new(-1, -1);

    /// <summary>The tiles joined to this one, in the order in which they came.</summary>
    public List<Dice> ConnectedDices { get; } = [];

    /// <summary>The double that takes four neighbours.</summary>
    public bool IsSpinner { get; set; }

    public Dice? FirstConnectedDice => ConnectedDices.FirstOrDefault();

    public bool IsSingle => ConnectedDices.Count == 0;

    public int ConnectionsCount => ConnectedDices.Count;

    public int MaxConnectionsCount => IsSpinner ? 4 : 2;

    public bool HasEmptySlot => ConnectionsCount < MaxConnectionsCount;

    /// <summary>The numbers that another tile can be put to.</summary>
    public List<int> EmptySlots =>
        !HasEmptySlot ? [] : IsSpinner || FirstConnectedDice is not { } first ? [SideA, SideB] : [GetOppositeSide(first)];

    /// <summary>The copy knows its neighbours by their numbers only.</summary>
    public override object Clone()
    {
        var copy = new BoardDice(SideA, SideB) { IsSpinner = IsSpinner };
        copy.ConnectedDices.AddRange(ConnectedDices.Select(static dice => new Dice(dice.SideA, dice.SideB)));
        return copy;
    }
}
