/*
 * Names the fields and the root collection of tournament seasons. Seasons of every tournament
 * share this collection, so TournamentId is what tells whose season a document is.
 */
namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>One season of a tournament; its id is the season id.</summary>
public static class TournamentsSeasonsScheme
{
    public const string Id = "id";
    public const string TournamentId = "tournament_id";
    public const string Index = "index";
    public const string State = "state";
    public const string GroupTimeOffset = "group_time_offset";
    public const string AnnounceDate = "announce_date";
    public const string StartDate = "start_date";
    public const string EndDate = "end_date";

    public static string GetCollectionPath() => "nimbal_tournaments_seasons";
}
