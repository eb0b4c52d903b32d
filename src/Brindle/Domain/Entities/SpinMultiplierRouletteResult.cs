/*
 * Carries the outcome of a spin along with the prizes and type of the next one.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>What a spin brought, and what the next one offers.</summary>
public sealed class SpinMultiplierRouletteResult(
    bool isSuccess, SpinScoreMultiplierRoulettePrize? prize, List<SpinScoreMultiplierRoulettePrize>? nextSpinPrizes, SpinType nextSpinType)
{
    /// <summary>
    /// Built anew on each read, because the properties can be set: a shared object would pass one
    /// holder's changes on to the others.
    /// </summary>
    public static SpinMultiplierRouletteResult None => new(false, null, null, SpinType.None) { IsNone = true };

    public bool IsNone { get; set; }

    public bool IsSuccess { get; set; } = isSuccess;

    public SpinScoreMultiplierRoulettePrize? Prize { get; set; } = prize;

    public List<SpinScoreMultiplierRoulettePrize>? NextSpinPrizes { get; set; } = nextSpinPrizes;

    public SpinType NextSpinType { get; set; } = nextSpinType;
}
