/*
 * Holds the "players" columns that others may see; Read needs a row with each column it names,
 * "device" too, because an empty device is what makes a player a rival, though the device itself
 * is not kept in the record.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>A player as others see him.</summary>
internal sealed record PublicPlayer(string Id, string UserId, string Name, string Avatar, string Country, int League, long CreatedAt, long UpdatedAt, bool IsRival)
{
    public PlayerPreviewData Preview => new() { Id = Id, DisplayName = Name, AvatarUrl = Avatar, Location = Country };

    /// <summary>From a row that holds the columns of "players".</summary>
    public static PublicPlayer Read(SQLiteCursor row) => new(
        row.GetString("id")!,
        row.GetString("user_id")!,
        row.GetString("name")!,
        row.GetString("avatar")!,
        row.GetString("country")!,
        row.GetInt("league"),
        row.GetLong("created_at"),
        row.GetLong("updated_at"),
        row.GetByteArray("device").Length == 0);
}
