using System.Globalization;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Tests.Data.Rooms;

public sealed class CutGamesTests
{
    /// <summary>CUT_GAMES=1000 plays more than there is time for every day.</summary>
    private static int Games => int.TryParse(Environment.GetEnvironmentVariable("CUT_GAMES"), CultureInfo.InvariantCulture, out var games) ? games : 30;

    [Fact]
    public void However_often_the_lines_are_cut_both_boards_end_alike()
    {
        using var rooms = new RoomsOnServer();
        for (var seed = 0; seed < Games; seed++)
            Play(rooms, seed);
    }

    private static void Play(RoomsOnServer rooms, int seed)
    {
        var random = new Random(seed);
        var (first, second) = rooms.Match((GameId)(1 + (seed % 3)));
        SeatedPlayer[] players = [first, second];
        try
        {
            rooms.Until(() =>
            {
                if (random.Next(100) == 0)
                    rooms.CutAnyLine(random);
                if (random.Next(2000) == 0)
                    rooms.RestartServer();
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

        Assert.True(first.Room.IsOnline && second.Room.IsOnline, $"Game {seed} was given up.");
        Assert.Equal(first.Board, second.Board);
        first.Table.Leave();
        second.Table.Leave();
        rooms.Step();
    }

    private static void StandInForAbsent(SeatedPlayer player, Random random)
    {
        if (random.Next(4) == 0 && player.Room.Players.FirstOrDefault(static other => !other.IsOnline) is { } absent)
            player.Table.Room!.ReplaceWithBots(new Dictionary<string, BrindlePlayer> { [absent.Id] = absent });
    }
}
