/*
 * Reads, edits and deletes rows of the "players" table for a signed-in player. Get takes the id
 * from the form, so it may concern somebody else, while Change and Delete go by call.Player, which
 * comes from the token.
 */
using System.Globalization;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>What players show of themselves.</summary>
internal static class Profiles
{
    public static GetPlayerResponse Get(Call call, GetPlayerDataForm form)
    {
        var player = Players.GetNamed(call, form.PlayerId);
        return new()
        {
            Result = new()
            {
                PlayerId = player.Id,
                UserId = player.UserId,
                DisplayName = player.Name,
                Avatar = player.Avatar,
                UserCountry = player.Country,
                Locations = player.Country,
                CreatedAt = player.CreatedAt,
                UpdatedAt = player.UpdatedAt,
                League = new() { Id = player.League.ToString(CultureInfo.InvariantCulture), Index = player.League },
            },
        };
    }

    /// <summary>Changes what is given; the rest stays.</summary>
    public static void Change(Call call, UpdateUserForm form)
    {
        var player = Players.Get(call, call.Player);
        // The row is read first because each field that is not usefully given is written back with
        // its old value. An edit in the very second of registration, say 1000, is stored as 1001.
        call.Tables.Change(
            "UPDATE players SET name = ?, avatar = ?, country = ?, updated_at = ? WHERE id = ?",
            NewOr(player.Name, form.GameClient.DisplayName, PlainText.LongestName),
            NewOr(player.Avatar, form.GameClient.AvatarUrl, PlainText.LongestAddress),
            NewOr(player.Country, form.GlobalUser.Locations, PlainText.LongestCountry),
            Math.Max(call.Now, player.CreatedAt + 1), // Clients tell an edited profile by its two times.
            player.Id);
    }

    public static EmptyFunctionResult Delete(Call call, FirebaseRequestForm form)
    {
        // Has to run before the delete, since it finds the device through the player's row.
        // SigningIn reads the mark when the device registers again.
        call.Tables.Change("UPDATE imported_devices SET has_left = 1 WHERE device = (SELECT device FROM players WHERE id = ?)", call.Player);
        call.Tables.Change("DELETE FROM players WHERE id = ?", call.Player);
        return new() { Result = FirebaseResponse.SuccessResponse };
    }

    /// <summary>
    /// Text that is empty once cleaned counts as not given, so a field can not be blanked here.
    /// </summary>
    private static string NewOr(string old, string? text, int longest) => PlainText.Clean(text, longest) is { Length: > 0 } clean ? clean : old;
}
