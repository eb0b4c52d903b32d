using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class PlayerTournamentInfoMapper
{
    /// <param name="awards">Used up.</param>
    /// <param name="player">None while the player does not stand in the tournament.</param>
    /// <param name="instigatorId">The player at this device.</param>
    public static PlayerTournamentInfo Map(
        TournamentEntry row, List<TournamentAwardEntry>? awards, TournamentPlayerEntry? player, string instigatorId) =>
        new(TournamentInfoMapper.Map(row, awards), player is null ? null : TournamentPlayerMapper.Map(player, instigatorId));
}
