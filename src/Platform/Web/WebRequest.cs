using System.Net;
using System.Net.Sockets;
using System.Text;
using Kestrova.Engine;

namespace Kestrova.Platform.Web;

/// <summary>One request to a web address, and what became of it. It never fails, but tells in <see cref="Error"/> what went wrong.</summary>
public sealed class WebRequest(Uri address, string method) : IDisposable
{
    private const int MaxAnswerBytes = 16 * 1024 * 1024;

    // Headers and body may hold a secret of the receiver's, so they go nowhere else.
    private static readonly HttpClient s_client = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        UseCookies = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        ConnectCallback = Connect,
    })
    {
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = MaxAnswerBytes,
    };

    private static readonly GameSlot<CancellationTokenSource> s_gameEnd = new();

    private readonly HttpRequestMessage _message = new(new HttpMethod(method), address) { Content = new ByteArrayContent([]) };

    /// <summary>The longest wait for a whole answer.</summary>
    public static TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>Leads to servers that no name service knows; answers none for all others.</summary>
    public static Func<DnsEndPoint, CancellationToken, ValueTask<Stream?>>? FindServer { get; set; }

    public Uri Address => address;

    /// <summary>The status of the answer; 0 when none came.</summary>
    public int Code { get; private set; }

    public string Text { get; private set; } = "";

    /// <summary>What went wrong on the way or on the server's side; empty when all went well.</summary>
    public string Error { get; private set; } = "";

    private static CancellationToken GameEnd => s_gameEnd.GetOrCreate(static () =>
    {
        var end = new CancellationTokenSource();
        GameHost.Current?.Ended += end.Cancel;
        return end;
    }).Token;

    public void SetHeader(string name, string value)
    {
        if (!_message.Headers.TryAddWithoutValidation(name, value))
            _message.Content!.Headers.TryAddWithoutValidation(name, value);
    }

    public void SetBody(byte[] body)
    {
        var content = new ByteArrayContent(body);
        foreach (var (name, values) in _message.Content!.Headers.NonValidated)
            content.Headers.TryAddWithoutValidation(name, values);
        _message.Content = content;
    }

    /// <summary>Sends it, once. The game's end breaks it off.</summary>
    public async Task Send()
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(GameEnd);
        limit.CancelAfter(Timeout);
        try
        {
            // Preparing the first request takes longer than a frame has.
            await Task.Run(() => Exchange(limit.Token), limit.Token);
        }
        catch (OperationCanceledException)
        {
            (Code, Error) = (0, "The server did not answer in time");
        }
        catch (Exception error) when (error is HttpRequestException or IOException)
        {
            (Code, Error) = (0, error.Message);
        }
    }

    public void Dispose() => _message.Dispose();

    /// <summary>Opens the way to a server, for whoever speaks with it in another form than requests.</summary>
    public static async ValueTask<Stream> Connect(SocketsHttpConnectionContext context, CancellationToken token)
    {
        if (FindServer is { } find && await find(context.DnsEndPoint, token).ConfigureAwait(false) is { } found)
            return found;

        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(context.DnsEndPoint, token).ConfigureAwait(false);
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    private async Task Exchange(CancellationToken token)
    {
        using var response = await s_client.SendAsync(_message, token).ConfigureAwait(false);
        // What the answer says of its encoding may be nonsense.
        Text = Encoding.UTF8.GetString(await response.Content.ReadAsByteArrayAsync(token).ConfigureAwait(false));
        Code = (int)response.StatusCode;
        if (!response.IsSuccessStatusCode)
            Error = $"HTTP {Code} {response.ReasonPhrase}";
    }
}
