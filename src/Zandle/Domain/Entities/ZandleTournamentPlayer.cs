namespace Kestrova.Zandle.Domain.Entities;

/// <summary>Somebody who takes part in a season.</summary>
/// <param name="JoinedAt">In Unix seconds.</param>
public sealed record ZandleTournamentPlayer(
    string UserId, string Name, string Avatar, string Country, string TournamentId, string TournamentSeasonId, long JoinedAt);
