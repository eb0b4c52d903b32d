namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The players of a season, best first.</summary>
/// <param name="MyUser">The player's own row; none before the first game of the season.</param>
public sealed record ZandleTournamentLeaderboard(
    ZandleTournamentLeaderboardId Id,
    List<ZandleTournamentLeaderboardPlayer> BestPlayers,
    ZandleTournamentLeaderboardPlayer? MyUser);
