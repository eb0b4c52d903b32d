namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How often a tournament's seasons come.</summary>
public enum TournamentPeriod
{
    None = 0,
    OnceInDay = 1,
    OnceInWeek = 2,
    OnceInMonth = 3,
    OnceInYear = 4,
    Unknown = 5,
}
