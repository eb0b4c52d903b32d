namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A place where a hand's tile fits.</summary>
/// <param name="target">The tile on the board that it would join.</param>
/// <param name="score">What the open ends would then add up to; -1 where that counts nothing.</param>
public class DiceConnection(Dice target, int score) : ICloneable
{
    public Dice Target { get; } = target;

    public int Score { get; } = score;

    public virtual object Clone() => new DiceConnection((Dice)Target.Clone(), Score);
}
