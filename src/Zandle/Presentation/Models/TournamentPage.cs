namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The tables of the tournament screen.</summary>
public enum TournamentPage
{
    None = 0,
    TotalScore = 1,
    BestScore = 2,
}
