/*
 * Sends the requests of the cloud gateway to a small HTTP server in the test process and checks
 * what arrived there. The constructor hands the server's address and a passport to
 * CloudServiceFactory, and Send runs a request through FirebaseClient while the headless host is
 * driven until the answer is there. The first request that needs a player causes a sign-in at
 * AuthApi.Endpoint, and the token from that answer travels in the header of the requests after it.
 */
using System.Text.Json;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Tests.Http;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Cloud;

public sealed class CloudApiTests : IDisposable
{
    private readonly HeadlessHost _host = new(100, 100);
    /// <summary>
    /// The path decides the answer: the sign-in gets token t1 and the ids u1 and p1, which the
    /// assertions below look for, and other paths get a null result.
    /// </summary>
    private readonly SmallServer _server = new(static request => SmallServer.Answer(200, request.Path == AuthApi.Endpoint
        ? """{"response":"ok","gameToken":"t1","userId":"u1","playerId":"p1"}"""
        : """{"response":"ok","result":null}"""));

    private readonly CloudGateway _gateway = new();
    private readonly Passport _passport = new();

    public CloudApiTests() => CloudServiceFactory.Create(new Host(_server.Host), _passport);

    public void Dispose()
    {
        _server.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void Every_function_is_called_in_the_players_name_after_one_sign_in()
    {
        Send(_gateway.Users().GetInventory(new(null)));
        Send(_gateway.Users().GetStats(new(null)));
        Send(_gateway.Users().DeleteUser());
        Send(_gateway.Users().Deprecated().UpdateUser(new("u1")));
        Send(_gateway.Players().Get(new(null)));
        Send(_gateway.Shop().GetItems(new("googlePlay", 100, "chips", null)));
        Send(_gateway.Shop().BuyItem(BuyShopItemForm.Create("i1", "chips")));
        Send(_gateway.Inbox().GetMessages());
        Send(_gateway.Inbox().MarkMessagesAsRead(["m1"]));
        Send(_gateway.Leagues().GetScore());
        Send(_gateway.Leagues().GetResult(GetLeagueResultForm.Empty));
        Send(_gateway.Wallets().Get());
        Send(_gateway.Wallets().SpendMoney(new("chips", 5)));
        Send(_gateway.MiniGames().GetInfo(new("jackpot")));
        Send(_gateway.MiniGames().Play(new("jackpot", "x1")));
        Send(_gateway.GameResults().Deprecated().SendGameResult(new("classic", 1, 1, 60, true, 100, "p2")));
        Send(_gateway.Leaderboard().GetLeaderboard());
        Send(_gateway.GroupedLeaderboards().RegisterUser());
        Send(_gateway.GroupedLeaderboards().GetLeaderboards());
        Send(_gateway.GroupedLeaderboards().GetResult(new("g1", 10)));

        Assert.Equal(("u1", "p1"), _passport.Granted);
        // Comparing the whole list proves two things: the sign-in alone goes without a token, and
        // it happens once for twenty calls.
        Assert.Equal([AuthApi.Endpoint], _server.Requests.Where(request => !request.Headers.ContainsKey("gameToken")).Select(request => request.Path));
        // Twenty calls and the sign-in make 21; two functions that shared a path would lower the
        // count.
        Assert.Equal(21, _server.Requests.Select(request => request.Path).Distinct().Count());
        // Skips the sign-in, which has to be the first request because the others need its token.
        Assert.All(_server.Requests.Skip(1), request => Assert.Equal(("POST", "t1"), (request.Method, request.Headers["gameToken"])));
    }

    [Theory]
    [InlineData("", "p1")]
    [InlineData("p2", "p2")]
    public void A_request_without_a_player_asks_about_the_signed_in_one(string asked, string sent)
    {
        // An empty id is replaced by p1 from the sign-in, while p2 goes out as it is.
        Send(_gateway.Players().Get(new(asked)));

        using var body = JsonDocument.Parse(_server.Requests.Last().Body);
        Assert.Equal(sent, body.RootElement.GetProperty("data").GetProperty("playerId").GetString());
    }

    [Fact]
    public void The_health_check_needs_nobody()
    {
        var check = FirebaseClient.Execute(_gateway.Host().CheckHostReachability());
        _host.Until(() => check.IsCompleted);

        Assert.True(check.IsCompletedSuccessfully);
        // A single request also shows that no sign-in came before the check.
        var request = Assert.Single(_server.Requests);
        Assert.Equal(("GET", "/healthCheck", ""), (request.Method, request.Path, request.Body));
    }

    [Fact]
    public void Only_the_first_host_of_a_game_counts()
    {
        // This second call must change nothing. The address is read with GetUri, so no request is
        // sent.
        CloudServiceFactory.Create(new Host("http://localhost:1"), new Passport());

        Assert.Equal(_server.Host + "/wallets-get", _gateway.Wallets().Get().GetUri()!.AbsoluteUri);
    }

    /// <summary>
    /// The server's "result" may be null, but the answer object around it may not. GetResult throws
    /// a failed request's own exception, not an AggregateException.
    /// </summary>
    private void Send<T>(IHttpRequest<T> request)
    {
        var answer = FirebaseClient.Execute(request);
        _host.Until(() => answer.IsCompleted);
        Assert.NotNull(answer.GetAwaiter().GetResult());
    }

    private sealed class Host(string address) : IHostProvider
    {
        public string GetHost() => address;
    }

    private sealed class Passport : IAuthPassportProvider
    {
        /// <summary>
        /// Both ids are null until a sign-in succeeds; a later one would overwrite them.
        /// </summary>
        public (string?, string?) Granted { get; private set; }

        public Task<object> GetPassport() => Task.FromResult<object>(new AuthorizationForm { DeviceId = "d1" });

        public void OnAccessGranted(string? userId, string? playerId) => Granted = (userId, playerId);
    }
}
