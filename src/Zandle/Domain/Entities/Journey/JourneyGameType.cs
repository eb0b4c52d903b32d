namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>What wins a journey level.</summary>
public enum JourneyGameType
{
    None = 0,
    Score = 1,
    Crystals = 2,
}
