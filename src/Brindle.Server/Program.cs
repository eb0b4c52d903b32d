using Kestrova.Brindle.Server.Hosting;
using Kestrova.Common.Data.Cloud;
using Kestrova.Engine;

namespace Kestrova.Brindle.Server;

internal static class Program
{
    public static async Task<int> Main(string[] args)
    {
        ThisGame.Name = "Brindle";
        if (ServerOptions.Read(args) is not { } options)
        {
            Console.Error.WriteLine(ServerOptions.Usage);
            return 2;
        }

        try
        {
            using var place = ServerPlace.TryEnter();
            if (place is null)
                return 0; // Another server has the data, and whoever starts one finds that.

            await using var server = await GameServer.Start(options);
            ServerPlace.Announce(server.Port);
            Console.WriteLine($"Listening on {server.Address}");
            await server.Ended;
            ServerPlace.Leave();
            return 0;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The server can not run: {exception.Message}"); // the port is taken, or the folder can not be written
            return 1;
        }
    }
}
