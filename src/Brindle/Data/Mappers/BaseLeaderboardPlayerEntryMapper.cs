/*
 * Turns a leaderboard place into a database row, with an empty id where the player is missing.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseLeaderboardPlayerEntryMapper
{
    public static BaseLeaderboardPlayerEntry Map(LeaderboardPlayerData player) => new(player.Player?.Id ?? "", player.Score, player.Position);
}
