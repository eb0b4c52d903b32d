namespace Kestrova.Common.Presentation.Models;

/// <summary>How a league row or the header above its zone is drawn.</summary>
public enum LeagueZoneVariant
{
    Safe = 0,
    Promotion = 1,
    Elimination = 2,
}
