/*
 * Follows rooms through searching, lobby games, damaged storage, server crashes and chat, and
 * checks who gets which seat and what he then knows. Players act through SeatedPlayer, while tests
 * that need to control the connection itself open a raw line with Open and the player's token.
 * MeetInLobby and PlayToTheEnd bring a room to the start or the end of a game, and _rooms.Until
 * lets everybody catch up before something is asserted. After a restart or a kill, a new
 * SeatedPlayer with the old id and token stands for a fresh window, which knows nothing but what
 * the server tells it.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Domain.Entities.Game;
using Microsoft.AspNetCore.SignalR.Client;

namespace Kestrova.Common.Tests.Data.Rooms;

/// <summary>A room from its first guest to the game after the game, whoever goes, dies or comes back meanwhile.</summary>
public sealed class RoomLifeTests : IDisposable
{
    private const string Den = "den";

    private static readonly BrindleRoomProperties s_lobby = BrindleRoomProperties.Lobby("1.0", "https://invite");

    private readonly RoomsOnServer _rooms = new();
    private readonly Random _random = new(1);

    public void Dispose() => _rooms.Dispose();

    [Fact]
    public void No_search_leads_to_a_table_whose_game_is_over()
    {
        var (reader, leaver) = _rooms.Match();
        PlayToTheEnd(reader, leaver);
        // Kept now, to be compared with where the later searches lead.
        var table = reader.Room.Id;

        leaver.Table.Leave();
        // The finished table must really show a free seat, or the search would avoid it merely
        // because it was full.
        _rooms.Until(() => !reader.Room.IsFilled);
        var stranger = _rooms.Welcome();
        stranger.Enter(RoomsOnServer.Search());
        leaver.Enter(RoomsOnServer.Search());

        Assert.NotEqual(table, stranger.Room.Id);
        // Both searches meet at one new table, even for the player who has just left the old one.
        Assert.Equal(stranger.Room.Id, leaver.Room.Id);
        stranger.Begin(GameId.AllFives, 50);
        _rooms.Until(() => stranger.IsPlaying && leaver.IsPlaying);
        Assert.True(reader.IsOver);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_seat_of_a_friend_who_went_during_the_game_is_free_after_it(bool isForGood)
    {
        var (host, friend) = MeetInLobby();
        if (isForGood)
            friend.Table.Leave();
        else
            _rooms.Await(CutOff(friend));
        // The seat now belongs to a bot, yet the room still counts as full: a third person is
        // turned away while the game lasts.
        _rooms.Until(() => host.Room.Players.Any(static player => player.IsBot));
        Assert.False(_rooms.Welcome().Enter(s_lobby, Den));

        // The host alone is driven to the end here; the bot moves for the absent friend.
        PlayToTheEnd(host);
        // With the game over the bot's seat becomes free, which lets the next guest in.
        _rooms.Until(() => !host.Room.IsFilled);
        var next = _rooms.Welcome();
        Assert.True(next.Enter(s_lobby, Den));

        // He learns what is played here, but nothing of the game that he has missed.
        Assert.Equal((GameId.Draw, 50, TriggerState.None, 0), (next.State.Game, next.State.MaxScore, next.State.GameRunningState, next.State.RoundResults.Count));
        host.Begin(GameId.Draw, 50);
        _rooms.Until(() => host.IsPlaying && next.IsPlaying && host.Board == next.Board);
    }

    [Fact]
    public void Whoever_was_cut_off_from_the_end_hears_it_although_the_next_game_has_begun()
    {
        var (host, friend) = MeetInLobby();
        PlayToTheEnd(host, friend);
        host.Begin(GameId.Draw, 50);
        _rooms.Until(() => friend.IsPlaying);

        // Known = 5 says that this line has heard the messages up to number 5. The answer must go
        // on from 6 without a gap, for instance 6, 7, 8, although a new game has begun since.
        var line = RoomConnection.Create(friend.Token);
        var entry = _rooms.Await(Open(line, new(s_lobby, "", "") { RoomId = Den, Known = 5 }))!;

        Assert.Equal(Enumerable.Range(6, entry.Log.Count), entry.Log.Select(static message => (int)message.Number));
        _rooms.Await(line.DisposeAsync().AsTask());
    }

    [Theory]
    [InlineData("null first line", false)]
    [InlineData("{} first line", false)]
    [InlineData("gap", false)]
    [InlineData("torn last line", true)]
    public void A_damaged_room_costs_no_other_and_locks_nobody_out(string damage, bool isKept)
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        var table = first.Room.Id;
        var (third, _) = _rooms.Match(maxScore: 400);

        // The callback gets the stored room files during the restart, so the damage is there when
        // the server reads them again.
        _rooms.RestartServer(files =>
        {
            // Single fails the test unless exactly one file mentions the table, so the neighbour's
            // file is not touched by mistake.
            var file = files.Single(file => File.ReadAllText(file).Contains(table, StringComparison.Ordinal));
            var lines = File.ReadAllLines(file);
            // The first word of the case replaces the first line, "null" or "{}". A gap drops the
            // second line and keeps the rest. These three lose the room, while a half-written line
            // at the end costs no more than itself.
            if (damage.EndsWith("first line", StringComparison.Ordinal))
                lines[0] = damage.Split(' ')[0];
            else if (damage == "gap")
                lines = [lines[0], .. lines[2..]];
            File.WriteAllText(file, string.Join('\n', lines) + (isKept ? "\n{\"Number\":3,\"Co" : "\n"));
        });

        // In new windows, as the old ones would go on with what they know.
        var returned = new SeatedPlayer(_rooms, first.Id, first.Token);
        Assert.True(returned.Enter(RoomsOnServer.Search(maxScore: 500)));
        // If the room is lost, the player is still let in, but at another table and with no game
        // running.
        Assert.Equal(isKept, returned.Room.Id == table);
        Assert.Equal(isKept, returned.IsPlaying);
        var neighbour = new SeatedPlayer(_rooms, third.Id, third.Token);
        Assert.True(neighbour.Enter(RoomsOnServer.Search(maxScore: 400)));
        Assert.True(neighbour.IsPlaying);
        second.Table.Leave();
    }

    [Fact]
    public void A_killed_server_knows_every_move()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        for (var moves = 0; moves < 6; moves++)
        {
            // The state names whose turn it is. Waiting for equal and changed boards makes sure
            // that the move has gone through the server before the next one.
            var mover = first.State.ActivePlayerId == first.Id ? first : second;
            var before = mover.Board;
            Assert.Equal(ErrorVariant.None, mover.Move(_random));
            _rooms.Until(() => first.Board == second.Board && first.Board != before);
        }

        var (board, table) = (first.Board, first.Room.Id);
        // The second player's old window goes on alone, so what the new one shows can come only
        // from the server.
        _rooms.KillServer(second.PlayAlone);

        var returned = new SeatedPlayer(_rooms, second.Id, second.Token);
        Assert.True(returned.Enter(RoomsOnServer.Search(maxScore: 500)));
        Assert.Equal((table, board), (returned.Room.Id, returned.Board));
    }

    [Fact]
    public void A_search_does_not_lead_back_to_the_table_where_nobody_began()
    {
        var (idle, leaver) = (_rooms.Welcome(), _rooms.Welcome());
        idle.Enter(RoomsOnServer.Search());
        leaver.Enter(RoomsOnServer.Search());
        var table = leaver.Room.Id;
        // Makes sure that the two did meet, as otherwise the last assertion would prove nothing.
        Assert.Equal(idle.Room.Id, table);
        leaver.Table.Leave();
        _rooms.Until(() => !idle.Room.IsFilled);

        // The idle player's table has a free seat and fits the search, so LeftRoomId is what keeps
        // this search away from it.
        _rooms.Await(leaver.Enter(new RoomForm(RoomsOnServer.Search(), "", "") { LeftRoomId = table }));

        Assert.NotEqual(table, leaver.Room.Id);
    }

    [Fact]
    public void Whoever_floods_the_chat_is_heard_a_few_times_a_second()
    {
        var (first, _) = _rooms.Match();
        var line = RoomConnection.Create(first.Token);
        Assert.NotNull(_rooms.Await(Open(line, new(RoomsOnServer.Search(), "", ""))));

        // Say returns the hub's answer, so Count gives the accepted messages: 5 of 50 sent in a
        // row. After a second on the test clock, the next one is accepted again.
        Assert.Equal(5, Enumerable.Range(0, 50).Count(_ => Say("Hello")));
        _rooms.Clock.Wait(TimeSpan.FromSeconds(1));
        Assert.True(Say("Sorry"));
        _rooms.Await(line.DisposeAsync().AsTask());

        bool Say(string words) => _rooms.Await(line.InvokeAsync<bool>(
            nameof(IRoomHost.Post), ChatCommand.DataCode, new PostMessageCommand(first.Id, $"custom:{words}").Serialized()));
    }

    private (SeatedPlayer Host, SeatedPlayer Friend) MeetInLobby()
    {
        var (host, friend) = (_rooms.Welcome(), _rooms.Welcome());
        host.Enter(s_lobby, Den);
        friend.Enter(s_lobby, Den);
        host.Begin(GameId.Draw, 50);
        _rooms.Until(() => host.IsPlaying && friend.IsPlaying);
        return (host, friend);
    }

    /// <summary>
    /// Until evaluates this again and again; each pass lets the given players act once and ends
    /// when their games are over.
    /// </summary>
    private void PlayToTheEnd(params SeatedPlayer[] players) => _rooms.Until(() =>
    {
        Array.ForEach(players, player => player.Play(_random));
        return Array.TrueForAll(players, static player => player.IsOver);
    });

    /// <summary>His window dies: another connection takes his seat, and breaks.</summary>
    private static async Task CutOff(SeatedPlayer player)
    {
        // The new line uses the player's own token and so takes over his seat. Disposing of it
        // then leaves the seat without a connection, unlike Leave, which gives it up.
        var line = RoomConnection.Create(player.Token);
        Assert.NotNull(await Open(line, new(s_lobby, "", "") { RoomId = Den }));
        await line.DisposeAsync();
    }

    private static async Task<RoomEntry?> Open(HubConnection line, RoomForm form)
    {
        await line.StartAsync();
        return await line.InvokeAsync<RoomEntry?>(nameof(IRoomHost.Enter), form);
    }
}
