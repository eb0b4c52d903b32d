/*
 * Plays one table of two players over real hub connections and records how long each move takes to
 * reach the other player. The object is itself the channel of its game service: what the service
 * posts is kept, sent on the acting player's line, and handed back to the service when the other
 * player's line hears it. Lay seats both players and has to come before Play, which repeats
 * choosing, sending and waiting until it is cancelled. One turn is under way at a time, so the
 * single stored message and the single waiting player are enough.
 */
using System.Diagnostics;
using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Game;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace Kestrova.Bench;

/// <summary>Two players in a room of a real server. They share a copy of the game, which follows what the second one hears.</summary>
internal sealed class TableOnBench : ITableChannel, IAsyncDisposable
{
    private const int MaxScore = 500;
    /// <summary>
    /// Milliseconds; the bound is exclusive, so a thought lasts 0 to 999 ms.
    /// </summary>
    private const int LongestThought = 1000;

    private readonly Dictionary<string, HubConnection> _lines = [];
    private readonly BrindleGameService _game;
    /// <summary>
    /// Starts empty, so each Send waits until Hear has released it once.
    /// </summary>
    private readonly SemaphoreSlim _heard = new(0);
    private GameState _state = GameState.Empty;
    /// <summary>
    /// Set before the constructor's body runs, so a subscription made while the service is being
    /// built is not overwritten.
    /// </summary>
    private Action<string> _receive = static _ => { };
    private string _posted = "";

    private TableOnBench()
    {
        _game = new(this, new SystemGameClock());
        _game.GetGameStateObservalbe().Subscribe(state => _state = state);
    }

    public List<double> Delays { get; } = [];

    public static async Task<TableOnBench> Lay(Uri server)
    {
        var table = new TableOnBench();
        // Both seats use the same new room id, which is what brings the two players together.
        var id = Guid.NewGuid().ToString();
        await table.Seat(server, id);
        await table.Seat(server, id);
        table._game.SetPlayers([.. table._lines.Keys]);
        return table;
    }

    /// <summary>
    /// The token is looked at only between turns, so a message already sent is still waited for and
    /// no turn is left half done.
    /// </summary>
    public async Task Play(CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            // A game in which somebody has won is followed by another.
            var isMove = _state is { GameRunningState: TriggerState.Active, RoundRunningState: TriggerState.Active };
            // Decided before Choose, which acts on the same state. Creating a game or starting a
            // round is sent as well, but without a pause and without a recorded delay.
            if (isMove)
                await Task.Delay(Random.Shared.Next(LongestThought), CancellationToken.None);

            Choose();
            // The clock starts after the move has been worked out, and stops once the other
            // player's message has been passed to the game.
            var start = Stopwatch.GetTimestamp();
            await Send();
            if (isMove)
                Delays.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
    }

    /// <summary>
    /// Nothing is sent here. Send picks the text up later, so a second post within a turn would
    /// replace the first.
    /// </summary>
    public void Post(byte code, string message) => _posted = message;

    public IDisposable Subscribe(byte code, Action<string> receiver)
    {
        _receive = receiver;
        // Merely something that can be disposed; disposing it does not detach the receiver.
        return new MemoryStream();
    }

    public async ValueTask DisposeAsync()
    {
        foreach (var line in _lines.Values)
            await line.DisposeAsync();
        _heard.Dispose();
    }

    private async Task Seat(Uri server, string room)
    {
        var player = new Player(server);
        await player.SignIn();
        var line = new HubConnectionBuilder()
            .WithUrl(new Uri(server, IRoomHost.Path), HttpTransportType.WebSockets, options =>
            {
                // Allowed only because WebSockets is the one transport chosen; it saves the
                // negotiation request.
                options.SkipNegotiation = true;
                options.Headers["gameToken"] = player.Token;
            })
            .AddJsonProtocol(static json => json.PayloadSerializerOptions.TypeInfoResolverChain.Insert(0, RoomsJson.Default))
            .Build();
        await line.StartAsync();
        var properties = BrindleRoomProperties.Lobby("1.0", "https://invite");
        if (await line.InvokeAsync<RoomEntry?>(nameof(IRoomHost.Enter), new RoomForm(properties, "", "") { RoomId = room }) is null)
            throw new InvalidOperationException("The room is full.");

        _lines[player.Id] = line;
        line.On<RoomMessage>(nameof(IRoomGuest.Received), message => Hear(player.Id, message));
    }

    private void Hear(string player, RoomMessage message)
    {
        // Who moved hears it as well, but it is the other who waits for it.
        if (player == Waiting)
        {
            // The game gets the message before the semaphore is released, so the next turn does
            // not begin ahead of it.
            _receive(message.Command);
            _heard.Release();
        }
    }

    private string Waiting { get; set; } = "";

    /// <summary>
    /// Takes the one step the state allows: start a game that has been chosen, create one if none
    /// is active, start a round, or move. A finished game is neither None nor Active, so it leads
    /// to a new one.
    /// </summary>
    private void Choose()
    {
        if (_state.GameRunningState == TriggerState.None && _state.Game != GameId.None)
            _game.StartGame();
        else if (_state.GameRunningState != TriggerState.Active)
            _game.CreateGame(GameId.AllFives, 0, MaxScore);
        else if (_state.RoundRunningState != TriggerState.Active)
            _game.StartRound();
        else
            Move(_state.ActivePlayerId!);
    }

    /// <summary>
    /// Plays the first tile that fits, at its first connection, or against Dice.None if it has no
    /// connections. If no tile fits, one is drawn from the boneyard.
    /// </summary>
    private void Move(string player)
    {
        if (_state.PlayersHands.First(hand => hand.OwnerId == player).Dices.Find(static dice => dice.CanBePlaced) is { } tile)
            _game.CompleteMove(player, tile, tile.Connections.Count > 0 ? tile.Connections[0].Target : Dice.None);
        else
            _game.PickSequentialBoneyardDice(player);
    }

    private async Task Send()
    {
        var players = _lines.Keys.ToArray();
        var sender = _state is { RoundRunningState: TriggerState.Active, ActivePlayerId: { } active } ? active : players[0];
        // Has to be set before sending, as the answer may arrive before SendAsync returns, and
        // Hear ignores everyone but this player.
        Waiting = players.First(player => player != sender);
        await _lines[sender].SendAsync(nameof(IRoomHost.Post), BrindleGameService.GameServiceDataCode, _posted);
        await _heard.WaitAsync();
    }
}
