/*
 * Lists a leaderboard's columns; tournament, game and property are the three that
 * TOURNAMENTS_LEADERBOARDS_REWARDS repeats to point at it.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_LEADERBOARDS and its columns.</summary>
public static class TournamentsLeaderboardsScheme
{
    public const string TableName = "TOURNAMENTS_LEADERBOARDS";

    public const string TournamentId = "TOURNAMENT_ID";
    public const string GameId = "GAME_ID";
    public const string GamePropertyId = "GAME_PROPERTY_ID";
    /// <summary>
    /// Corresponds by name to the sorting orders asc and desc.
    /// </summary>
    public const string TournamentLeaderboardSortingOrderId = "TOURNAMENT_LEADERBOARD_SORTING_ORDER_ID";
    public const string Size = "SIZE";
}
