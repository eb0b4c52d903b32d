/*
 * Starts a game server on a temporary folder and leads the game's connections to it through the
 * static WebRequest.FindServer. OpenLine notes each connection it makes, so that tests can cut
 * them by token or at random. Waiting goes through Until, which leaves the stepping to the
 * headless host, and Await builds on it. The hook is shared by the whole process, so two instances
 * at the same time would take each other's connections.
 */
using System.Net;
using System.Net.Sockets;
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Engine;
using WebRequest = Kestrova.Platform.Web.WebRequest;

namespace Kestrova.Common.Tests.Data.Rooms;

/// <summary>A real server, and several players on this side of it whose lines can be cut.</summary>
internal sealed class RoomsOnServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-rooms-").FullName;
    private readonly HeadlessHost _host = new();
    /// <summary>
    /// Used only under its own lock, because connections may be opened on other threads than the
    /// one that cuts them.
    /// </summary>
    private readonly List<Line> _lines = [];
    private GameServer _server;

    public RoomsOnServer()
    {
        // Port 0 lets the system choose a free one, so the address is known, and can be passed on,
        // only after the start.
        _server = StartServer(port: 0);
        DefaultHostProvider.Create(_server.Address);
        WebRequest.FindServer = OpenLine;
    }

    /// <summary>The server's time.</summary>
    public TravellingClock Clock { get; } = new();

    /// <summary>
    /// Only searches with equal properties meet, so whoever wants his seat back has to repeat the
    /// score of his match.
    /// </summary>
    public static BrindleRoomProperties Search(GameId game = GameId.AllFives, int maxScore = 50) => BrindleRoomProperties.Matchmaking(game, "1.0", maxScore);

    public Uri Address => new(_server.Address);

    public SeatedPlayer Welcome()
    {
        var player = new Brindle.Server.Tests.Player(Address);
        Await(player.SignIn());
        return new(this, player.Id, player.Token) { Account = player };
    }

    /// <summary>Two strangers who have found each other and begun.</summary>
    public (SeatedPlayer First, SeatedPlayer Second) Match(GameId game = GameId.AllFives, int maxScore = 50)
    {
        var (first, second) = (Welcome(), Welcome());
        first.Enter(Search(game, maxScore));
        second.Enter(Search(game, maxScore));
        // The first to enter leads the room, so he is the one who creates and starts the game.
        first.Begin(game, maxScore);
        Until(() => first.IsPlaying && second.IsPlaying);
        return (first, second);
    }

    public void Step() => _host.Step();

    public void Until(Func<bool> condition) => _host.Until(condition);

    public T Await<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        // The task is complete by now, so this does not block; it rethrows the task's own
        // exception rather than an AggregateException.
        return task.GetAwaiter().GetResult();
    }

    public void Await(Task task)
    {
        Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    /// <summary>Breaks all connections that were opened with the token.</summary>
    public void CutLines(string token)
    {
        lock (_lines)
        {
            // FindAll returns a new list, so removing from _lines inside the loop is allowed.
            foreach (var line in _lines.FindAll(line => line.Token == token))
            {
                line.Dispose();
                _lines.Remove(line);
            }
        }
    }

    /// <summary>Breaks somebody's connection, as a pulled plug would.</summary>
    public void CutAnyLine(Random random)
    {
        lock (_lines)
        {
            if (_lines.Count == 0)
                return;

            var line = random.Next(_lines.Count);
            _lines[line].Dispose();
            _lines.RemoveAt(line);
        }
    }

    /// <param name="meanwhile">What happens to the rooms' files.</param>
    public void RestartServer(Action<string[]>? meanwhile = null)
    {
        // Read before the stop and used again, so that players who reconnect find the new server
        // at the old address.
        var port = _server.Port;
        StopServer();
        meanwhile?.Invoke(Directory.GetFiles(Path.Combine(_folder, "Rooms")));
        _server = StartServer(port);
    }

    /// <summary>The next server finds the rooms as they were at this moment: the present one gets to write nothing more.</summary>
    public void KillServer(Action? meanwhile = null)
    {
        // Copied while the server still runs. Its orderly stop may write more, so the callback
        // deletes what is there and puts the copies back before the next start; meanwhile then
        // works on the restored files.
        var rooms = Directory.GetFiles(Path.Combine(_folder, "Rooms")).ToDictionary(static file => file, File.ReadAllBytes);
        RestartServer(files =>
        {
            Array.ForEach(files, File.Delete);
            foreach (var (file, content) in rooms)
                File.WriteAllBytes(file, content);
            meanwhile?.Invoke();
        });
    }

    /// <summary>
    /// Task.Run keeps the continuations off the calling thread, which is blocked until they are
    /// done.
    /// </summary>
    public void StopServer() => Task.Run(async () => await _server.DisposeAsync()).Wait();

    public void Dispose()
    {
        _host.Dispose();
        // The server has to stop before its folder is deleted, as it may write until then.
        StopServer();
        WebRequest.FindServer = null;
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// Each server gets the same folder and clock, so rooms and shifted time both outlast a
    /// restart.
    /// </summary>
    private GameServer StartServer(int port) =>
        Task.Run(() => GameServer.Start(new() { Folder = _folder, Patience = null, Port = port, Clock = Clock })).GetAwaiter().GetResult();

    private async ValueTask<Stream?> OpenLine(DnsEndPoint address, CancellationToken token)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(address, token);
        }
        catch
        {
            // A socket that did not connect is released here, as it never gets into _lines.
            socket.Dispose();
            throw;
        }

        var line = new Line(socket);
        lock (_lines)
            _lines.Add(line);
        return line;
    }
}
