namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The unit in which a season's length is counted.</summary>
public enum TournamentSeasonDurationType
{
    Month = 0,
    Week = 1,
    Day = 2,
    Hour = 3,
    Unknown = 4,
}
