/*
 * Turns a tournament reported by the cloud into a database row, storing missing texts as empty
 * strings and the participation flag as 1 or 0.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class TournamentEntryMapper
{
    public static TournamentEntry Map(GroupedLeaderboardData tournament) => new(
        tournament.Id,
        tournament.Name ?? "",
        tournament.TourneyClass ?? "",
        tournament.GroupSize,
        tournament.Duration,
        tournament.StartedAt,
        tournament.FinishedAt,
        tournament.IsPlayerParticipating ? 1 : 0,
        tournament.TargetEntity ?? "");
}
