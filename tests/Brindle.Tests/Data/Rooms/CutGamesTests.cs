/*
 * Plays whole games while lines are cut and the server restarts at random, and checks that both
 * players still end with the same board. One test plays strangers, each game at a new table; the
 * other keeps two friends in one lobby and starts game after game there. Moves and disturbances
 * happen inside the condition given to rooms.Until, so each evaluation is one step of play. If a
 * game stalls, the timeout is rethrown with both rooms and boards, as the bare exception would not
 * show where they differ.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Tests.Data.Rooms;

public sealed class CutGamesTests
{
    /// <summary>CUT_GAMES=1000 plays more than there is time for every day.</summary>
    private static int Games => int.TryParse(Environment.GetEnvironmentVariable("CUT_GAMES"), CultureInfo.InvariantCulture, out var games) ? games : 30;

    [Fact]
    public void However_often_the_lines_are_cut_both_boards_end_alike()
    {
        // The server is shared by all seeds, so Play must leave its table empty before the next
        // game.
        using var rooms = new RoomsOnServer();
        for (var seed = 0; seed < Games; seed++)
            Play(rooms, seed);
    }

    [Fact]
    public void However_often_the_lines_are_cut_friends_play_one_game_after_the_other()
    {
        using var rooms = new RoomsOnServer();
        var random = new Random(1);
        var lobby = BrindleRoomProperties.Lobby("1.0", "https://invite");
        SeatedPlayer[] friends = [rooms.Welcome(), rooms.Welcome()];
        Array.ForEach(friends, friend => Assert.True(friend.Enter(lobby, "den")));
        List<GameEventId> seen = [];
        // Records what the second friend hears, reduced to starts and ends. A lost, repeated or
        // swapped event breaks the alternating pattern checked at the end.
        using var watching = friends[1].Table.OnGameEvent.Map(static gameEvent => gameEvent.Id)
            .Filter(static id => id is GameEventId.GameStart or GameEventId.GameOver).Subscribe(seen.Add);

        for (var game = 1; game <= Games; game++)
        {
            try
            {
                rooms.Until(() =>
                {
                    Disturb(rooms, random);
                    foreach (var friend in friends)
                    {
                        friend.Play(random);
                        StartNext(friend);
                    }

                    // A game adds two events, its start and its end: after game 3 the list must
                    // hold at least 6.
                    return seen.Count >= 2 * game;
                });
            }
            catch (TimeoutException exception)
            {
                throw new TimeoutException($"Game {game} stands still.\n{friends[0].Room}\n{friends[0].Board}\n\n{friends[1].Room}\n{friends[1].Board}", exception);
            }
        }

        // He has seen the end of each, before the next one began.
        Assert.Equal(Enumerable.Range(0, seen.Count).Select(static index => index % 2 == 0 ? GameEventId.GameStart : GameEventId.GameOver), seen);
        // The last end may have been heard while a line was down, so the boards get time to agree
        // before anything else is checked.
        rooms.Until(() => friends[0].Board == friends[1].Board);
        Assert.All(friends, static friend => Assert.True(friend.Room.IsOnline));
    }

    /// <summary>The host doesn't wait until his friend has seen the end of the last game.</summary>
    private static void StartNext(SeatedPlayer host)
    {
        // CreateGame may be refused, and StartGame follows only on ErrorVariant.None. A refusal
        // does no harm, since the next pass tries again.
        if (!host.IsPlaying && host.Room is { IsMaster: true, IsFilled: true } && host.Table.CreateGame(GameId.Block, 20) == ErrorVariant.None)
            host.Table.StartGame();
    }

    private static void Disturb(RoomsOnServer rooms, Random random)
    {
        // Per call, a line is cut with a chance of 1 in 100 and the server restarts with a chance
        // of 1 in 2000.
        if (random.Next(100) == 0)
            rooms.CutAnyLine(random);
        if (random.Next(2000) == 0)
            rooms.RestartServer();
    }

    private static void Play(RoomsOnServer rooms, int seed)
    {
        var random = new Random(seed);
        // Seeds run through the game ids 1 to 3 in turn: seed 0 gives 1, seed 2 gives 3, seed 3
        // gives 1 again.
        var (first, second) = rooms.Match((GameId)(1 + (seed % 3)));
        SeatedPlayer[] players = [first, second];
        try
        {
            rooms.Until(() =>
            {
                Disturb(rooms, random);
                foreach (var player in players)
                {
                    player.Play(random);
                    StandInForAbsent(player, random);
                }

                return first.IsOver && second.IsOver;
            });
        }
        catch (TimeoutException exception)
        {
            throw new TimeoutException($"Game {seed} stands still.\n{first.Room}\n{first.Board}\n\n{second.Room}\n{second.Board}", exception);
        }

        // A player who went offline for good would also finish his game, so being online is
        // checked before the boards are compared.
        Assert.True(first.Room.IsOnline && second.Room.IsOnline, $"Game {seed} was given up.");
        Assert.Equal(first.Board, second.Board);
        first.Table.Leave();
        second.Table.Leave();
        rooms.Step();
    }

    private static void StandInForAbsent(SeatedPlayer player, Random random)
    {
        // Asks for a bot in about one of four passes, and only if somebody is seen as offline. The
        // number is drawn first, so the random sequence moves on whether or not anybody is absent.
        if (random.Next(4) == 0 && player.Room.Players.FirstOrDefault(static other => !other.IsOnline) is { } absent)
            player.Table.Room!.ReplaceWithBots(new Dictionary<string, BrindlePlayer> { [absent.Id] = absent });
    }
}
