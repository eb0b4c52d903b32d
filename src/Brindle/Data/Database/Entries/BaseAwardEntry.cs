using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>One thing that some places are awarded: an item, a currency or a score. The ids of the other two are empty.</summary>
public record BaseAwardEntry(int StartPlace, int EndPlace, string CatalogItemId, string CurrencyId, string ScoreId, int Amount)
{
    public BaseAwardEntry(SQLiteCursor row)
        : this(
            row.GetInt("START_PLACE"), row.GetInt("END_PLACE"), row.GetText("CATALOG_ID"), row.GetText("CURRENCY_ID"), row.GetText("SCORE_ID"),
            row.GetInt("AMOUNT"))
    {
    }
}
