/*
 * Turns one player's league result into a standings row; a missing player, league, group or zone
 * is stored as empty text.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseLeaguePlayerEntryMapper
{
    public static BaseLeaguePlayerEntry Map(LeaguePlayerResultData player, string? leagueId, string? groupId) =>
        new(player.Player?.Id ?? "", leagueId ?? "", groupId ?? "", player.Score, player.Position, player.Zone ?? "");
}
