using Kestrova.Brindle.Server.Hosting;

namespace Kestrova.Brindle.Server.Tests;

/// <summary>A real server on a real port, in this process, with an empty folder of its own.</summary>
public sealed class RunningServer : IAsyncDisposable
{
    private GameServer? _server;

    public TravellingClock Clock { get; } = new();

    public string Folder { get; } = Directory.CreateTempSubdirectory("brindle-server-").FullName;

    public string Database => Path.Combine(Folder, "Brindle.db");

    public Uri Address => new(_server!.Address);

    public static async Task<RunningServer> Start()
    {
        var server = new RunningServer();
        await server.StartAgain();
        return server;
    }

    public async Task Stop()
    {
        await _server!.DisposeAsync();
        _server = null;
    }

    public async Task StartAgain() => _server = await GameServer.Start(new() { Folder = Folder, Clock = Clock, Patience = null });

    /// <summary>A player who has just signed in, on a device of his own.</summary>
    public async Task<Player> Welcome()
    {
        var player = new Player(Address) { Clock = Clock };
        await player.SignIn();
        return player;
    }

    public async ValueTask DisposeAsync()
    {
        if (_server is not null)
            await Stop();
        Directory.Delete(Folder, recursive: true);
    }
}
