/*
 * Sends damaged and nonsensical messages to a room with a game in progress and checks that nothing
 * in it changes. A raw hub connection takes the first player's seat; Say then sends it arbitrary
 * JSON and accepts an error as an answer. Damage.Each turns a valid message into many broken ones,
 * so the valid forms and commands built here are the starting material. Errors written to the
 * static EngineLog are gathered in _faults, and the test passes if there are none, the line is
 * still connected and the second player's board is as before.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Brindle.Server.Tests;
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Data.Game.Service.Net.Commands;
using Kestrova.Engine;
using Microsoft.AspNetCore.SignalR;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace Kestrova.Common.Tests.Data.Rooms;

public sealed partial class RoomFormTests : IDisposable
{
    private readonly RoomsOnServer _rooms = new();
    private readonly List<string> _faults = [];

    /// <summary>
    /// The event is static and outlives the test, so Dispose has to unsubscribe; otherwise errors
    /// of later tests would land in this instance.
    /// </summary>
    public RoomFormTests() => EngineLog.Written += OnWritten;

    public void Dispose()
    {
        EngineLog.Written -= OnWritten;
        _rooms.Dispose();
    }

    [Fact]
    public void No_message_however_damaged_makes_a_room_stumble()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        var line = _rooms.Await(Connect(first));
        var board = second.Board;
        // The form names the room it comes from, so the damage also reaches RoomId and not just
        // the search itself.
        var search = JsonSerializer.SerializeToNode(new RoomForm(first.Room.Properties, "Blue", "SoftRed") { RoomId = first.Room.Id }, RoomsJson.Default.RoomForm)!;
        foreach (var form in Damage.Each(search))
            Say(line, nameof(IRoomHost.Enter), form);

        // The intact form comes after the damaged ones, so that the line asks for its seat again
        // before it posts commands.
        Say(line, nameof(IRoomHost.Enter), search.ToJsonString());
        // Valid in form but not necessarily allowed in the current game. Their damaged versions
        // are what gets sent.
        string[] commands =
        [
            new CreateGameCommand(BrindleGameModel.GameManagerInstigatorId, default, 0, 500).Serialized(),
            new StartGameCommand(BrindleGameModel.GameManagerInstigatorId, new([first.Id, second.Id], [new(0, 0)], [new(first.Id, []), new(second.Id, [])])).Serialized(),
            new CompleteMoveCommand(first.Id, new(7, 7), new(-1, -1)).Serialized(),
            new PickBoneyardDiceCommand(first.Id, new(7, 7)).Serialized(),
        ];
        // Post takes the command as a string, so it is serialized once more: {"a":1} travels as
        // "{\"a\":1}". Without this, Say would parse it into an object and the command would not
        // reach its own parser.
        foreach (var command in commands.SelectMany(static command => Damage.Each(JsonNode.Parse(command)!)))
            Say(line, nameof(IRoomHost.Post), $"{BrindleGameService.GameServiceDataCode}", JsonSerializer.Serialize(command));
        foreach (var command in Damage.Each(JsonNode.Parse(new PostMessageCommand(first.Id, "custom:Hello").Serialized())!))
            Say(line, nameof(IRoomHost.Post), $"{ChatCommand.DataCode}", JsonSerializer.Serialize(command));

        // Valid JSON of the wrong kind, tried in place of the arguments of every hub method used
        // here, and with a method that does not exist.
        string[] nonsense = ["null", "5", "\"text\"", "{}", "[]", "[null]", "1e30"];
        foreach (var something in nonsense)
        {
            Say(line, nameof(IRoomHost.Enter), something);
            Say(line, nameof(IRoomHost.Post), something, "\"\"");
            Say(line, nameof(IRoomHost.Post), "1", something);
            Say(line, nameof(IRoomHost.Dress), something, something);
            Say(line, nameof(IRoomHost.StandIn), something);
            Say(line, nameof(IRoomHost.SetClosed), something);
            Say(line, "NoSuchMessage", something);
        }

        // The same methods again with no arguments at all.
        foreach (var method in new[] { nameof(IRoomHost.Enter), nameof(IRoomHost.Post), nameof(IRoomHost.Dress), nameof(IRoomHost.StandIn), nameof(IRoomHost.SetClosed) })
            Say(line, method);

        Assert.Equal(HubConnectionState.Connected, line.State);
        Assert.Equal(board, second.Board);
        Assert.Empty(_faults);
        _rooms.Await(line.DisposeAsync().AsTask());
    }

    /// <summary>Takes the player's seat with a line that sends anything.</summary>
    private static async Task<HubConnection> Connect(SeatedPlayer player)
    {
        // AnyJson is added to the resolver because Say sends and receives JsonElement, for which
        // the line needs type information beside the room's own types.
        var line = new HubConnectionBuilder()
            .WithUrl(new Uri(new(DefaultHostProvider.Instance.GetHost()), IRoomHost.Path), options => options.Headers["gameToken"] = player.Token)
            .AddJsonProtocol(static json => json.PayloadSerializerOptions.TypeInfoResolver = JsonTypeInfoResolver.Combine(RoomsJson.Default, AnyJson.Default))
            .Build();
        await line.StartAsync();
        Assert.NotNull(await line.InvokeAsync<RoomEntry?>(nameof(IRoomHost.Enter), new RoomForm(player.Room.Properties, "", "")));
        return line;
    }

    /// <summary>Whatever the room thinks of it, it answers.</summary>
    private void Say(HubConnection line, string method, params string[] arguments)
    {
        // InvokeCoreAsync waits for the hub's answer, so messages are handled one after the other.
        // A HubException is an answer too and is ignored; any other exception, such as that of a
        // closed line, fails the test.
        try
        {
            _rooms.Await(line.InvokeCoreAsync(method, typeof(JsonElement), [.. arguments.Select(static argument => (object?)JsonDocument.Parse(argument).RootElement)]));
        }
        catch (HubException)
        {
        }
    }

    private void OnWritten(LogLevel level, string text)
    {
        // The log may be written from server threads while the test runs, and List is not made for
        // concurrent writes.
        lock (_faults)
        {
            if (level == LogLevel.Error)
                _faults.Add(text);
        }
    }

    [JsonSerializable(typeof(JsonElement))]
    private sealed partial class AnyJson : JsonSerializerContext;
}
