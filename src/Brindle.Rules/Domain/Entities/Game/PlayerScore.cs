/*
 * Pairs a player with points; Score can change, so Clone gives an independent copy.
 */
namespace Kestrova.Common.Domain.Entities.Game;

public class PlayerScore(string ownerId, int score = 0) : ICloneable
{
    public string OwnerId { get; } = ownerId;

    public int Score { get; set; } = score;

    public virtual object Clone() => new PlayerScore(OwnerId, Score);
}
