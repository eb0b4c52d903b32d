namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The tournaments that the game can play.</summary>
public enum TournamentId
{
    Sandbox = 0,
    MonthlyClassic = 1,
}
