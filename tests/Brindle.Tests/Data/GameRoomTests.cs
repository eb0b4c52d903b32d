/*
 * Checks the game repository's rooms on a host without a server: what holds with no room, how a
 * room fills and changes, and how its properties are translated. The list _rooms collects each
 * room announced to a subscriber, so its length tells how many changes were reported and its last
 * entry what the room looks like now.
 */
using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Tests.Domain;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Data;

public sealed class GameRoomTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    private readonly GameRepository _repository = new();
    private readonly List<BrindleRoom> _rooms = [];

    /// <summary>
    /// Subscribes through another repository object than the one the tests act on, so the two must
    /// share one room state.
    /// </summary>
    public GameRoomTests() => new GameRepository().GetRoomState().Subscribe(_rooms.Add);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Without_a_room_everything_can_be_asked_and_commands_are_refused()
    {
        // With no room to act on, these six calls must pass without an exception and without
        // announcing anything.
        _repository.AddBotPlayer(TestMatch.Bot);
        _repository.ReplacePlayersWithBots(new() { ["somebody"] = TestMatch.Bot });
        _repository.SetRoomClosed(true);
        _repository.SwitchRoomOffline();
        _repository.ReCreateGame();
        _repository.LeaveCurrentRoom();

        Assert.True(_repository.IsRoomUnreachable());
        Assert.False(_repository.IsRoomOnline() || _repository.IsRoomFilled() || _repository.IsRoomLobby());
        Assert.Empty(_repository.GetLog());
        Assert.Equal(ErrorVariant.NotAllPlayersConnected, _repository.CreateGame(GameId.Draw, 100));
        Assert.Equal(ErrorVariant.NotAllPlayersConnected, _repository.CompleteMove("somebody"));
        // The one entry is what a subscriber gets on subscribing, so none of the calls above has
        // added another.
        Assert.Single(_rooms);
    }

    [Fact]
    public void Without_a_server_the_player_stays_where_he_is()
    {
        var room = Wait(_repository.CreateRoom(false, BrindleRoomProperties.Lobby("1.0", ""), "friends"));

        // The attempt to go online gives back an unreachable room, yet the room "friends" stays
        // the current one.
        Assert.True(Wait(_repository.CreateRoom(true, BrindleRoomProperties.None, "")).IsUnreachable);

        Assert.Equal("friends", room.Id);
        Assert.Equal("friends", _rooms[^1].Id);
        Assert.True(_repository.IsRoomLobby());
    }

    [Fact]
    public void A_room_seats_two_and_tells_only_of_changes()
    {
        Wait(_repository.CreateRoom(false, BrindleRoomProperties.Matchmaking(GameId.Draw, "1.0", 100), ""));
        _repository.AddBotPlayer(TestMatch.Bot);
        Assert.True(_repository.IsRoomFilled());
        // Counted once both seats are taken, so that only what follows is measured.
        var told = _rooms.Count;

        // A third player finds no seat and the room is open already, so neither call changes
        // anything and neither may be announced.
        _repository.AddBotPlayer(TestMatch.Bot);
        _repository.SetRoomClosed(false);
        Assert.Equal(told, _rooms.Count);

        _repository.SetPlayerProperties("user", "player", "Grace", "", "us", "", "", 60);
        // The newcomer gives only his name: the seat keeps its old id instead of "other", and he
        // is online although he was handed over as offline.
        _repository.ReplacePlayersWithBots(new() { [TestMatch.Bot.Id] = TestMatch.Bot with { Id = "other", Name = "Alan", IsOnline = false } });
        _repository.SetRoomClosed(true);

        // One announcement for each of the three calls: the new properties, the exchanged bot and
        // the closing.
        Assert.Equal(told + 3, _rooms.Count);
        Assert.False(_rooms[^1].IsOpen);
        Assert.Equal(["Grace", "Alan"], _rooms[^1].Players.Select(static player => player.Name));
        Assert.Equal((TestMatch.Bot.Id, true), (_rooms[^1].Players[1].Id, _rooms[^1].Players[1].IsOnline));
    }

    [Fact]
    public void Bots_come_with_a_name_of_their_own_unless_they_stand_in_for_somebody()
    {
        var bot = Wait(_repository.GetRandomBot());

        Assert.NotEmpty(bot.Name);
        Assert.Equal((BrindlePlayer.BotId, true, false), (bot.Id, bot.IsBot, bot.IsMe));
        // The default bot has no name, as he takes the place of somebody who has one.
        Assert.Empty(Wait(_repository.GetDefaultBot()).Name);
    }

    [Fact]
    public void A_rooms_properties_survive_their_journey()
    {
        var properties = new BrindleRoomProperties(150, GameId.AllFives, "1.0", BrindleRoomType.Lobby, "https://invite");

        var sent = SerializableBrindleRoomPropertiesMapper.Map(properties);

        Assert.Equal("all-fives", sent.GameId);
        Assert.Equal(properties, BrindleRoomPropertiesMapper.Map(sent));
        // Properties that are null on arrival turn into empty ones and cause no exception.
        Assert.Equal(new(0, GameId.None, "", BrindleRoomType.None, ""), BrindleRoomPropertiesMapper.Map(new SerializableBrindleRoomProperties(null)));
    }

    /// <summary>
    /// Runs the host until the task is over, so reading Result does not block. A failed task counts
    /// as completed too, and Result then throws its exception.
    /// </summary>
    private T Wait<T>(Task<T> task)
    {
        _host.Until(() => task.IsCompleted);
        return task.Result;
    }
}
