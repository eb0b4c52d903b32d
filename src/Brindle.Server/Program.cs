using Kestrova.Brindle.Server.Hosting;
using Kestrova.Common.Data.Cloud;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server;

internal static class Program
{
    private static readonly TimeSpan s_glance = TimeSpan.FromMilliseconds(50);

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
            using var place = await Enter();
            if (place is null)
                return 0;

            await using var server = await GameServer.Start(options);
            ServerPlace.Announce(server.Port);
            using var farewell = server.Ending.Register(ServerPlace.Leave);
            Say($"Listening on {server.Address}");
            await server.Ended;
            return 0;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SQLiteException or InvalidDataException)
        {
            EngineLog.Error($"The server can not run: {exception.Message}"); // the port is taken, the disk is full, or the data is of a newer server
            return 1;
        }
    }

    private static void Say(string line)
    {
        try
        {
            Console.WriteLine(line);
        }
        catch (IOException)
        {
            // Its output may lead to a full disk; players can reach it all the same.
        }
    }

    /// <summary>Takes the data. None when another server has it and can be found: one that is about to end or to start is waited for.</summary>
    private static async Task<IDisposable?> Enter()
    {
        while (true)
        {
            if (ServerPlace.TryEnter() is { } place)
                return place;

            if (ServerPlace.Find() is not null)
                return null;

            await Task.Delay(s_glance);
        }
    }
}
