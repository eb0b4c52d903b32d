namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A user's result of one tournament season; its id is the season id.</summary>
public static class UsersTournamentsSeasonsResultsScheme
{
    public const string OwnerId = "owner_id";
    public const string SeasonId = "season_id";
    public const string TournamentId = "tournament_id";
    public const string State = "state";

    /// <summary>Names the one payment of the season's rewards. Never taken back, unlike the state, which a device may send late.</summary>
    public const string Payment = "payment";

    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/tournaments_seasons_results";
}
