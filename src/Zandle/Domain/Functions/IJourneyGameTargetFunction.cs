using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Functions;

/// <summary>Tells what a journey level asks for.</summary>
public interface IJourneyGameTargetFunction
{
    /// <summary>A new target on every call; a target without a type for a level that does not exist.</summary>
    JourneyGameTarget Execute(int levelNumber);
}
