using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A tournament's award with the item that it gives, where it gives one.</summary>
public sealed record TournamentAwardEntry : BaseTournamentAwardEntry
{
    public TournamentAwardEntry(SQLiteCursor row) : base(row) => CatalogItem = CatalogItemEntry.ReadIfAny(row);

    public CatalogItemEntry? CatalogItem { get; }
}
