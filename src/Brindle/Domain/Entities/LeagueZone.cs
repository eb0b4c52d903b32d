namespace Kestrova.Common.Domain.Entities;

/// <summary>Where a place in the league leads at the end of the season.</summary>
public enum LeagueZone
{
    None = 0,
    Up = 1,
    Down = 2,
    Safe = 3,
}
