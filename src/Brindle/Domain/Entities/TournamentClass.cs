namespace Kestrova.Common.Domain.Entities;

/// <summary>Which periodic ranking a tournament is.</summary>
public enum TournamentClass
{
    Undefined = 0,
    League = 1,
    Daily = 2,
    Monthly = 3,
    Weekly = 4,
}
