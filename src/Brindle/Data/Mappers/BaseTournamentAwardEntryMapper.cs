/*
 * Ties an award, built by BaseAwardEntryMapper for one place, to the tournament that gives it.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseTournamentAwardEntryMapper
{
    public static BaseTournamentAwardEntry Map(ContentObjectData content, string tournamentId, PlaceData place) =>
        new(tournamentId, BaseAwardEntryMapper.Map(content, place));
}
