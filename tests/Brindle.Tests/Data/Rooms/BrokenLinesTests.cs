/*
 * Breaks a player's connection at awkward moments around a table: between rounds, before a game
 * starts, while searching or while entering. The tests share one in-process setup, _rooms, which
 * seats players, cuts their lines and restarts the server; _rooms.Until repeats a condition until
 * it holds, so waiting and playing happen in the same call. Search and OpenWindow give a player
 * the window logic that reacts to room events, and CutOffWhile seats a newcomer while the other
 * player's line is down. The order of cutting, entering and waiting is what creates the case under
 * test, so steps cannot be swapped freely.
 */
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Crowd;
using Microsoft.AspNetCore.SignalR.Client;

namespace Kestrova.Common.Tests.Data.Rooms;

/// <summary>A line that breaks just when something else happens at the table.</summary>
public sealed class BrokenLinesTests : IDisposable
{
    private readonly RoomsOnServer _rooms = new();
    private readonly Random _random = new(1);

    public void Dispose() => _rooms.Dispose();

    [Fact]
    public void A_round_that_ended_before_anybody_looked_is_followed_by_the_next()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        // The condition also plays: on each pass whoever is active makes a move, until the first
        // round is no longer running.
        _rooms.Until(() =>
        {
            foreach (var player in new[] { first, second }.Where(static player => player.State.ActivePlayerId == player.Id))
                player.Move(_random);
            return first.State.RoundRunningState == TriggerState.Idle;
        });

        // The master's table is opened after the round has ended, so this window never saw the end
        // as an event and has to go on from the state it finds.
        using var late = OpenWindow(first.Room.IsMaster ? first : second).OpenTable();

        _rooms.Until(() => first.State is { Round: 2, RoundRunningState: TriggerState.Active } && first.Board == second.Board);
    }

    [Fact]
    public void Somebody_plays_for_an_opponent_who_left_just_as_the_own_line_broke()
    {
        var (waiting, leaver) = _rooms.Match(maxScore: 500);
        leaver.Table.Leave();
        _rooms.Until(() => waiting.Room.Players.Any(static player => !player.IsOnline));

        // The request for bots is made from inside the restart, while the line is down. It names
        // everybody in the room, the waiting player included, yet a bot must turn up once the line
        // is back.
        _rooms.RestartServer(_ => waiting.Table.Room!.ReplaceWithBots(waiting.Room.Players.ToDictionary(static player => player.Id)));

        _rooms.Until(() => waiting.Room.Players.Any(static player => player.IsBot));
    }

    [Fact]
    public void A_game_that_was_about_to_begin_does_not_begin_alone()
    {
        var (host, guest) = (_rooms.Welcome(), _rooms.Welcome());
        host.Enter(RoomsOnServer.Search());
        guest.Enter(RoomsOnServer.Search());
        _rooms.Until(() => host.Room.IsFilled);
        host.Table.CreateGame(GameId.AllFives, 50);
        _rooms.Until(() => !host.State.IsEmpty);

        // The line is cut after the game was created but before it is started, so the start comes
        // from a host who is already cut off. Going offline must then leave him alone in the room
        // with no game running.
        _rooms.CutLines(host.Token);
        host.Table.StartGame();
        host.Table.Room!.SwitchOffline();

        Assert.False(host.IsPlaying);
        Assert.Equal([host.Id], host.Room.Players.Select(static player => player.Id));
    }

    [Fact]
    public void Whoever_is_cut_off_while_he_waits_finds_the_newcomer_who_waits_elsewhere()
    {
        var (waiting, newcomer) = (_rooms.Welcome(), _rooms.Welcome());
        using var opening = Search(waiting);
        _rooms.Until(() => !waiting.State.IsEmpty);

        CutOffWhile(waiting, newcomer);

        _rooms.Until(() => waiting.Room.IsFilled && newcomer.Room.IsFilled);
        newcomer.Begin(GameId.AllFives, 50);
        _rooms.Until(() => waiting.IsPlaying && newcomer.IsPlaying);
        Assert.Equal(waiting.Board, newcomer.Board);
    }

    [Fact]
    public void Whoever_loses_his_seat_before_the_game_gets_another_opponent()
    {
        var (unlucky, first, second, last) = (_rooms.Welcome(), _rooms.Welcome(), _rooms.Welcome(), _rooms.Welcome());
        using var opening = Search(unlucky);
        _rooms.Until(() => !unlucky.State.IsEmpty);
        // No Until runs between this and the cut, so unlucky's window has had no turn to react to
        // the guest at his table.
        SitDownMeanwhile(first); // he has not yet heard of it

        CutOffWhile(unlucky, second);
        // Two things must have settled before the last player searches: the first and second guest
        // share a table, and unlucky is online again with a free seat. Otherwise the last one
        // could be seated elsewhere.
        _rooms.Until(() => first.Room.Players.Any(player => player.Id == second.Id) && unlucky.Room is { IsOnline: true, IsFilled: false });
        last.Enter(RoomsOnServer.Search());

        _rooms.Until(() => unlucky.IsPlaying && last.IsPlaying);
        Assert.Equal(unlucky.Board, last.Board);
    }

    [Fact]
    public void Nobody_is_seated_whose_line_broke_while_he_came_in()
    {
        var newcomer = _rooms.Welcome();
        // Whether the server handles the entry before or after the cut is a matter of timing, so
        // the race is run twenty times.
        for (var guest = 0; guest < 20; guest++)
        {
            var ghost = _rooms.Welcome();
            var line = RoomConnection.Create(ghost.Token);
            _rooms.Await(line.StartAsync());
            // SendAsync does not wait for the hub method to finish, unlike InvokeAsync, which
            // leaves the entry under way when the line is cut.
            _rooms.Await(line.SendAsync(nameof(IRoomHost.Enter), new RoomForm(RoomsOnServer.Search(), "", "")));
            _rooms.CutLines(ghost.Token);
            newcomer.Enter(RoomsOnServer.Search());
            _rooms.Until(() => !newcomer.Room.IsFilled);
            // Leaving makes the next pass start with a new search instead of the seat just taken.
            newcomer.Table.Leave();
        }
    }

    [Fact]
    public void A_line_that_came_in_late_costs_nobody_his_seat()
    {
        var player = _rooms.Welcome();
        // Both lines enter with the same Visit, so they count as one arrival of one player and not
        // as a second window taking over.
        var form = new RoomForm(RoomsOnServer.Search(), "", "") { Visit = Guid.NewGuid() };
        var (live, late) = (RoomConnection.Create(player.Token), RoomConnection.Create(player.Token));
        var (isReplaced, isCutOff) = (false, false);
        // The handlers are attached before the lines start, so neither a replacement nor a closing
        // can be missed.
        live.On(nameof(IRoomGuest.Replaced), () => isReplaced = true);
        live.Closed += _ => Task.FromResult(isCutOff = true);

        foreach (var line in new[] { live, late })
        {
            _rooms.Await(line.StartAsync());
            Assert.NotNull(_rooms.Await(line.InvokeAsync<RoomEntry?>(nameof(IRoomHost.Enter), form)));
        }

        _rooms.Until(() => isCutOff); // so the player's device comes back
        Assert.False(isReplaced);
        _rooms.Await(late.DisposeAsync().AsTask());
    }

    private static CrowdWindow OpenWindow(SeatedPlayer player) => new(player, static _ => { });

    private static GameOpening Search(SeatedPlayer player)
    {
        // The opening is built before the player enters, so it is there for the first room event.
        // It declines bots, and its factory throws should one be asked for after all. The caller
        // disposes it.
        var opening = new GameOpening(OpenWindow(player).Games, RoomsOnServer.Search(), static () => throw new InvalidOperationException("Only people play here"))
        {
            OnFilled = static () => { },
            AcceptsBots = static () => false,
            OnLeftAlone = static () => { },
            OnStarted = static _ => { },
        };
        player.Enter(RoomsOnServer.Search());
        return opening;
    }

    /// <summary>The others' windows stand still until he sits.</summary>
    private static void SitDownMeanwhile(SeatedPlayer player) =>
        Assert.True(Task.Run(() => player.Enter(new RoomForm(RoomsOnServer.Search(), "", ""))).GetAwaiter().GetResult());

    /// <summary>
    /// Seats the newcomer while the player is offline. SitDownMeanwhile blocks this thread, so the
    /// player's window cannot react in between.
    /// </summary>
    private void CutOffWhile(SeatedPlayer player, SeatedPlayer newcomer)
    {
        _rooms.CutLines(player.Token);
        Thread.Sleep(200); // until the server has noticed
        SitDownMeanwhile(newcomer);
    }
}
