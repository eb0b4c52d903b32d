/*
 * Builds league rows from three cloud shapes; what a shape does not supply is left to the defaults
 * of LeagueEntry.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class LeagueEntryMapper
{
    public static LeagueEntry Map(PlayerLeagueData league) => new(league.Id, Name: "", league.Index);

    public static LeagueEntry Map(LeaguePreviewData league) => new(league.Id, league.LeagueName ?? "", league.Index);

    /// <summary>
    /// Name holds the group id here, and LeagueInfoMapper reads it back as such.
    /// </summary>
    public static LeagueEntry Map(LeagueScoreData score)
    {
        // Missing details become an empty object, so the row is still made.
        var season = score.LeagueDetails ?? new();
        return new(
            score.LeagueId,
            Name: score.GroupId ?? "",
            season.Index,
            SeasonStart: season.StartedAt,
            SeasonEnd: season.StopAt,
            Period: score.Season,
            GroupQuantity: season.GroupSize,
            PlayerParticipating: score.IsPlayerParticipating);
    }
}
