/*
 * Rebuilds a tournament for the domain from its row and award rows: only the number 1 reads as
 * participating, and absent awards become an empty list.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class TournamentInfoMapper
{
    /// <param name="awards">Used up.</param>
    public static TournamentInfo Map(TournamentEntry row, List<TournamentAwardEntry>? awards) => new(
        row.Id,
        row.Name,
        CloudNames.TournamentClassMapper.Map(row.Type),
        row.GroupQuantity,
        row.Period,
        CloudTime.ToDate(row.StartDate),
        CloudTime.ToDate(row.EndDate),
        playerParticipating: row.PlayerParticipating == 1,
        row.Target,
        AwardMapper.Map(awards ?? []));
}
