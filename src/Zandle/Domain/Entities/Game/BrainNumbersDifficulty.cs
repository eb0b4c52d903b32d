namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>How many of the five digit pairs are dealt an odd number of times and so leave a digit over.</summary>
public enum BrainNumbersDifficulty
{
    Easy = 1,
    Normal = 3,
    Hard = 5,
}
