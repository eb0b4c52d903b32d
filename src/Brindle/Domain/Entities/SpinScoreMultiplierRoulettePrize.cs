/*
 * Carries one roulette sector's id, multiplier and big-win mark from constructor to settable
 * properties.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A sector of the roulette.</summary>
public sealed class SpinScoreMultiplierRoulettePrize(int id, float multiplier, bool isBigWin)
{
    /// <summary>
    /// Builds a new object on each read, so test IsNone, not reference equality.
    /// </summary>
    public static SpinScoreMultiplierRoulettePrize None => new(-1, -1, false) { IsNone = true };

    public bool IsNone { get; set; }

    public int Id { get; set; } = id;

    public float Multiplier { get; set; } = multiplier;

    public bool IsBigWin { get; set; } = isBigWin;
}
