using Kestrova.Core.Extentions;

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A player's tiles, in the order in which they came.</summary>
public class PlayerHand(string ownerId) : ICloneable
{
    public static PlayerHand None => new("") { IsNone = true };

    public string OwnerId { get; } = ownerId;

    public List<PlayerDice> Dices { get; } = [];

    /// <summary>Whether the owner opens the game.</summary>
    public bool IsFirstMove { get; set; }

    /// <summary>Whether the owner is to move.</summary>
    public bool IsActiveHand { get; set; }

    public bool IsNone { get; private init; }

    public void SetDices(IReadOnlyCollection<PlayerDice> dices) => Dices.Replace(dices);

    public void AddDice(Dice dice) => Dices.Add(new PlayerDice(OwnerId, dice.SideA, dice.SideB));

    public void AddDices(IEnumerable<Dice> dices)
    {
        foreach (var dice in dices)
            AddDice(dice);
    }

    public void RemoveDice(Dice dice) => RemoveDice(dice.SideA, dice.SideB);

    public void RemoveDice(int a, int b) => Dices.RemoveAll(dice => dice.HasSides(a, b));

    public bool HasDice(Dice dice) => HasDice(dice.SideA, dice.SideB);

    public bool HasDice(int a, int b) => Dices.Exists(dice => dice.HasSides(a, b));

    /// <summary>The heaviest double, or the first tile where there is no double.</summary>
    public PlayerDice? FindMaxDouble() => Dices.Where(static dice => dice.IsDouble).MaxBy(static dice => dice.SideSum) ?? Dices.FirstOrDefault();

    /// <summary>The lightest tile.</summary>
    public PlayerDice? FindMin() => Dices.MinBy(static dice => dice.SideSum);

    public virtual object Clone()
    {
        var copy = new PlayerHand(OwnerId) { IsFirstMove = IsFirstMove, IsActiveHand = IsActiveHand, IsNone = IsNone };
        copy.Dices.AddRange(Dices.CloneCollection());
        return copy;
    }
}
