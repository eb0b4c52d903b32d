/*
 * Follows accounts over real calls to a running server: signing in, moving in from an old
 * installation, changing a profile, deleting and losing an account. Each test starts a server of
 * its own and acts through Player, which keeps the device and the token between calls. Two tests
 * stop the server to read or change its database directly. The helpers at the end wrap the calls
 * whose results the tests need.
 */
using System.Net;
using System.Text;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http.Firebase;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_device_stays_the_same_player_and_signs_in_again_when_its_token_is_old()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        // Both are noted now, as signing in again puts a new token into the same Player.
        var (id, oldToken) = (player.Id, player.Token);
        await player.Spend(250);

        // After 31 days the token must be refused, while the device is still good for a new one.
        server.Clock.Wait(TimeSpan.FromDays(31));
        await Refused.With(HttpStatusCode.Unauthorized, player.Chips());
        await player.SignIn();

        Assert.Equal(id, player.Id);
        Assert.NotEqual(oldToken, player.Token);
        // The 1000 chips of a new player less the 250 spent: the new token leads to the old
        // account.
        Assert.Equal(750, await player.Chips());
    }

    [Fact]
    public async Task Neither_tokens_nor_device_ids_can_be_read_from_the_data()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await server.Stop();

        // Latin1 turns each byte into one character, so plain text can be searched for in a binary
        // file.
        var data = Encoding.Latin1.GetString(await File.ReadAllBytesAsync(server.Database));
        // The id must be found, which proves that the search works before the token and the device
        // are missed.
        Assert.Contains(player.Id, data, StringComparison.Ordinal);
        Assert.DoesNotContain(player.Token, data, StringComparison.Ordinal);
        Assert.DoesNotContain(player.Device, data, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2500, 2500)]
    [InlineData(long.MaxValue, 100000)]
    [InlineData(-5, 0)]
    public async Task What_an_old_installation_brings_is_bounded_and_taken_once(long brought, int taken)
    {
        await using var server = await RunningServer.Start();
        var player = new Player(server.Address);

        // The chips are held between 0 and 100000, and a style that isn't known is passed over
        // without refusing the rest.
        await player.SignIn(brought, "Metal", "NoSuchStyle");
        // The second offer comes from the same device and must change nothing, neither chips nor
        // tiles.
        await player.SignIn(50_000, "Rainbow");

        Assert.Equal(taken, await player.Chips());
        Assert.Equal(["app-DefaultGreen", "tiles-ClassicWhite", "tiles-Metal"], (await player.Belongings()).Order());

        await Delete(player);
        // Deleting the account doesn't make the device new: it gets the usual 1000 chips, but what
        // it brings is not taken a second time.
        await player.SignIn(50_000, "Rainbow");

        Assert.Equal(1000, await player.Chips());
        Assert.DoesNotContain("tiles-Rainbow", await player.Belongings());
    }

    [Fact]
    public async Task A_profile_is_plain_bounded_text_and_keeps_what_is_not_given()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        var friend = await server.Welcome();

        // Holds a mark that reverses the direction of text, line breaks, a null character, a
        // joined emoji and far too many letters.
        await Change(player, name: "\u202E Ada\r\n\0Lovelace👩‍👧 " + new string('x', 5000), country: "gb");
        // Neither a null name nor an empty country may wipe out what was stored before.
        await Change(player, name: null, country: "");

        var profile = await Profile(friend, player.Id);
        Assert.StartsWith("AdaLovelace👩‍👧", profile.DisplayName, StringComparison.Ordinal);
        // The length is given as a range, since the cut need not fall at one exact character.
        Assert.InRange(profile.DisplayName!.Length, 20, 30);
        Assert.Equal("gb", profile.UserCountry);
        Assert.NotEqual(profile.CreatedAt, profile.UpdatedAt);
    }

    [Fact]
    public async Task A_deleted_player_is_gone()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        var friend = await server.Welcome();
        await player.Win(150);

        await Delete(player);

        await Refused.With(HttpStatusCode.Unauthorized, player.Chips());
        await Refused.With(HttpStatusCode.NotFound, Profile(friend, player.Id));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public async Task Whoever_lost_his_account_is_told_and_whoever_deleted_it_is_not(bool hasLeftBefore, bool leavesAgain)
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        player.Language = "de";
        // The cases are no deletion, one, and two in a row; each deletion is followed by a new
        // account on the same device.
        foreach (var leaves in new[] { hasLeftBefore, leavesAgain })
        {
            if (!leaves)
                continue;

            await Delete(player);
            await player.SignIn();
            // Whoever deleted his account himself starts with an empty inbox, without the message
            // about a loss.
            Assert.Empty(await Inbox(player));
        }

        await server.Stop();
        using (var data = new SQLiteConnection(server.Database, isTraceEnabled: false))
        {
            data.Open();
            // Takes the account away behind the server's back, which is how a loss differs from a
            // deletion by the player.
            data.Execute("DELETE FROM players WHERE device IS NOT NULL");
        }

        await server.StartAgain();
        // Only the device and the language are carried over, as a client would have them whose
        // account the server no longer knows.
        player = new(server.Address) { Device = player.Device, Language = "de" };
        await player.SignIn();

        var message = Assert.Single(await Inbox(player));
        Assert.Equal("Dein Konto ist verloren", message.Payload!.Title);
        // Once read, the message must not be written again by the next sign-in.
        await player.Call("inbox-markMessagesAsRead", new ReadMessagesForm([message.Id]), CloudJson.Default.ReadMessagesFormBody, CloudJson.Default.EmptyFunctionResult);
        await player.SignIn();
        Assert.Empty(await Inbox(player));
    }

    private static async Task<IReadOnlyList<MessageData>> Inbox(Player player) => (await player.Call(
        "inbox-getMessages", new GetInboxForm("new", 100), CloudJson.Default.GetInboxFormBody, CloudJson.Default.GetMessagesResponse)).Result!.Messages!;

    private static Task Delete(Player player) => player.Call(
        "users-deleteUser", new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.EmptyFunctionResult);

    /// <summary>
    /// The form names somebody else, yet the test finds the change in the profile of the player who
    /// sent it.
    /// </summary>
    private static Task Change(Player player, string? name, string? country) => player.Post(
        "updateUser", new UpdateUserForm("somebody else", null, country, null, null, name, null), CloudJson.Default.UpdateUserForm, CloudJson.Default.FirebaseResponse);

    private static async Task<PlayerData> Profile(Player asking, string id) =>
        (await asking.Call("players-get", new GetPlayerDataForm(id), CloudJson.Default.GetPlayerDataFormBody, CloudJson.Default.GetPlayerResponse)).Result!;
}
