using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments;

/// <summary>Whose group of which leaderboard is wanted.</summary>
public readonly record struct TournamentLeaderboardSettings(
    string UserId, string TournamentId, string SeasonId, string GameId, string GamePropertyId);

/// <summary>The same with what the configuration and the player's join time add: the group joined at its time or later.</summary>
public readonly record struct TournamentLeaderboardResultSettings(
    TournamentLeaderboardSettings TournamentLeaderboardSettings,
    GameProperty GameProperty,
    SortingOrder SortingOrder,
    int Limit,
    long GroupTime);
