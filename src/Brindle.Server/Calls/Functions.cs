/*
 * Binds each path that clients call to the function that answers it. Apart from the health check,
 * a request goes through Answer, which reads the JSON form, runs the function inside Database.Run
 * and writes the result. Map and MapPlain put AsPlayer in between, which finds the player by the
 * token and settles ended seasons before the function sees the call. Failures are thrown, mostly
 * as Refusal, and become answers in Refusals.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Brindle.Server.Games;
using Kestrova.Brindle.Server.Rooms;
using Kestrova.Brindle.Server.Storage;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Calls;

/// <summary>All functions that clients can call, and what answers them.</summary>
internal static class Functions
{
    public const string TokenHeader = "gameToken";
    private const string LanguageHeader = "lang";

    private static readonly TimeSpan s_healthyWait = TimeSpan.FromSeconds(5);
    /// <summary>
    /// Used for reading only. The strict resolver makes a form that lacks a required field fail
    /// with a JsonException, while answers are written with the plain metadata of
    /// CloudJson.Default.
    /// </summary>
    private static readonly JsonSerializerOptions s_forms = new(CloudJson.Default.Options) { TypeInfoResolver = CloudJson.Default.Strict() };

    public static void MapFunctions(this IEndpointRouteBuilder routes)
    {
        // Resolved once, while the routes are mapped, and captured by the handlers below, so all
        // requests work with this one instance.
        var house = routes.ServiceProvider.GetRequiredService<RoomHouse>();
        routes.MapGet("/healthCheck", AnswerHealth);
        // Goes to Answer directly, without AsPlayer, because a device has no token until this call
        // gives it one.
        routes.MapPost("/createUser", (context) => Answer(context, SigningIn.SignIn, CloudJson.Default.AuthorizationForm, CloudJson.Default.AuthorizationResponse));

        routes.MapPlain("/updateUser", Profiles.Change, CloudJson.Default.UpdateUserForm);
        routes.MapPlain("/sendGameResult", (call, result) =>
        {
            // Take comes first: if it throws, Finish is not reached and the house does not hear of
            // an end that was not accepted. Take also gets house.IsPlaying, so it can ask about
            // the game while the house still has it.
            GameResults.Take(call, result, house.IsPlaying);
            house.Finish(result.PaymentId ?? "", call.Player);
        }, CloudJson.Default.SendGameResultForm);

        routes.Map("/players-get", Profiles.Get, CloudJson.Default.GetPlayerDataFormBody, CloudJson.Default.GetPlayerResponse);
        // The form is ignored; the token already says whose game is sought.
        routes.Map(
            "/players-getRunningGame",
            (call, _) => new GetRunningGameResponse { Result = house.FindGame(call.Player) },
            CloudJson.Default.FirebaseRequestFormBody,
            CloudJson.Default.GetRunningGameResponse);
        routes.Map("/users-deleteUser", Profiles.Delete, CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.EmptyFunctionResult);
        routes.Map("/users-getStats", Statistics.Get, CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserStatsResponse);
        routes.Map("/users-getInventory", Belongings.Get, CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserInventoryResponse);

        routes.Map("/wallets-get", Wallet.Get, CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetWalletResponse);
        routes.Map("/wallets-spendMoney", Wallet.Spend, CloudJson.Default.SpendMoneyFormBody, CloudJson.Default.GetWalletResponse);
        routes.Map("/shop-getItems", Shop.GetItems, CloudJson.Default.GetShopDataFormBody, CloudJson.Default.GetShopItemsResponse);
        routes.Map("/shop-buyItem", Shop.Buy, CloudJson.Default.BuyShopItemFormBody, CloudJson.Default.EmptyFunctionResult);
        routes.Map("/miniGames-getInfo", MiniGames.Get, CloudJson.Default.GetMiniGamesFormBody, CloudJson.Default.GetMiniGamesInfoResponse);
        routes.Map("/miniGames-play", MiniGames.Play, CloudJson.Default.PlayMiniGameFormBody, CloudJson.Default.PlayMiniGameResponse);

        routes.Map("/inbox-getMessages", Messages.Get, CloudJson.Default.GetInboxFormBody, CloudJson.Default.GetMessagesResponse);
        routes.Map("/inbox-markMessagesAsRead", Messages.MarkAsRead, CloudJson.Default.ReadMessagesFormBody, CloudJson.Default.EmptyFunctionResult);

        routes.Map("/top-get", Leaderboard.Get, CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetLeaderboardResponse);
        routes.Map("/leagues-getScore", Leagues.GetScore, CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetLeagueScoreResponse);
        routes.Map("/leagues-getResult", Leagues.GetResult, CloudJson.Default.GetLeagueResultFormBody, CloudJson.Default.GetLeagueResultResponse);
        routes.Map("/gLeaderboards-addInitialScore", Tournaments.Join, CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.EmptyFunctionResult);
        routes.Map("/gLeaderboards-getLeaderboards", Tournaments.GetAll, CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetGroupedLeaderboardsResponse);
        routes.Map("/gLeaderboards-getResult", Tournaments.GetResult, CloudJson.Default.GetGroupedLeaderboardResultFormBody, CloudJson.Default.GetGroupedLeaderboardResultResponse);
    }

    private static async Task AnswerHealth(HttpContext context)
    {
        // The Refusal carries the 503, so a monitor can go by the status alone. The success answer
        // below is written only after the check has passed.
        if (!await context.RequestServices.GetRequiredService<Database>().IsWell(s_healthyWait))
            throw new Refusal(StatusCodes.Status503ServiceUnavailable, "The data can not be read or stored.");

        await context.Response.WriteAsJsonAsync(new() { Response = FirebaseResponse.SuccessResponse }, CloudJson.Default.FirebaseResponse, cancellationToken: context.RequestAborted);
    }

    /// <summary>A function of a signed-in player, whose form comes in an envelope.</summary>
    private static void Map<TForm, TAnswer>(
        this IEndpointRouteBuilder routes,
        string path,
        Func<Call, TForm, TAnswer> function,
        JsonTypeInfo<FirebaseRequestBodyImpl<TForm>> form,
        JsonTypeInfo<TAnswer> answer) where TForm : FirebaseRequestForm =>
        routes.MapPost(path, context => Answer(context, AsPlayer<FirebaseRequestBodyImpl<TForm>, TAnswer>(context, (call, body) => function(call, body.Data)), form, answer));

    /// <summary>A function of a signed-in player, whose form comes as it is.</summary>
    private static void MapPlain<TForm>(
        this IEndpointRouteBuilder routes, string path, Action<Call, TForm> function, JsonTypeInfo<TForm> form) =>
        routes.MapPost(path, context => Answer(context, AsPlayer<TForm, FirebaseResponse>(context, (call, body) =>
        {
            // These functions return nothing, so success is said for them. One that throws never
            // gets to that line.
            function(call, body);
            return new() { Response = FirebaseResponse.SuccessResponse };
        }), form, CloudJson.Default.FirebaseResponse));

    /// <summary>The token alone says who asks. A player named in a form is at most somebody who is asked about.</summary>
    private static Func<Call, TForm, TAnswer> AsPlayer<TForm, TAnswer>(HttpContext context, Func<Call, TForm, TAnswer> function)
    {
        // The headers are read when the request arrives, but the token is looked up only in the
        // returned function, which needs the Call that Database.Run supplies. A missing header
        // reads as an empty string, not as null.
        var token = context.Request.Headers[TokenHeader].ToString();
        var language = context.Request.Headers[LanguageHeader].ToString();
        return (call, form) =>
        {
            // Makes a copy of the record with the player filled in. An unknown or expired token
            // throws here with 401, before anything is done in the player's name.
            call = call with { Player = Tokens.FindPlayer(call, token), Language = language };
            // Has to precede the function, so that what it reads, such as a league or a wallet,
            // already reflects the seasons that have ended.
            SeasonEnds.Settle(call);
            return function(call, form);
        };
    }

    private static async Task Answer<TForm, TAnswer>(
        HttpContext context, Func<Call, TForm, TAnswer> function, JsonTypeInfo<TForm> form, JsonTypeInfo<TAnswer> answer)
    {
        // Web pages of others may send anything but this without asking.
        if (!context.Request.HasJsonContentType())
            throw new Refusal(StatusCodes.Status415UnsupportedMediaType, "The request is not JSON.");

        // The metadata passed in is not strict, so only its type is used, to look up the strict
        // version in s_forms. A body that is the JSON word null is read as null and refused with
        // 400.
        var request = await context.Request.ReadFromJsonAsync((JsonTypeInfo<TForm>)s_forms.GetTypeInfo(form.Type), context.RequestAborted) ?? throw Refusal.Nonsense("The request is empty.");
        // The body is read before Run and the answer written after it, so database work does not
        // wait for a slow connection. Whatever the function throws passes through here and no
        // answer is written.
        var result = await context.RequestServices.GetRequiredService<Database>().Run(call => function(call, request));
        await context.Response.WriteAsJsonAsync(result, answer, cancellationToken: context.RequestAborted);
    }
}
