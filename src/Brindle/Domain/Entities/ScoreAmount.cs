namespace Kestrova.Common.Domain.Entities;

/// <summary>So much of a score.</summary>
public sealed class ScoreAmount(ScoreType score, int amount)
{
    public ScoreType Score { get; } = score;

    public int Amount { get; } = amount;
}
