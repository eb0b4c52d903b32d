/*
 * Builds a SignalR connection to the rooms, which its caller has to start and dispose. Create sets
 * the address, the JSON types and the timings, and Open makes the socket with the player's token
 * in a header whenever the connection starts.
 */
using System.Net.WebSockets;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Http.Firebase;
using Kestrova.Platform.Web;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.Http.Connections.Client;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>Makes connections to the server's rooms, in the name of a player who is signed in.</summary>
internal static class RoomConnection
{
    private static readonly TimeSpan s_pulse = TimeSpan.FromSeconds(5);

    // The way to the server is that of all requests, so this machine's own is found and started as well.
    private static readonly HttpMessageInvoker s_road = new(new SocketsHttpHandler { UseCookies = false, ConnectCallback = WebRequest.Connect });

    public static HubConnection Create(string? token)
    {
        var connection = new HubConnectionBuilder()
            .WithUrl(new Uri(new(DefaultHostProvider.Instance.GetHost()), IRoomHost.Path), HttpTransportType.WebSockets, options =>
            {
                // Goes straight to the socket without a request beforehand, which SignalR allows
                // only where WebSockets are the sole transport.
                options.SkipNegotiation = true;
                options.WebSocketFactory = (context, cancellation) => Open(context, token, cancellation);
            })
            .AddJsonProtocol(static json => json.PayloadSerializerOptions.TypeInfoResolverChain.Insert(0, RoomsJson.Default))
            .Build();
        connection.KeepAliveInterval = s_pulse;
        // Three pulses make 15 seconds of silence before the server counts as lost, so a single
        // late ping does not break the connection.
        connection.ServerTimeout = 3 * s_pulse;
        connection.HandshakeTimeout = s_pulse;
        return connection;
    }

    private static async ValueTask<WebSocket> Open(WebSocketConnectionContext context, string? token, CancellationToken cancellation)
    {
        var socket = new ClientWebSocket();
        try
        {
            socket.Options.SetRequestHeader(FirebaseClient.Headers.GameToken, token);
            await socket.ConnectAsync(context.Uri, s_road, cancellation).ConfigureAwait(false);
            return socket;
        }
        catch
        {
            // The caller gets no socket when connecting fails, so it has to be released here.
            socket.Dispose();
            throw;
        }
    }
}
