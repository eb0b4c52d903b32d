/*
 * Wraps the server's HTTP functions in typed methods, so that tests can act as a game client.
 * SignIn comes first: it stores the credentials behind Id and Token and puts the game token into
 * the headers of later requests. Most methods go through Call, which wraps the form in a request
 * body, and then through Post, which sends it and reads the answer. Sign-in and game results use
 * Post directly, because their forms are sent unwrapped.
 */
using System.Net.Http.Json;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Tests;

/// <summary>Somebody who uses the server as the game does. Whatever the server refuses throws, with its status.</summary>
public sealed class Player(Uri address)
{
    private readonly HttpClient _http = new() { BaseAddress = address };
    private AuthorizationResponse? _credentials;

    public string Device { get; init; } = Guid.NewGuid().ToString();

    /// <summary>The server's, where the test moves it.</summary>
    public TravellingClock? Clock { get; init; }

    /// <summary>
    /// Adds a header value and does not replace one, so it is meant to be set once per player.
    /// </summary>
    public string Language { set => _http.DefaultRequestHeaders.Add("lang", value); }

    /// <summary>
    /// Throws before SignIn has stored the credentials, as Token does.
    /// </summary>
    public string Id => _credentials!.PlayerId!;

    public string Token => _credentials!.GameToken!;

    public async Task SignIn(long chips = 1000, params string[] tileStyles)
    {
        var form = new AuthorizationForm { DeviceId = Device, Import = new() { Chips = chips, BrindleStyle = tileStyles } };
        _credentials = await Post("createUser", form, CloudJson.Default.AuthorizationForm, CloudJson.Default.AuthorizationResponse);
        // Signing in again must replace the old token. Without the removal, Add would leave both
        // values in the header.
        _http.DefaultRequestHeaders.Remove("gameToken");
        _http.DefaultRequestHeaders.Add("gameToken", Token);
    }

    public async Task<int> Chips() => Amount(await Call("wallets-get", new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetWalletResponse), "chips");

    public async Task<int> Tickets() => Amount(await Call("wallets-get", new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetWalletResponse), "tickets");

    /// <summary>
    /// Returns the chips left after the payment, taken from the wallet in the answer. A caller who
    /// repeats a payment passes the same request name each time.
    /// </summary>
    public async Task<int> Spend(long chips, string? request = null, string? purpose = null) => Amount(
        await Call("wallets-spendMoney", new SpendMoneyForm("chips", chips) { RequestId = request, Purpose = purpose }, CloudJson.Default.SpendMoneyFormBody, CloudJson.Default.GetWalletResponse), "chips");

    public Task Buy(string item, string? currency = "chips", string? request = null) => Call(
        "shop-buyItem", new BuyShopItemForm { ItemId = item, CurrencyId = currency, RequestId = request }, CloudJson.Default.BuyShopItemFormBody, CloudJson.Default.EmptyFunctionResult);

    public async Task<IEnumerable<string>> Belongings(string? of = null) =>
        (await Call("users-getInventory", new GetUserDataForm(of), CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserInventoryResponse)).Result!.Inventory!.Select(item => item.Id);

    /// <summary>All games together, then each.</summary>
    public async Task<IReadOnlyList<GameStatisticsData>> Statistics() =>
        (await Call("users-getStats", new GetUserDataForm(null), CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserStatsResponse)).Result!.Stats!;

    /// <summary>
    /// The payment is the request name under which the game was paid for, which ties the result to
    /// one particular Spend. The defaults describe a draw game of 3 rounds, 2 of them won, in 95
    /// seconds.
    /// </summary>
    public Task SendResult(bool isWin, int score, string? request = null, string game = "draw", int rounds = 3, int roundsWon = 2, int seconds = 95, string? payment = null) => Post(
        "sendGameResult", new SendGameResultForm(game, rounds, roundsWon, seconds, isWin, score, null) { RequestId = request, PaymentId = payment }, CloudJson.Default.SendGameResultForm, CloudJson.Default.FirebaseResponse);

    /// <summary>The game that he may go on with.</summary>
    public async Task<RunningGameData?> RunningGame() =>
        (await Call("players-getRunningGame", new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetRunningGameResponse)).Result;

    /// <summary>Pays for a game and wins it.</summary>
    public async Task Win(int score, string game = "draw")
    {
        await Spend(100);
        // The server's clock moves by the same 95 seconds that SendResult reports by default, so
        // the claimed duration has really passed. Clock must be set, and the wait is felt by all
        // players of that server.
        Clock!.Wait(TimeSpan.FromSeconds(95));
        await SendResult(isWin: true, score, game: game);
    }

    public Task<TAnswer> Call<TForm, TAnswer>(string function, TForm form, JsonTypeInfo<FirebaseRequestBodyImpl<TForm>> body, JsonTypeInfo<TAnswer> answer)
        where TForm : FirebaseRequestForm => Post(function, new(form), body, answer);

    public async Task<TAnswer> Post<TForm, TAnswer>(string function, TForm form, JsonTypeInfo<TForm> body, JsonTypeInfo<TAnswer> answer)
    {
        using var response = await _http.PostAsJsonAsync(function, form, body);
        // A refusal throws an HttpRequestException that carries the status, whereas a broken
        // connection throws one without. StubbornPlayer tells the two apart by this.
        response.EnsureSuccessStatusCode();
        return (await response.Content.ReadFromJsonAsync(answer))!;
    }

    /// <summary>
    /// Single makes the test fail if the wallet lacks the currency or lists it twice.
    /// </summary>
    private static int Amount(GetWalletResponse wallet, string currency) => wallet.Result!.Money!.Single(money => money.CurrencyId == currency).Amount;
}
