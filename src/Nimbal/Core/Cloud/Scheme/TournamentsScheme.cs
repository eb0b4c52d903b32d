/*
 * Names the fields and the collection of tournament schedules. The constants are the literal
 * stored keys, so a changed value no longer matches documents written under the old one.
 */
namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>The schedule of one tournament; its id is the tournament id.</summary>
public static class TournamentsScheme
{
    public const string Id = "id";
    public const string IsActive = "is_active";
    public const string StartDate = "start_date";
    public const string Period = "period";
    public const string SeasonGroupTimeOffset = "season_group_time_offset";
    public const string SeasonAnnounceTime = "season_announce_time";
    public const string SeasonDuration = "season_duration";
    public const string SeasonDurationType = "season_duration_type";

    /// <summary>
    /// A root collection, so unlike the per-user collections it needs no user id.
    /// </summary>
    public static string GetCollectionPath() => "nimbal_tournaments";
}
