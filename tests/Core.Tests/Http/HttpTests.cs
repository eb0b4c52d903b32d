/*
 * Sends real requests to a SmallServer on this machine and checks what went over the wire and what
 * came back. The first tests use RequestExecutor alone, the later ones FirebaseClient, which adds
 * credentials, signs in and repeats refused requests. Serve or Client must run before a request is
 * built, because each starts a new server with a new address. Result keeps the headless host going
 * until a task is done and then hands out its value or its exception. The sign-in is played by
 * SignIn, which calls back into the client that is waiting for it.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;
using Kestrova.Engine;
using Kestrova.Platform.Web;
using HttpMethod = Kestrova.Core.Http.HttpMethod;

namespace Kestrova.Core.Tests.Http;

public sealed partial class HttpTests : IDisposable
{
    private readonly HeadlessHost _host = new(100, 100);
    /// <summary>
    /// The timeout is static and outlives the test, so Dispose has to put it back.
    /// </summary>
    private readonly TimeSpan _timeoutBefore = WebRequest.Timeout;
    /// <summary>
    /// Stands in until a test calls Serve; it cuts every connection.
    /// </summary>
    private SmallServer _server = new(static _ => null);

    /// <summary>
    /// Runs before the first test, so that the generated metadata for the types below is in place
    /// when a body is read or written.
    /// </summary>
    static HttpTests() => HttpJson.Use(Records.Default);

    public void Dispose()
    {
        WebRequest.Timeout = _timeoutBefore;
        _server.Dispose();
        _host.Dispose();
    }

    [Theory]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\ngone", 404, "gone")]
    [InlineData("HTTP/1.1 302 Found\r\nLocation: http://example.invalid/\r\nContent-Length: 0\r\n\r\n", 302, "")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 40\r\n\r\n{\"name\":", 0, "")] // cut in the middle
    [InlineData("this is no web server\r\n\r\n", 0, "")]
    [InlineData(null, 0, "")]
    [InlineData("", 0, "")] // never answers
    public void A_refusal_and_silence_fail_with_their_code(string? answer, long code, string body)
    {
        Serve(_ => answer);
        if (answer == "")
            WebRequest.Timeout = TimeSpan.FromMilliseconds(300);

        var error = Assert.Throws<HttpException>(() => Result(new RequestExecutor<Named>(Request("/a")).Execute()));

        // A complete answer keeps its status and body, and the redirect is reported as 302 rather
        // than followed. Whatever breaks off, makes no sense or never comes has code 0 and no
        // body.
        Assert.Equal((code, body), (error.Code, error.Response));
        Assert.NotEmpty(error.Message);
    }

    [Fact]
    public void A_good_answer_is_its_record_and_nonsense_is_a_failure()
    {
        Serve(request => SmallServer.Answer(200, request.Path switch { "/good" => """{"name":"Zoë"}""", "/empty" => "", _ => "<html>" }));

        Assert.Equal("Zoë", Result(new RequestExecutor<Named>(Request("/good")).Execute())!.Name);
        // An empty body with status 200 is no error but a null record.
        Assert.Null(Result(new RequestExecutor<Named>(Request("/empty")).Execute()));
        Assert.Throws<JsonException>(() => Result(new RequestExecutor<Named>(Request("/nonsense")).Execute()));
    }

    [Fact]
    public void A_record_goes_before_the_form_and_its_empty_texts_as_none()
    {
        Serve(static _ => SmallServer.Answer(200));
        var request = Request("/a");
        request.SetMethod(HttpMethod.CREATE);
        request.SetBodyForm(new Dictionary<string, object?> { ["a b"] = "c&d", ["n"] = 5, ["gone"] = null });
        Result(new RequestExecutor<Named>(request).Execute());
        // The form from above is still set, so this also shows that the record wins over it.
        request.SetBodyJson(new Named("") { Others = [""] });
        Result(new RequestExecutor<Named>(request).Execute());

        // The form leaves out the null field. In the record an empty text becomes null, but one
        // inside an array stays as it is.
        Assert.Equal(["a+b=c%26d&n=5", """{"name":null,"others":[""]}"""], _server.Requests.Select(received => received.Body));
        Assert.All(_server.Requests, received => Assert.Equal("CREATE", received.Method));
    }

    [Fact]
    public void Requests_at_once_share_one_sign_in()
    {
        var client = Client(static request => request.Path == "/signIn" ? SmallServer.Answer(200, "t1") : SmallServer.Answer(200, """{"name":"a"}"""));

        Result(Task.WhenAll(client.NewCall(Call("/a")).Execute(), client.NewCall(Call("/b")).Execute()));

        // Both calls start without credentials; the second must wait for the sign-in of the first
        // instead of starting its own.
        Assert.Equal(1, _server.CountOf("/signIn"));
        Assert.Equal(1, _server.CountOf("/a?playerId=p1"));
        var last = _server.Requests.Last();
        Assert.Equal(("t1", "en", "application/json"), (last.Headers["gameToken"], last.Headers["lang"], last.Headers["Content-Type"]));
        // The body began as the empty one and was filled in by the client. The playerId was asked
        // for as a parameter only, so it stands in the address and is null here.
        Assert.Equal("""{"data":{"playerId":null,"userId":"u1","gametoken":"t1","lang":"en"}}""", last.Body);
    }

    [Fact]
    public void A_refused_token_is_replaced_once_for_all_who_showed_it()
    {
        var client = Client(request => request.Path == "/signIn" ? SmallServer.Answer(200, "new")
            : request.Headers["gameToken"] == "new" ? SmallServer.Answer(200)
            : SmallServer.Answer(401));
        client.SetCredentials("old", "u1", "p1");

        Result(Task.WhenAll(client.NewCall(Call("/a")).Execute(), client.NewCall(Call("/b")).Execute()));

        Assert.Equal(1, _server.CountOf("/signIn"));
        // SignIn hands out new only when told to invalidate, so this also proves that the refusal
        // was passed on to it.
        Assert.Equal("new", client.Credentials.GameToken);
    }

    [Theory]
    [InlineData(401, 1, 2)]
    [InlineData(429, 4, 1)]
    [InlineData(500, 4, 1)]
    public void A_refused_sign_in_fails_and_waits_for_nobody(int code, int signIns, int callsWhenSignedIn)
    {
        // The sign-in gets the code under test and every other request 401, so the code of an
        // error tells which of the two was refused.
        var client = Client(request => SmallServer.Answer(request.Path == "/signIn" ? code : 401));

        Assert.Equal(code, Assert.Throws<HttpException>(() => Result(client.NewCall(Call("/a")).Execute())).Code);
        // A 401 is final at the first attempt, while 429 and 500 are tried four times in all.
        Assert.Equal(signIns, _server.CountOf("/signIn"));

        // The same in the middle of a request, whose own refusal then holds.
        client.SetCredentials("old", "u1", "p1");
        Assert.Equal(401, Assert.Throws<HttpException>(() => Result(client.NewCall(Call("/a")).Execute())).Code);
        Assert.Equal(2 * signIns, _server.CountOf("/signIn"));
        // Counts both halves of the test. For 429 and 500 the range allows exactly one call, so
        // the first half, which had no credentials, sent none.
        Assert.InRange(_server.CountOf("/a?playerId=p1"), 1, callsWhenSignedIn);
    }

    [Theory]
    [InlineData(HttpMethod.GET, 500, 1, 2, 1)]
    [InlineData(HttpMethod.GET, 429, 9, 3, 5)]
    [InlineData(HttpMethod.POST, 429, 9, 4, 14)]
    public void A_busy_server_is_asked_again_after_growing_pauses(HttpMethod method, int code, int refusals, int requests, int seconds)
    {
        // The server records a request before it asks for the answer, so the first one already
        // sees a count of 1. With one refusal the second request gets 200; nine are more than the
        // client ever tries.
        var client = Client(_ => SmallServer.Answer(_server.Requests.Count <= refusals ? code : 200));
        client.SetCredentials("t1", "u1", "p1");
        var call = Call("/a");
        call.SetMethod(method);

        var begin = Clock.RealTime;
        var task = client.NewCall(call).Execute();
        // True only where the server gives in before the client does: 1 < 2 succeeds, while 9
        // against 3 or 4 must end in the error.
        if (refusals < requests)
            Result(task);
        else
            Assert.Equal(code, Assert.Throws<HttpException>(() => Result(task)).Code);

        Assert.Equal(requests, _server.Requests.Count);
        // Only a lower bound, since a slow machine may take longer. A POST is tried once more than
        // a GET on 429, and its total rises from 5 to at least 14 seconds.
        Assert.True(Clock.RealTime - begin >= seconds);
    }

    [Fact]
    public void Without_a_way_to_sign_in_nothing_is_sent()
    {
        Serve(static _ => SmallServer.Answer(200));

        // The throw comes from NewCall itself, before there is anything to execute.
        Assert.Throws<UnauthorizedAccessException>(() => { FirebaseClient.NewClient().NewCall(Call("/a")); });
        Assert.Empty(_server.Requests);
    }

    [Fact]
    public void The_games_own_client_remembers_the_player_until_it_is_cleared()
    {
        var client = FirebaseClient.DefaultInstance;
        client.SetCredentials("t1", "u1", "p1");
        client.SetLanguage("de");
        Assert.Equal(("t1", "u1", "p1", "de"), Stored());

        // A client made by NewClient keeps its credentials to itself, so the stored ones stay
        // those of the default instance.
        FirebaseClient.NewClient().SetCredentials("t2", "u2", "p2");
        Assert.Equal(("t1", "u1", "p1", "de"), Stored());

        client.Clear();
        Assert.Equal(("", "", "", "en"), Stored());
        Assert.False(client.Credentials.IsValid);

        static (string, string, string, string) Stored() =>
            (FirebaseClientParams.GameToken, FirebaseClientParams.UserId, FirebaseClientParams.PlayerId, FirebaseClientParams.Language);
    }

    [Fact]
    public void The_games_end_breaks_its_requests_off()
    {
        // The test runner's own context would wait for what the ended game never runs.
        SynchronizationContext.SetSynchronizationContext(MainThread.Instance);
        var client = FirebaseClient.DefaultInstance;
        Serve(static _ => "");
        client.SetAuthProvider(new SignIn(_server.Host));
        // Not awaited, as the server never answers this request.
        _ = client.NewCall(Call("/a")).Execute();
        // The request has to reach the server first, or there would be no connection to hang up.
        _host.Until(() => _server.Requests.Count == 1);

        _host.Dispose();

        Assert.True(SpinWait.SpinUntil(() => _server.HungUp == 1, TimeSpan.FromSeconds(5)));
        using var next = new HeadlessHost(100, 100);
        // With a new host running, the default client is a new one and not the one whose requests
        // were broken off.
        Assert.NotSame(client, FirebaseClient.DefaultInstance);
    }

    private void Serve(Func<SmallServer.Received, string?> answer)
    {
        // Starting afresh also empties the list of requests, so the counts of a test begin at
        // zero.
        _server.Dispose();
        _server = new(answer);
    }

    private FirebaseClient Client(Func<SmallServer.Received, string?> answer)
    {
        Serve(answer);
        var client = FirebaseClient.NewClient();
        client.SetAuthProvider(new SignIn(_server.Host));
        return client;
    }

    private HttpRequest<Named> Request(string path) => new(new(_server.Host + path), HttpMethod.GET);

    /// <summary>
    /// Needs a token, the userId in the body and the playerId in the address, so it cannot go out
    /// before the client has credentials.
    /// </summary>
    private IHttpRequest<Named> Call(string path) =>
        FirebaseRequest.Builder<Named>(_server.Host, path, HttpMethod.POST)
            .SetRequiredGameToken(true)
            .SetReqiredBodyFieldUserId(true)
            .SetReqiredParamPlayerId(true)
            .SetBodyJson(FirebaseRequestBody.Empty)
            .Build();

    /// <summary>Plays on until the task is done.</summary>
    private T Result<T>(Task<T> task)
    {
        _host.Until(() => task.IsCompleted);
        // The task is complete, so this does not block, and it throws the original exception
        // rather than an AggregateException, which the exact type checks rely on.
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Sends its request through the client that waits for it.</summary>
    private sealed class SignIn(string host) : IFirebaseAuthProvider
    {
        public async Task<FirebaseClientCredentials> Authorize(IFirebaseClient client, bool invalidateCredentials)
        {
            // Valid credentials are good enough unless the client says they were refused.
            if (client.Credentials.IsValid && !invalidateCredentials)
                return client.Credentials;
            // Built without the demand for a token, unlike Call, because the token is what is
            // being fetched here.
            await client.NewCall((IHttpRequest)FirebaseRequest.Builder<Named>(host, "/signIn", HttpMethod.POST).Build()).Execute();
            return new(invalidateCredentials ? "new" : "t1", "u1", "p1");
        }
    }

    private sealed record Named(string? Name)
    {
        public string[]? Others { get; init; }
    }

    [JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase)]
    [JsonSerializable(typeof(Named))]
    [JsonSerializable(typeof(FirebaseRequestBodyImpl<FirebaseRequestForm>))]
    private sealed partial class Records : JsonSerializerContext;
}
