namespace Kestrova.Common.Domain.Functions;

/// <summary>Tells whether the player knows the game well enough for the wheel that multiplies a score.</summary>
public interface ICheckGameScoreMultiplierAvailabilityFunction
{
    bool Execute();
}
