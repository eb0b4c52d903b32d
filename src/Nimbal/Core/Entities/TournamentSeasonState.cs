namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Where a season stands.</summary>
public enum TournamentSeasonState
{
    None = 0,
    Announced = 1,
    Running = 2,
    Completed = 3,
    Unknown = 4,
}
