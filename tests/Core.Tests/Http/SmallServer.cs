/*
 * Plays a web server whose answers are raw text, so that a test can also send broken ones or none.
 * The constructor starts the listener and the Accept loop, which hands each connection to its own
 * Serve. Serve reads one request with Read, records it, asks the test's function for the answer
 * and closes the connection. Tests look at Requests and HungUp afterwards.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Kestrova.Core.Tests.Http;

/// <summary>Answers real requests on this machine as a test tells it to.</summary>
internal sealed class SmallServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free one, which Host can read only after Start.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly Func<Received, string?> _answer;

    /// <summary>The answer is what goes over the wire; null cuts the connection, and an empty one keeps the client waiting.</summary>
    public SmallServer(Func<Received, string?> answer)
    {
        _answer = answer;
        _listener.Start();
        _ = Accept();
    }

    public string Host => $"http://{_listener.LocalEndpoint}";

    public ConcurrentQueue<Received> Requests { get; } = [];

    /// <summary>How many waiting clients have hung up.</summary>
    public int HungUp { get; private set; }

    /// <summary>
    /// The length counts bytes, not characters: Zoë has three letters but takes four bytes.
    /// </summary>
    public static string Answer(int code, string body = "") =>
        $"HTTP/1.1 {code} Said\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\nConnection: close\r\n\r\n{body}";

    public int CountOf(string path) => Requests.Count(request => request.Path == path);

    public void Dispose() => _listener.Dispose();

    private async Task Accept()
    {
        try
        {
            // Serve is not awaited, or one client kept waiting would hold up all the others.
            while (true)
                _ = Serve(await _listener.AcceptTcpClientAsync().ConfigureAwait(false));
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient client)
    {
        // Closes the connection on every way out, which is all that a null answer needs.
        using var _ = client;
        var stream = client.GetStream();
        var request = await Read(stream).ConfigureAwait(false);
        Requests.Enqueue(request);
        switch (_answer(request))
        {
            case null:
                return;
            case "":
                try
                {
                    // Nothing more is expected from the client, so this read ends when it hangs
                    // up.
                    await stream.ReadAsync(new byte[1]).ConfigureAwait(false);
                }
                catch (IOException)
                {
                    // Hung up the hard way.
                }

                HungUp++;
                return;
            case var answer:
                await stream.WriteAsync(Encoding.UTF8.GetBytes(answer)).ConfigureAwait(false);
                return;
        }
    }

    private static async Task<Received> Read(NetworkStream stream)
    {
        var text = "";
        var buffer = new byte[65536];
        int end;
        // A request may come in pieces, so it reads on until the blank line and as many bytes
        // after it as the header announces.
        while ((end = text.IndexOf("\r\n\r\n", StringComparison.Ordinal)) < 0 || text.Length < end + 4 + Length(text))
        {
            var count = await stream.ReadAsync(buffer).ConfigureAwait(false);
            if (count == 0)
                break;
            // Latin1 makes one character of each byte, so the text's length can be compared with
            // Content-Length.
            text += Encoding.Latin1.GetString(buffer, 0, count);
        }

        var lines = text[..end].Split("\r\n");
        var first = lines[0].Split(' ');
        var headers = lines[1..].Select(line => line.Split(": ", 2)).ToDictionary(pair => pair[0], pair => pair[^1], StringComparer.OrdinalIgnoreCase);
        return new(first[0], first[1], headers, text[(end + 4)..]);
    }

    /// <summary>
    /// The pattern wants the header exactly once, in this spelling; otherwise the body counts as
    /// empty.
    /// </summary>
    private static int Length(string text) =>
        text.Split("Content-Length: ") is [_, var rest] ? int.Parse(rest.Split("\r\n")[0], System.Globalization.CultureInfo.InvariantCulture) : 0;

    /// <summary>
    /// The path includes the query, as in /a?playerId=p1.
    /// </summary>
    public sealed record Received(string Method, string Path, Dictionary<string, string> Headers, string Body);
}
