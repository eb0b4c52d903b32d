/*
 * Checks who is paid for a game and when, whatever the players claim. A test lets players stake
 * 100 chips with Spend, naming the room as the payment, plays or breaks off the game, and then
 * claims a win with SendResult for the same room. The loser ends with 900 chips and the winner
 * with 1100, so a win brings back 200. Claims can depend on time as well as on the outcome, so the
 * tests move _rooms.Clock by hand, either in one jump or a little with each frame in PlayToTheEnd.
 */
using System.Net;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Tests.Data.Rooms;

public sealed class RoomResultTests : IDisposable
{
    /// <summary>
    /// HTTP 425, Too Early: the claim is not accepted at this point, though it may be later.
    /// </summary>
    private const HttpStatusCode TooEarly = (HttpStatusCode)425;

    private readonly RoomsOnServer _rooms = new();
    private readonly Random _random = new(1);

    public void Dispose() => _rooms.Dispose();

    [Fact]
    public void Of_two_who_claim_the_same_game_its_winner_alone_is_paid()
    {
        var (first, second) = _rooms.Match(GameId.Draw, maxScore: 100);
        SeatedPlayer[] players = [first, second];
        var room = first.Room.Id;
        Array.ForEach(players, player => _rooms.Await(player.Account!.Spend(100, room)));

        // Enough time has passed, but the game is still open, so both claims are refused for that
        // reason.
        _rooms.Clock.Wait(TimeSpan.FromMinutes(5));
        Assert.All(players, player => Assert.Equal(TooEarly, Refused(player, room)));
        PlayToTheEnd(secondsOfAFrame: 0.1, first, second);
        // Both claim a win with invented figures, so that the assertions below can tell what the
        // server took from the claim and what from the table.
        Array.ForEach(players, player => _rooms.Await(player.Account!.SendResult(isWin: true, 400, rounds: 30, roundsWon: 30, seconds: 80, payment: room)));

        var rounds = first.State.RoundResults;
        foreach (var player in players)
        {
            var isWinner = rounds[^1].WinnerId == player.Id;
            var score = first.State.GetPlayerTotalScore(player.Id);
            var all = _rooms.Await(player.Account!.Statistics())[0];
            Assert.Equal((isWinner ? 1 : 0, rounds.Count, rounds.Count(round => round.WinnerId == player.Id)), (all.GamesWon, all.RoundsPlayed, all.RoundsWon));
            // The winner's claim of 400 is held between his score at the table and three times
            // that: with 110 points it becomes 330, with 150 it stays 400. The loser gets his
            // table score.
            Assert.Equal(isWinner ? Math.Clamp(400, score, 3 * score) : score, all.TotalScore);
            // The duration comes from the game, not from the 80 seconds claimed.
            Assert.Equal(first.State.GetGameDuration().TotalSeconds, all.TimeInGame, tolerance: 1.0);
            Assert.Equal(isWinner ? 1100 : 900, _rooms.Await(player.Account.Chips()));
        }
    }

    /// <summary>Else two accounts of one script climb to the top within seconds.</summary>
    [Fact]
    public void A_game_that_nobody_can_play_so_fast_counts_later()
    {
        var (first, second) = _rooms.Match(GameId.Draw, maxScore: 100);
        var room = first.Room.Id;
        _rooms.Await(first.Account!.Spend(100, room));
        // With 0 seconds a frame, playing does not move the clock, so the game looks impossibly
        // fast.
        PlayToTheEnd(secondsOfAFrame: 0, first, second);

        Assert.Equal(TooEarly, Refused(first, room));
        // Ten seconds for each round played, 40 for four rounds, are enough for the same claim to
        // be accepted.
        _rooms.Clock.Wait(TimeSpan.FromSeconds(10 * first.State.RoundResults.Count));

        Assert.Null(Refused(first, room));
    }

    [Fact]
    public void Whoever_is_left_alone_for_good_wins_against_the_bot()
    {
        var (first, second) = _rooms.Match(maxScore: 500);
        var room = first.Room.Id;
        _rooms.Await(first.Account!.Spend(100, room));
        _rooms.Await(second.Account!.Spend(100, room));
        _rooms.Clock.Wait(TimeSpan.FromMinutes(5));
        first.Table.Leave();
        _rooms.Until(() => second.Room.Players.Any(static player => !player.IsOnline));
        Assert.Equal(TooEarly, Refused(first, room)); // his seat is still played for
        // The second player now gives up the connection as well, and with nobody else at the table
        // his win over the bot can count.
        second.Table.Room!.SwitchOffline();

        // The room may hear of it a little later.
        _rooms.Until(() => Refused(second, room) is null);

        Assert.Equal(1100, _rooms.Await(second.Account.Chips()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_cut_off_gets_what_he_saw_and_whoever_leaves_or_comes_back_does_not(bool isServerKilled)
    {
        var (alone, leaver, returned) = (Start(), Start(), Start());
        _rooms.Clock.Wait(TimeSpan.FromMinutes(5));
        alone.Player.PlayAlone();
        leaver.Player.Table.Leave();
        returned.Player.PlayAlone();
        // Each opponent must have seen his partner go before the server is killed or anybody comes
        // back.
        _rooms.Until(() => Array.TrueForAll([alone, leaver, returned], static game => game.Opponent.Room.Players.Any(static player => !player.IsOnline)));
        if (isServerKilled)
            _rooms.KillServer();
        // Entering again makes him a player of the running game once more, so what he played alone
        // no longer counts.
        Assert.True(new SeatedPlayer(_rooms, returned.Player.Id, returned.Player.Token).Enter(RoomsOnServer.Search(maxScore: 500)));

        Assert.Equal(TooEarly, Refused(leaver.Player, leaver.Room));
        Assert.Equal(TooEarly, Refused(returned.Player, returned.Room));
        _rooms.Until(() => alone.Opponent.Room.IsOnline);
        // The room object is kept so that Assert.Same can show that the opponent's room was not
        // even replaced by an equal one.
        var table = alone.Opponent.Room;
        Assert.Null(Refused(alone.Player, alone.Room));
        Assert.Equal(1100, _rooms.Await(alone.Player.Account!.Chips()));

        // Nothing leads back to a game that he has ended, also not from the next server, and his opponent plays on undisturbed.
        Assert.Equal([false, false, true, true], Offers());
        Assert.Same(table, alone.Opponent.Room);
        // A second kill shows that the ended game stays ended for the next server, too.
        _rooms.KillServer();
        Assert.Equal([false, false, true, true], Offers());

        // Answers in the order alone, leaver, returned, opponent. The sequence is lazy, so the
        // accounts are asked when the assertion reads it.
        IEnumerable<bool> Offers() => new[] { alone.Player, leaver.Player, returned.Player, alone.Opponent }
            .Select(player => _rooms.Await(player.Account!.RunningGame()) is not null);

        (SeatedPlayer Player, SeatedPlayer Opponent, string Room) Start()
        {
            // The room id is taken while the player is still seated, as the claim needs it after
            // he has gone.
            var (player, opponent) = _rooms.Match(maxScore: 500);
            _rooms.Await(player.Account!.Spend(100, player.Room.Id));
            return (player, opponent, player.Room.Id);
        }
    }

    /// <summary>It takes a while until anybody notices that a line is dead.</summary>
    [Fact]
    public void Whoever_did_not_hear_of_the_end_gets_what_he_saw()
    {
        var (first, second) = _rooms.Match(GameId.Draw, maxScore: 100);
        var room = first.Room.Id;
        _rooms.Await(first.Account!.Spend(100, room));
        _rooms.Await(second.Account!.Spend(100, room));
        _rooms.Clock.Wait(TimeSpan.FromMinutes(5));
        PlayToTheEnd(secondsOfAFrame: 0.1, first, second);
        // Whoever won the last round won the game.
        var (loser, winner) = first.State.RoundResults[^1].WinnerId == first.Id ? (second, first) : (first, second);

        loser.PlayAlone();
        _rooms.Until(() => !winner.Room.IsFilled);
        // The loser claims a win from the game he went on with alone, and it is accepted although
        // the table had already finished with another winner.
        Assert.Null(Refused(loser, room));

        Assert.Equal(1100, _rooms.Await(loser.Account!.Chips()));
    }

    [Fact]
    public void A_server_that_was_killed_after_the_last_move_knows_who_has_won()
    {
        var (first, second) = _rooms.Match(GameId.Draw, maxScore: 100);
        SeatedPlayer[] players = [first, second];
        var room = first.Room.Id;
        Array.ForEach(players, player => _rooms.Await(player.Account!.Spend(100, room)));
        _rooms.Clock.Wait(TimeSpan.FromMinutes(5));
        PlayToTheEnd(secondsOfAFrame: 0.1, first, second);

        // Nobody comes back, and the outcome went with the server: it withdraws that when it takes leave of them.
        _rooms.KillServer(() => Array.ForEach(players, static player => player.PlayAlone()));
        Array.ForEach(players, player => _rooms.Await(player.Account!.SendResult(isWin: true, 150, payment: room)));

        // The amounts are sorted, so this asserts that one of the two was paid, not which one.
        Assert.Equal([900, 1100], players.Select(player => _rooms.Await(player.Account!.Chips())).Order());
    }

    /// <summary>
    /// This is a real claim and not a mere question: null means that it was accepted, and the chips
    /// are then paid. Otherwise it returns the status of the refusal.
    /// </summary>
    private HttpStatusCode? Refused(SeatedPlayer player, string room)
    {
        try
        {
            _rooms.Await(player.Account!.SendResult(isWin: true, 150, payment: room));
            return null;
        }
        catch (HttpRequestException exception)
        {
            return exception.StatusCode;
        }
    }

    /// <summary>
    /// Moves the clock before every pass, so the length of the game on that clock is the number of
    /// passes times secondsOfAFrame.
    /// </summary>
    private void PlayToTheEnd(double secondsOfAFrame, params SeatedPlayer[] players) => _rooms.Until(() =>
    {
        _rooms.Clock.Wait(TimeSpan.FromSeconds(secondsOfAFrame));
        Array.ForEach(players, player => player.Play(_random));
        return Array.TrueForAll(players, static player => player.IsOver);
    });
}
