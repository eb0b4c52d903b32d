namespace Kestrova.Zandle.Domain.Entities;

/// <summary>Where a tournament season stands.</summary>
public enum ZandleTournamentSeasonState
{
    Announced = 0,
    Running = 1,
    Completed = 2,
    Unknown = 3,
}
