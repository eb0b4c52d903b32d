using System.Net.Sockets;
using System.Text;

namespace Kestrova.Common.Tests.Data.Rooms;

/// <summary>A connection that knows whose it is: it reads along in the request that opens it.</summary>
internal sealed class Line(Socket socket) : NetworkStream(socket, ownsSocket: true)
{
    private const string Header = "gameToken: ";

    public string? Token { get; private set; }

    public override ValueTask WriteAsync(ReadOnlyMemory<byte> buffer, CancellationToken cancellationToken = default)
    {
        Token ??= ReadToken(Encoding.ASCII.GetString(buffer.Span));
        return base.WriteAsync(buffer, cancellationToken);
    }

    private static string ReadToken(string request)
    {
        var start = request.IndexOf(Header, StringComparison.OrdinalIgnoreCase);
        return start < 0 ? "" : request[(start + Header.Length)..request.IndexOf('\r', start)];
    }
}
