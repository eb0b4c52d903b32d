using Kestrova.Brindle.Server.Calls;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>Finds players by their ids.</summary>
internal static class Players
{
    /// <exception cref="Refusal">There is no such player.</exception>
    public static PublicPlayer Get(Call call, string id) =>
        call.Tables.First(PublicPlayer.Read, "SELECT * FROM players WHERE id = ?", id) ?? throw Refusal.Unknown("player");

    /// <summary>The player whom a form asks about: the asking one where it names none.</summary>
    /// <exception cref="Refusal">There is no such player.</exception>
    public static PublicPlayer GetNamed(Call call, string? id) => Get(call, string.IsNullOrEmpty(id) ? call.Player : id);
}
