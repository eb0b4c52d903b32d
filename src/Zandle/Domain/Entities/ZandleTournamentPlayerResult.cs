namespace Kestrova.Zandle.Domain.Entities;

/// <summary>How far the rewards of a player's season have been dealt with.</summary>
public sealed record ZandleTournamentPlayerResult(
    string UserId,
    string TournamentId,
    string TournamentSeasonId,
    ZandleTournamentPlayerResultState State,
    DateTime CreatedAt,
    DateTime UpdatedAt);
