/*
 * Runs a small web server on the loopback address that notes each request, forwards it to Server
 * and passes the answer back, or spoils the exchange as Trouble demands. Requests all go through
 * Pass, which reads Trouble and Hold as it works, so a test can change them between one call and
 * the next. The list of calls is filled on the server's threads and read on the test's, hence the
 * lock around it.
 */
using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;

namespace Kestrova.Common.Tests.Data.Cloud;

/// <summary>Stands between a game and its server, and lets happen what a test asks for.</summary>
internal sealed class TroubledRoad : IDisposable
{
    private readonly WebApplication _application;
    private readonly HttpClient _client = new();
    private readonly Lock _gate = new();
    private readonly List<string> _calls = [];

    public TroubledRoad(string server)
    {
        Server = server;
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        // Port 0 lets the system choose a free port, so Address has a usable port only once the
        // server has started.
        builder.WebHost.ConfigureKestrel(static kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        _application = builder.Build();
        _application.Run(Pass);
        // The start runs on the thread pool, so the blocking wait does not hold up continuations
        // that would need this thread.
        Task.Run(() => _application.StartAsync()).Wait();
    }

    public string Address => _application.Urls.First();

    public string Server { get; set; }

    /// <summary>Befalls every function but the sign-in.</summary>
    public Trouble Trouble { get; set; }

    /// <summary>Holds back the answers of one function until it completes.</summary>
    public (string Path, Task Until) Hold { get; set; } = ("", Task.CompletedTask);

    /// <summary>Changes the text of all answers.</summary>
    public Func<string, string> Rewrite { get; set; } = static answer => answer;

    /// <summary>The functions asked for so far.</summary>
    public List<string> Calls
    {
        get
        {
            // The caller gets a copy, which he can walk through while further requests are being
            // added.
            lock (_gate)
                return [.. _calls];
        }
    }

    public void Dispose()
    {
        Task.Run(async () => await _application.DisposeAsync()).Wait();
        _client.Dispose();
    }

    private async Task Pass(HttpContext context)
    {
        var path = context.Request.Path.Value!;
        lock (_gate)
            _calls.Add(path);
        // Read once before forwarding, so a change made while this request is under way does not
        // alter how it ends.
        var trouble = path == "/createUser" ? Trouble.None : Trouble;
        if (trouble == Trouble.Down)
        {
            context.Abort();
            return;
        }

        // From here on the server has done what was asked, and only its answer can still be lost
        // or held back.
        using var answer = await Forward(context.Request);
        if (Hold.Path == path)
            await Hold.Until;
        // Delay ends when the game drops the connection, and the empty continuation swallows the
        // cancellation so that control reaches the abort below.
        if (trouble == Trouble.Silence)
            await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(static _ => { }, TaskScheduler.Default);
        if (trouble is Trouble.LostAnswer or Trouble.Silence)
        {
            context.Abort();
            return;
        }

        // The server's status code is kept even when the text below is replaced.
        context.Response.StatusCode = (int)answer.StatusCode;
        await context.Response.WriteAsync(trouble switch
        {
            Trouble.Nonsense => "<html>Welcome to our hotel!</html>",
            Trouble.NoResult => "{}",
            Trouble.Empty => "",
            _ => Rewrite(await answer.Content.ReadAsStringAsync()),
        });
    }

    private async Task<HttpResponseMessage> Forward(HttpRequest request)
    {
        using var message = new HttpRequestMessage(new(request.Method), Server + request.Path + request.QueryString);
        message.Content = new StreamContent(request.Body);
        message.Content.Headers.TryAddWithoutValidation("Content-Type", request.ContentType);
        message.Headers.TryAddWithoutValidation("gameToken", request.Headers["gameToken"].ToString());
        return await _client.SendAsync(message);
    }
}
