namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>The way in which start boards are dealt.</summary>
public enum NumbersGenerationAlgorithmVariant
{
    Block = 0,
    Linear = 1,
    Brain = 2,
}
