namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>How far the journey has come.</summary>
public enum JourneyState
{
    None = 0,
    Announced = 1,
    Available = 2,
    Running = 3,
    Completed = 4,
}
