/*
 * Checks how the server reads request bodies, function by function. The first test takes the valid
 * forms in s_calls, turns each into JSON, has Damage.Each spoil it in many ways and posts the
 * results as they are; a refusal is fine, a server error is not. The second fixes by hand which
 * properties may be missing. Both post raw text through HttpClient, because typed calls could not
 * send such forms.
 */
using System.Net;
using System.Net.Http.Json;
using System.Text;
using System.Text.Json;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Tests;

public sealed class FormTests
{
    /// <summary>Stands for another one each time: only a new player's form is read to its end.</summary>
    private const string NewDevice = "new device";

    /// <summary>Every function, with a form as the game sends it.</summary>
    private static readonly (string Function, object Form)[] s_calls =
    [
        ("createUser", new AuthorizationForm { DeviceId = NewDevice, DisplayName = "Ada", Import = new() { Chips = 1, BrindleStyle = ["Blue"], AppStyles = ["SoftRed"] } }),
        ("updateUser", new UpdateUserForm("user", "id", "de", "token", "1.0", "Ada", "fox")),
        ("sendGameResult", new SendGameResultForm("draw", 3, 2, 95, true, 150, "somebody") { PaymentId = "game" }),
        ("players-get", Enveloped(new GetPlayerDataForm(null))),
        ("users-getStats", Enveloped(new GetUserDataForm(null))),
        ("users-getInventory", Enveloped(new GetUserDataForm(null))),
        ("wallets-get", Enveloped(new FirebaseRequestForm())),
        ("wallets-spendMoney", Enveloped(new SpendMoneyForm("chips", 1) { Purpose = "spin" })),
        ("shop-getItems", Enveloped(new GetShopDataForm("desktop", 10, "chips", "5"))),
        ("shop-buyItem", Enveloped(new BuyShopItemForm { ItemId = "tickets-5", CurrencyId = "chips" })),
        ("miniGames-getInfo", Enveloped(new GetMiniGamesForm("jackpot"))),
        ("miniGames-play", Enveloped(new PlayMiniGameForm("jackpot", "jackpot-20") { HasWatchedFullAd = true })),
        ("inbox-getMessages", Enveloped(new GetInboxForm("new", 100))),
        ("inbox-markMessagesAsRead", Enveloped(new ReadMessagesForm(["one"]))),
        ("top-get", Enveloped(new FirebaseRequestForm())),
        ("leagues-getScore", Enveloped(new FirebaseRequestForm())),
        ("leagues-getResult", Enveloped(new GetLeagueResultForm("0", 1, "0"))),
        ("gLeaderboards-addInitialScore", Enveloped(new FirebaseRequestForm())),
        ("gLeaderboards-getLeaderboards", Enveloped(new FirebaseRequestForm())),
        ("gLeaderboards-getResult", Enveloped(new GetGroupedLeaderboardResultForm("daily-1", 10))),
        ("users-deleteUser", Enveloped(new FirebaseRequestForm())),
    ];

    [Fact]
    public async Task No_form_however_damaged_makes_the_server_stumble()
    {
        await using var server = await RunningServer.Start();
        foreach (var (function, form) in s_calls)
        {
            // Each function gets a fresh player, since a damaged form may still be good enough to
            // change the account or, with users-deleteUser, to remove it.
            var player = await server.Welcome();
            // The list holds plain objects, so the runtime type is passed on; it has to be known
            // to CloudJson, or serializing throws.
            var whole = JsonSerializer.SerializeToNode(form, form.GetType(), CloudJson.Default)!;
            // "null" and "5" are valid JSON but no objects, which damage inside a form would not
            // cover.
            foreach (var damaged in Damage.Each(whole).Prepend("null").Append("5"))
            {
                using var http = new HttpClient { BaseAddress = server.Address, DefaultRequestHeaders = { { "gameToken", player.Token } } };
                using var response = await http.PostAsync(function, new StringContent(damaged.Replace(NewDevice, $"{Guid.NewGuid()}"), Encoding.UTF8, "application/json"));
                // A damaged form can still be acceptable, so success passes as well; from 500 on
                // the server itself has failed. The message names the function and the form needed
                // to repeat it.
                Assert.True((int)response.StatusCode < 500, $"{function} {damaged}: {response.StatusCode}");
                if (response.StatusCode == HttpStatusCode.BadRequest)
                    Assert.False(string.IsNullOrEmpty((await response.Content.ReadFromJsonAsync(CloudJson.Default.FirebaseResponse))!.Message));
            }
        }
    }

    /// <summary>
    /// Leaving a property out and sending null are different things: a missing import is fine, as
    /// is an empty one, but null is refused although the property is optional. The empty data of
    /// inbox-markMessagesAsRead lacks the message ids, which are required, while wallets-get needs
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("createUser", """{"deviceId":"mine"}""", HttpStatusCode.OK)]
    [InlineData("createUser", """{"deviceId":"mine","import":{}}""", HttpStatusCode.OK)]
    [InlineData("createUser", """{"deviceId":"mine","import":null}""", HttpStatusCode.BadRequest)]
    [InlineData("updateUser", """{"gameClient":{"displayName":"Ada"}}""", HttpStatusCode.OK)]
    [InlineData("updateUser", """{"gameClient":null}""", HttpStatusCode.BadRequest)]
    [InlineData("inbox-markMessagesAsRead", """{"data":{}}""", HttpStatusCode.BadRequest)]
    [InlineData("wallets-get", """{"data":{}}""", HttpStatusCode.OK)]
    public async Task Only_what_is_optional_may_be_left_out(string function, string form, HttpStatusCode status)
    {
        await using var server = await RunningServer.Start();
        using var http = new HttpClient { BaseAddress = server.Address, DefaultRequestHeaders = { { "gameToken", (await server.Welcome()).Token } } };
        using var response = await http.PostAsync(function, new StringContent(form, Encoding.UTF8, "application/json"));
        Assert.Equal(status, response.StatusCode);
    }

    /// <summary>
    /// Puts the form under "data", where most functions look for it; createUser, updateUser and
    /// sendGameResult take theirs bare.
    /// </summary>
    private static FirebaseRequestBodyImpl<T> Enveloped<T>(T form) where T : FirebaseRequestForm => new(form);
}
