namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A user's result of one tournament season; its id is the season id.</summary>
public static class UsersTournamentsSeasonsResultsScheme
{
    public const string OwnerId = "owner_id";
    public const string SeasonId = "season_id";
    public const string TournamentId = "tournament_id";
    public const string State = "state";
    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/tournaments_seasons_results";
}
