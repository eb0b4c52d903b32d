namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A tournament with the season that the player sees.</summary>
public sealed record ZandleTournament(string Id, bool IsActive, ZandleTournamentSeason? ActiveSeason);
