/*
 * Reads months together with the catalog item each one rewards, using one shared query for the
 * full list and the single month.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>Reads DAILY_CHALLENGES_MONTHS with the rewarded catalog items.</summary>
public sealed class DcMonthsRepositorty(IDatabase database, IMapper<ICursor, DcMonth> dcMonthFromCursorMapper)
    : IDcMonthsRepositorty
{
    /// <summary>
    /// Has no closing semicolon so that GetDcMonth can append its condition. The inner join leaves
    /// out a month whose reward is not in the catalog: GetDcMonths skips it, GetDcMonth throws.
    /// </summary>
    private const string SelectMonths =
        """
        SELECT DAILY_CHALLENGES_MONTHS.ID, DAILY_CHALLENGES_MONTHS.REWARD_CATALOG_ITEM_ID,
            CATALOG_ITEMS.CLASS, CATALOG_ITEMS.FAMILY, CATALOG_ITEMS.PATH
        FROM DAILY_CHALLENGES_MONTHS
        INNER JOIN CATALOG_ITEMS ON CATALOG_ITEMS.ID = REWARD_CATALOG_ITEM_ID
        """;


    public IReadOnlyList<DcMonth> GetDcMonths() => database.Fetch($"{SelectMonths};", dcMonthFromCursorMapper);

    public DcMonth GetDcMonth(int monthId) =>
        database.Fetch($"{SelectMonths} WHERE DAILY_CHALLENGES_MONTHS.ID = ?;", dcMonthFromCursorMapper, monthId)
            is [var month, ..]
            ? month
            : throw new InvalidOperationException($"Daily challenges month '{monthId}' has no reward!");
}
