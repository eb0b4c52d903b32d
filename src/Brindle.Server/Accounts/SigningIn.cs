/*
 * Turns a device id into a session: SignIn hashes the id, looks for the player with that hash,
 * registers one if there is none, and issues a token that later calls are recognised by.
 * Registration fills the wallet and belongings from the house rules, then settles what an earlier
 * installation may bring. The table "imported_devices" outlives the player's row, which is how a
 * returning device is told from a new one.
 */
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;
using Kestrova.Engine;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>Finds the player whose device this is, or welcomes a new one.</summary>
internal static class SigningIn
{
    private const int LongestDeviceId = 200;

    public static AuthorizationResponse SignIn(Call call, AuthorizationForm passport)
    {
        // Null fails the pattern as well. An id of 200 characters passes, one of 201 is refused
        // with 400.
        if (passport.DeviceId is not { Length: > 0 and <= LongestDeviceId } deviceId)
            throw Refusal.Nonsense("The device has no usable id.");

        // The id is all that a device proves itself with, so it is kept like a password.
        var device = Tokens.Hash(deviceId);
        var player = FindPlayer(call, device) ?? Register(call, device, passport);
        Requests.ForgetOld(call);
        return new()
        {
            Response = FirebaseResponse.SuccessResponse,
            GameToken = Tokens.Issue(call, player),
            PlayerId = player,
            UserId = Players.Get(call, player).UserId,
        };
    }

    private static string? FindPlayer(Call call, byte[] device) =>
        call.Tables.First(row => row.GetString("id"), "SELECT id FROM players WHERE device = ?", device);

    private static string Register(Call call, byte[] device, AuthorizationForm passport)
    {
        var player = Guid.NewGuid().ToString("N");
        // ?7 fills both times, so a fresh player has equal ones; Profiles.Change relies on that to
        // make an edited profile differ.
        call.Tables.Change(
            """
            INSERT INTO players (id, user_id, device, name, avatar, country, created_at, updated_at)
            VALUES (?1, ?2, ?3, ?4, ?5, ?6, ?7, ?7)
            """,
            player,
            Guid.NewGuid().ToString("N"),
            device,
            PlainText.Clean(passport.DisplayName, PlainText.LongestName) is { Length: > 0 } name ? name : $"Player {Random.Shared.Next(1000, 10000)}",
            PlainText.Clean(passport.AvatarUrl, PlainText.LongestAddress),
            PlainText.Clean(passport.Locations, PlainText.LongestCountry),
            call.Now);

        // Comes after the insert, as wallet and belongings are given to a player who already
        // exists.
        foreach (var money in call.Rules.Economy.Start)
            Wallet.Add(call, player, money.CurrencyId, money.Amount);
        foreach (var style in call.Rules.Shop.Styles.Where(style => style.IsFree))
            Belongings.Add(call, player, style.ItemId);
        TakeWhatAnOldInstallationBrings(call, device, player, passport.Import);
        return player;
    }

    /// <summary>Once a device, also when its player leaves and comes back.</summary>
    private static void TakeWhatAnOldInstallationBrings(Call call, byte[] device, string player, AuthorizationForm.ImportDataForm import)
    {
        // The insert is ignored, and reports 0 rows, when the device is already listed. That makes
        // it both the test and the record, so a second registration can not import again.
        if (call.Tables.Change("INSERT OR IGNORE INTO imported_devices (device) VALUES (?)", device) == 0)
        {
            Explain(call, device, player);
            return;
        }

        // The client's number is only a claim, so it is bounded: with a limit of 5000, -20 becomes
        // 0 and 9000 becomes 5000.
        Wallet.Set(call, player, CurrencyId.Chips, Math.Clamp(import.Chips, 0, call.Rules.Economy.MostImportedChips));
        foreach (var style in call.Rules.Shop.Styles.Where(style => (style.IsOfTiles ? import.BrindleStyle : import.AppStyles).Contains(style.Id)))
            Belongings.Add(call, player, style.ItemId);
    }

    /// <summary>Who deleted his account knows why he begins anew. Who lost it is told.</summary>
    private static void Explain(Call call, byte[] device, string player)
    {
        // Tests and clears the mark in one statement. A later registration without another
        // deletion therefore finds no mark and is treated as a lost account.
        if (call.Tables.Change("UPDATE imported_devices SET has_left = 0 WHERE device = ? AND has_left", device) > 0)
            return;

        EngineLog.Warning($"A device whose account was lost begins anew, as player {player}.");
        Messages.Send(call, player, InboxMessageEventId.AccountLost, new() { EventId = InboxMessageEventId.AccountLost });
    }
}
