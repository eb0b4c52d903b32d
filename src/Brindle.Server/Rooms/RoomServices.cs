/*
 * Registers the room services as singletons, sets the limits and JSON rules of their SignalR hub,
 * and maps the hub onto the application. AddRooms has to run before the application is built and
 * MapRooms after it, since that resolves the RoomHouse. There the saved rooms are opened before
 * the route exists, so that nobody can enter while they are being restored.
 */
using Kestrova.Brindle.Server.Calls;
using Kestrova.Common.Data.Game.Rooms;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>Gives the web host its rooms.</summary>
internal static class RoomServices
{
    private const int LongestMessage = 8 * 1024;

    private static readonly TimeSpan s_pulse = TimeSpan.FromSeconds(5);

    public static void AddRooms(this IServiceCollection services)
    {
        services.AddSingleton<RoomArchive>();
        services.AddSingleton<RoomResults>();
        services.AddSingleton<RoomHouse>();
        services.AddSignalR(hub =>
        {
            hub.MaximumReceiveMessageSize = LongestMessage;
            hub.AddFilter<NothingMissing>();
            hub.KeepAliveInterval = s_pulse;
            // Three pulses, 15 seconds: a client that stays silent for longer counts as
            // disconnected.
            hub.ClientTimeoutInterval = 3 * s_pulse;
        }).AddJsonProtocol(static json =>
        {
            json.PayloadSerializerOptions.RespectNullableAnnotations = true;
            json.PayloadSerializerOptions.TypeInfoResolverChain.Insert(0, RoomsJson.Default.Strict());
        });
    }

    public static void MapRooms(this WebApplication application)
    {
        application.Services.GetRequiredService<RoomHouse>().Open();
        application.MapHub<RoomsHub>(IRoomHost.Path, static options => options.Transports = HttpTransportType.WebSockets);
    }
}
