/*
 * Builds a month from a joined row: the months table gives the month's id and the reward's item
 * id, the catalog gives path, class and family. The query must select columns from both.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>Reads a month and its reward.</summary>
public sealed class DcMonthFromCursorMapper : IMapper<ICursor, DcMonth>
{
    public DcMonth Map(ICursor input) => new(
        input.GetInt(DailyChallengesMonthsScheme.Id),
        new(
            input.GetString(DailyChallengesMonthsScheme.RewardCatalogItemId),
            input.GetString(CatalogItemsScheme.Path),
            input.GetString(CatalogItemsScheme.Class),
            input.GetString(CatalogItemsScheme.Family)));
}
