/*
 * Turns award rows of tournaments or leagues into awards by range of places, consuming the
 * caller's list on the way.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Puts together what the same places are awarded. The list of rows is used up.</summary>
public static class AwardMapper
{
    public static List<Award> Map(List<TournamentAwardEntry> rows) => Map(rows, ContentItemMapper.Map, static row => row.TournamentId);

    public static List<Award> Map(List<LeagueAwardEntry> rows) => Map(rows, ContentItemMapper.Map, static row => row.LeagueId);

    private static List<Award> Map<T>(List<T> rows, Func<T, ContentItem> toContent, Func<T, string> ownerOf) where T : BaseAwardEntry
    {
        List<Award> awards = [];
        while (rows.Count > 0)
        {
            var first = rows[0];
            var place = new PositionRange(first.StartPlace, first.EndPlace);
            // The first remaining row sets the range, and the rows that InRange accepts for it
            // join its award. Those with other ranges wait for a later round.
            var content = rows.FindAll(IsInside);
            if (content.Count > 0)
            {
                awards.Add(new(place, content.ConvertAll(row => toContent(row))));
                // The grouped rows go, so none is awarded twice. Either branch removes at least
                // one row, which lets the loop end.
                rows.RemoveAll(IsInside);
            }
            else
            {
                // Its end lies before its start.
                Log.Warning($"awards content is empty {ownerOf(first)};");
                rows.RemoveAt(0);
            }

            bool IsInside(T row) => place.InRange(row.StartPlace, row.EndPlace);
        }

        return awards;
    }
}
