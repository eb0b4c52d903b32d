using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

/// <summary>The cache knows one group a tournament, which carries the tournament's id.</summary>
public static class BaseTournamentPlayerEntryMapper
{
    /// <summary>Where the player at this device stands.</summary>
    public static BaseTournamentPlayerEntry Map(GroupedLeaderboardData tournament, string playerId) =>
        new(playerId, tournament.Id, tournament.Id, tournament.Score, tournament.Position);

    public static BaseTournamentPlayerEntry Map(GroupedLeaderboardPlayerData player, string tournamentId) =>
        new(player.PlayerId ?? "", tournamentId, tournamentId, player.Score, player.Position);
}
