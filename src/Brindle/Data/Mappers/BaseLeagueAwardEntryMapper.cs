/*
 * Joins a league's id to the award row that BaseAwardEntryMapper makes for tournaments as well.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseLeagueAwardEntryMapper
{
    public static BaseLeagueAwardEntry Map(ContentObjectData content, string leagueId, PlaceData place) =>
        new(leagueId, BaseAwardEntryMapper.Map(content, place));
}
