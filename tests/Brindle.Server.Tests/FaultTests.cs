/*
 * Puts the server under bad conditions and checks that it answers, recovers or ends as it should.
 * Malformed requests go out through a plain HttpClient, since Player sends well-formed calls;
 * damage is written straight into the database file while the server is stopped. The two tests
 * about ending start GameServer directly to set a short Patience, and so they have to delete their
 * own folder once the server is disposed. Where time matters, either real delays or a
 * TravellingClock drive the server.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Net.WebSockets;
using System.Text;
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Brindle.Server.Storage;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Core.Cloud;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Tests;

public class FaultTests
{
    /// <summary>
    /// Each row must be refused for its own reason. The 5000 brackets nest deeper than the JSON
    /// reader goes, 1e30 fits no whole-number amount, and the SQL text is just a currency of which
    /// the player has none, hence PaymentRequired. The id of 64 * 1024 characters alone fills 64
    /// KiB, so with the JSON around it the body is larger still.
    /// </summary>
    [Fact]
    public async Task Nonsense_is_refused_politely()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        (string Function, string Body, string Type, HttpStatusCode Status)[] requests =
        [
            ("wallets-get", "{\"data\":{}}", "text/plain", HttpStatusCode.UnsupportedMediaType),
            ("wallets-get", "", "application/json", HttpStatusCode.BadRequest),
            ("wallets-get", "null", "application/json", HttpStatusCode.BadRequest),
            ("wallets-get", "{\"data\":null}", "application/json", HttpStatusCode.BadRequest),
            ("wallets-get", "[[[[[[", "application/json", HttpStatusCode.BadRequest),
            ("wallets-get", new string('[', 5000), "application/json", HttpStatusCode.BadRequest),
            ("wallets-spendMoney", "{\"data\":{\"currencyId\":\"chips\",\"amount\":1e30}}", "application/json", HttpStatusCode.BadRequest),
            ("wallets-spendMoney", "{\"data\":{\"currencyId\":\"chips'; DROP TABLE money; --\",\"amount\":1}}", "application/json", HttpStatusCode.PaymentRequired),
            ("wallets-spendMoney", $"{{\"data\":{{\"currencyId\":\"chips\",\"amount\":1,\"requestId\":\"{new string('x', 1000)}\"}}}}", "application/json", HttpStatusCode.BadRequest),
            ("gLeaderboards-getResult", "{\"data\":{\"leaderboardId\":\"daily-99999999999\",\"limit\":-1}}", "application/json", HttpStatusCode.NotFound),
            ("createUser", "{\"deviceId\":\"\"}", "application/json", HttpStatusCode.BadRequest),
            ("updateUser", "{\"globalUser\":null}", "application/json", HttpStatusCode.BadRequest),
            ("players-get", $"{{\"data\":{{\"playerId\":\"{new string('x', 64 * 1024)}\"}}}}", "application/json", HttpStatusCode.RequestEntityTooLarge),
            ("no-such-function", "{}", "application/json", HttpStatusCode.NotFound),
        ];

        using var http = new HttpClient { BaseAddress = server.Address };
        // Without a valid token the refusals could come from the missing sign-in instead of from
        // the body.
        http.DefaultRequestHeaders.Add("gameToken", player.Token);
        foreach (var request in requests)
        {
            using var response = await http.PostAsync(request.Function, new StringContent(request.Body, Encoding.UTF8, new MediaTypeHeaderValue(request.Type)));
            // The body stands on both sides so that a failed assertion shows which row it was.
            Assert.Equal((request.Body, request.Status), (request.Body, response.StatusCode));
            var answer = await response.Content.ReadFromJsonAsync(CloudJson.Default.FirebaseResponse);
            Assert.False(answer!.IsSuccess || string.IsNullOrEmpty(answer.Message));
        }

        Assert.Equal(1000, await player.Chips());
    }

    [Fact]
    public async Task Without_a_token_nothing_is_told()
    {
        await using var server = await RunningServer.Start();
        await Refused.With(HttpStatusCode.Unauthorized, new Player(server.Address).Chips());
    }

    /// <summary>
    /// Zero bytes from 0 on wipe out the SQLite header; from 5000 on they leave the header whole
    /// and hit later content, so the damage has to be noticed in both cases.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5000)]
    public async Task Damaged_data_is_set_aside(int from)
    {
        await using var server = await RunningServer.Start();
        await server.Welcome();
        await server.Stop();
        // The server is stopped before this and the file closed before it starts again, so nobody
        // else holds the database during the write. OpenWrite keeps the rest of the content.
        await using (var file = File.OpenWrite(server.Database))
        {
            file.Position = from;
            file.Write(new byte[20_000]);
        }

        await server.StartAgain();

        Assert.Equal(1000, await (await server.Welcome()).Chips());
        Assert.Single(Directory.GetFiles(server.Folder, "Brindle.db.damaged-*"));
    }

    [Fact]
    public async Task Calls_are_answered_when_the_log_can_not_be_written()
    {
        await using var server = await RunningServer.Start();
        var log = Console.Error;
        // AutoFlush passes each log line on to FullDisk at once, so the error comes up during the
        // call and does not wait in a buffer. Console.Error belongs to the whole process, hence
        // the finally.
        Console.SetError(new StreamWriter(new FullDisk()) { AutoFlush = true });
        try
        {
            await using var database = new Database(Path.Combine(server.Folder, "other.db"), HouseRules.Load(), server.Clock);
            // The SQL error itself has to reach the caller. If the failing log stopped the answer,
            // WaitAsync would throw TimeoutException after ten seconds and the assertion would
            // fail.
            await Assert.ThrowsAsync<SQLiteException>(() => database.Run(static call => call.Tables.Change("no SQL")).WaitAsync(TimeSpan.FromSeconds(10)));
            Assert.True(await database.IsWell(TimeSpan.FromSeconds(10)));

            using var end = new ManualResetEventSlim();
            // Keeps the database busy until end is set, so IsWell can get no answer within 50
            // milliseconds. Awaiting stuck afterwards makes sure that end is no longer used when
            // it is disposed.
            var stuck = database.Run(_ => end.Wait(TimeSpan.FromMinutes(1)));
            Assert.False(await database.IsWell(TimeSpan.FromMilliseconds(50)));
            end.Set();
            await stuck;
        }
        finally
        {
            Console.SetError(log);
        }
    }

    [Fact]
    public async Task An_unused_server_ends_and_a_used_one_does_not()
    {
        var folder = Directory.CreateTempSubdirectory("brindle-server-").FullName;
        await using (var server = await GameServer.Start(new() { Folder = folder, Patience = TimeSpan.FromSeconds(3) }))
        {
            var player = new Player(new(server.Address));
            await player.SignIn();
            // 35 pauses of 100 milliseconds last at least 3.5 seconds, longer than the patience of
            // 3, so the server is still there only if each call starts the patience anew.
            for (var call = 0; call < 35; call++)
            {
                await Task.Delay(100);
                await player.Chips();
            }

            Assert.False(server.Ended.IsCompleted);
            await server.Ended.WaitAsync(TimeSpan.FromSeconds(30));
        }

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task A_server_lasts_as_long_as_somebody_sits_at_a_table_though_he_says_nothing()
    {
        var folder = Directory.CreateTempSubdirectory("brindle-server-").FullName;
        var clock = new TravellingClock();
        await using (var server = await GameServer.Start(new() { Folder = folder, Patience = TimeSpan.FromMilliseconds(50), Clock = clock }))
        {
            var player = new Player(new(server.Address));
            await player.SignIn();
            using (var line = new ClientWebSocket())
            {
                line.Options.SetRequestHeader("gameToken", player.Token);
                await line.ConnectAsync(new UriBuilder(server.Address) { Scheme = "ws", Path = IRoomHost.Path }.Uri, CancellationToken.None);
                // A SignalR handshake, closed by the record separator 0x1E. Receiving the answer
                // makes sure that the server has taken the connection before the clock moves.
                await line.SendAsync("{\"protocol\":\"json\",\"version\":1}\u001e"u8.ToArray(), WebSocketMessageType.Text, endOfMessage: true, CancellationToken.None);
                await line.ReceiveAsync(new byte[100], CancellationToken.None);

                // An hour without a call is far beyond the patience of 50 milliseconds; the real
                // half second gives the server time to end wrongly.
                clock.Wait(TimeSpan.FromHours(1));
                await Task.Delay(500);
                Assert.False(server.Ending.IsCancellationRequested);
            }

            // The server may take a moment to see that he has gone.
            for (var wait = 0; wait < 300 && !server.Ending.IsCancellationRequested; wait++)
            {
                // 300 rounds of 50 milliseconds allow 15 real seconds, while the clock gains a
                // second each round, twenty times the patience.
                await Task.Delay(50);
                clock.Wait(TimeSpan.FromSeconds(1));
            }

            Assert.True(server.Ending.IsCancellationRequested);
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Read answers null for what it does not understand: a port without a number, one above 65535,
    /// an unknown switch. The empty string becomes an empty array here, and that is valid.
    /// </summary>
    [Theory]
    [InlineData("--keep --port 8123 --listen 0.0.0.0", true)]
    [InlineData("", true)]
    [InlineData("--port", false)]
    [InlineData("--port 70000", false)]
    [InlineData("--keep --what", false)]
    public void Arguments_are_understood_or_refused(string arguments, bool understood) =>
        Assert.Equal(understood, ServerOptions.Read(arguments.Split(' ', StringSplitOptions.RemoveEmptyEntries)) is not null);
}
