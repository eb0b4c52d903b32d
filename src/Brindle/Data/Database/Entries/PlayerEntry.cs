using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A player, as far as the server told. Times are Unix seconds.</summary>
public sealed record PlayerEntry(
    string Id, string UserId, string Nickname, string AvatarUrl, string Country, string LeagueId, long CreatedAt, long UpdatedAt)
{
    public PlayerEntry(SQLiteCursor row)
        : this(
            row.GetText("ID"), row.GetText("USER_ID"), row.GetText("NAME"), row.GetText("AVATAR"), row.GetText("COUNTRY"), row.GetText("LEAGUE_ID"),
            row.GetLong("CREATED_AT"), row.GetLong("UPDATED_AT"))
    {
    }
}
