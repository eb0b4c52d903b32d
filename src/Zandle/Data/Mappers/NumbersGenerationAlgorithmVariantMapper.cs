/*
 * Chooses how boards are dealt from a configured name, falling back to a working variant, not to a
 * "none" value.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads the remotely configured name of the way to deal boards.</summary>
public interface INumbersGenerationAlgorithmVariantMapper
{
    NumbersGenerationAlgorithmVariant Map(string algorithm);
}

/// <inheritdoc />
public sealed class NumbersGenerationAlgorithmVariantMapper : INumbersGenerationAlgorithmVariantMapper
{
    public const string LinearGenerationAlgorithm = "linear";
    public const string BrainGenerationAlgorithm = "brain";

    /// <summary>
    /// Names match exactly, so "brain" gives Brain but "Brain" gives Block. Block has no name of
    /// its own: it is what every other text leads to.
    /// </summary>
    public NumbersGenerationAlgorithmVariant Map(string algorithm) => algorithm switch
    {
        BrainGenerationAlgorithm => NumbersGenerationAlgorithmVariant.Brain,
        LinearGenerationAlgorithm => NumbersGenerationAlgorithmVariant.Linear,
        _ => NumbersGenerationAlgorithmVariant.Block,
    };
}
