namespace Kestrova.Nimbal.Features.Tournaments;

/// <summary>Whose group in which season is wanted, ranked by which statistic.</summary>
public readonly record struct GetTournamentLeaderboardArgs(
    string TournamentId, string SeasonId, string GameId, string GamePropertyId, string? UserId);
