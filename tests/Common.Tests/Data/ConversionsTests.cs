/*
 * Posts conversion events to an HTTP listener on this machine and checks what arrives, what is
 * logged and what is held back. The constructor points the static settings of ConversionsApi at
 * the listener, and Dispose clears them and restores the timeout. A test plays the server itself:
 * it takes the request, reads it and answers, or leaves it without an answer. As the posts run
 * beside the test, it waits for a line in the log before it checks the rest.
 */
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Data.Repositories;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Web;

namespace Kestrova.Common.Tests.Data;

public sealed class ConversionsTests : IDisposable
{
    private const string Token = "very-secret-token";

    private readonly AnalyticsStage _stage = new();
    private readonly FacebookRepository _facebook = new();
    private readonly HttpListener _endpoint = new();
    /// <summary>
    /// Read before a test shortens the static timeout, so that it can be put back.
    /// </summary>
    private readonly TimeSpan _timeoutBefore = WebPost.Timeout;

    public ConversionsTests()
    {
        // HttpListener demands the slash at the end of a prefix. The port is chosen anew for each
        // test, so tests do not meet on one.
        var address = $"http://localhost:{FreePort()}/v1/";
        _endpoint.Prefixes.Add(address);
        _endpoint.Start();
        (ConversionsApi.Address, ConversionsApi.PixelId, ConversionsApi.AccessToken) = (address, "123", Token);
    }

    [Fact]
    public void An_event_is_posted_and_its_token_never_logged_though_the_endpoint_repeats_it()
    {
        _stage.Finish(_facebook.Initialize());

        // Two of the four entries are usable. The check below expects value and currency alone in
        // the custom data.
        _facebook.LogConversionEvent("Purchase", new() { ["value"] = 0.5, ["currency"] = "USD", [""] = 3, ["x"] = null! });
        // Completes when the post arrives. The sender then waits until Answer is called, which
        // leaves time to read the body.
        var request = _stage.Finish(_endpoint.GetContextAsync());
        var body = JsonNode.Parse(new StreamReader(request.Request.InputStream).ReadToEnd())!;
        // The refusal contains the token, so logging the answer word for word would give it away.
        // The search for the token comes after the wait, when the line with the error is already
        // in the log.
        Answer(request, 400, $"Invalid token {Token}");
        _stage.Host.Until(() => _stage.Log.Contains("error 400"));

        var sent = body["data"]![0]!;
        Assert.Equal($"/v1/123/events?access_token={Token}", request.Request.RawUrl);
        Assert.Equal(Token, (string?)body["access_token"]);
        Assert.Equal("""{"value":0.5,"currency":"USD"}""", sent["custom_data"]!.ToJsonString());
        Assert.Equal(("Purchase", "app", "False", "True"), ((string?)sent["event_name"], (string?)sent["action_source"], (string?)sent["app_data"]!["advertiser_tracking_enabled"], (string?)sent["app_data"]!["application_tracking_enabled"]));
        Assert.Equal("""["LDU"]""", sent["data_processing_options"]!.ToJsonString());
        Assert.Equal(16, sent["app_data"]!["extinfo"]!.AsArray().Count);
        Assert.DoesNotContain(Token, _stage.Log);
    }

    [Fact]
    public void An_endpoint_that_is_gone_or_never_answers_is_reported_without_the_token()
    {
        _stage.Finish(_facebook.Initialize());
        // The listener accepts the connection but no one takes the request, so after 100
        // milliseconds the post runs into its timeout.
        WebPost.Timeout = TimeSpan.FromMilliseconds(100);

        _facebook.LogConversionEvent("n_day_1", null);
        _stage.Host.Until(() => _stage.Log.Contains("did not answer in time"));
        // The port was free a moment ago and has no listener, so the connection is refused. The
        // usual timeout is restored first, so that the refusal is what gets reported.
        ConversionsApi.Address = $"http://localhost:{FreePort()}/v1";
        WebPost.Timeout = _timeoutBefore;
        _facebook.LogConversionEvent("n_day_1", null);
        _stage.Host.Until(() => _stage.Log.Contains("refused"));

        Assert.DoesNotContain(Token, _stage.Log);
    }

    [Fact]
    public void Nothing_leaves_the_device_without_a_configured_endpoint_a_safe_one_or_a_started_network()
    {
        // Sent before the network is initialized. It is dropped with a line in the log and not
        // caught up on after the start.
        _facebook.LogConversionEvent("early", null);
        _stage.Finish(_facebook.Initialize());
        // Plain http is accepted for localhost in the other tests, but for another host the event
        // is held back and the log asks for https.
        ConversionsApi.Address = "http://conversions.example/v1";
        _facebook.LogConversionEvent("unsafe", null);
        _stage.Host.Until(() => _stage.Log.Contains("https"));
        ConversionsApi.AccessToken = "";
        _facebook.LogConversionEvent("kept", null);

        // Of the three events just the last reaches the collector. The first two must not turn up
        // there either.
        Assert.Equal(["kept"], _stage.Events(AnalyticsService.Conversions));
        Assert.Contains("the network is not available for early", _stage.Log);
    }

    public void Dispose()
    {
        (ConversionsApi.Address, ConversionsApi.PixelId, ConversionsApi.AccessToken) = ("", "", "");
        // The settings are static, so a short timeout left behind would disturb later tests.
        WebPost.Timeout = _timeoutBefore;
        _endpoint.Close();
        _stage.Dispose();
    }

    private static int FreePort()
    {
        // Port 0 lets the system choose a free one. The listener is closed on return, which frees
        // the port for the caller.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    private static void Answer(HttpListenerContext request, int code, string text)
    {
        // The status has to be set before Close, which sends the response. With willBlock the call
        // returns after the text has gone out.
        request.Response.StatusCode = code;
        request.Response.Close(System.Text.Encoding.UTF8.GetBytes(text), willBlock: true);
    }
}
