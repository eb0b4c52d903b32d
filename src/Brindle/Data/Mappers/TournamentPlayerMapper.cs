/*
 * Makes a tournament player from a leaderboard row or a tournament row, both through one private
 * method.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class TournamentPlayerMapper
{
    /// <param name="instigatorId">The player at this device.</param>
    public static TournamentPlayer Map(LeaderboardPlayerEntry row, string instigatorId) => Map(row.Player, instigatorId, row.Score, row.Position);

    /// <inheritdoc cref="Map(LeaderboardPlayerEntry, string)"/>
    public static TournamentPlayer Map(TournamentPlayerEntry row, string instigatorId) => Map(row.Player, instigatorId, row.Score, row.Position);

    /// <summary>
    /// The player's own id, not the user id, is compared with instigatorId, so callers have to pass
    /// a player id for isMe to come out true.
    /// </summary>
    private static TournamentPlayer Map(PlayerEntry player, string instigatorId, int score, int position) => new(
        player.Id, player.UserId, player.Nickname, player.AvatarUrl, player.Country, isMe: player.Id == instigatorId, score, position);
}
