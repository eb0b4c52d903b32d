using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <param name="AvailableTime">When it can be played again, in Unix seconds.</param>
public sealed record BaseMiniGameEntry(string Id, long AvailableTime)
{
    public BaseMiniGameEntry(SQLiteCursor row) : this(row.GetText("ID"), row.GetLong("AVAILABLE_TIME"))
    {
    }
}
