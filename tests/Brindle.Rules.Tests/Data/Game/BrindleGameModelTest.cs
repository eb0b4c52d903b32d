/*
 * Checks the rules of the domino game: dealing, who opens, where tiles fit, drawing and passing,
 * scoring, and how rounds and games end. Most tests give a TestTable exact hands, with Ann's
 * first, then Ben's and sometimes a boneyard, and play a few tiles. They then compare scores,
 * errors, the active player or the events told. Tiles are written as two digits, one for each
 * side. The last test uses the model directly with a clock of its own, to hold one thread in the
 * middle of a command.
 */
using Kestrova.Common.Data.Game;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

public class BrindleGameModelTest
{
    [Fact]
    public void Every_deal_gives_hands_with_some_doubles_and_no_number_too_often()
    {
        // One deal proves little, so the limits are checked on many.
        for (var time = 0; time < 2000; time++)
        {
            var (boneyard, hands) = TileSet.Deal(["Ann", "Ben"]);

            // Two hands of seven and a boneyard of 14 make up the 28 tiles of a double-six set;
            // Distinct shows that none was dealt twice.
            Assert.Equal(14, boneyard.Count);
            Assert.Equal(28, boneyard.Concat(hands.SelectMany(hand => hand.Dices)).Distinct().Count());
            foreach (var dices in hands.Select(hand => hand.Dices))
            {
                Assert.Equal(7, dices.Count);
                Assert.InRange(dices.Count(dice => dice.IsDouble), 1, 3);
                // Counts tiles and not sides, so a double counts once for its number.
                Assert.All(Enumerable.Range(0, 7), side => Assert.True(dices.Count(dice => dice.HasSide(side)) <= 3));
            }
        }
    }

    /// <summary>
    /// In the second case 14 and 23 both have five pips and Ann comes first. In the third, Ben's 34
    /// has seven and beats her 14.
    /// </summary>
    [Theory]
    [InlineData("56 11", "00 22", "Ben")] // the double with more pips, whatever else there is
    [InlineData("14 01", "23 02", "Ann")] // the first of equal ones
    [InlineData("14 01", "34 02", "Ben")]
    public void Whoever_holds_the_best_tile_opens_the_game(string ann, string ben, string opener)
    {
        using var table = new TestTable(GameId.Draw, ann, ben);

        Assert.Equal(opener, table.Game.GetActivePlayerId());
    }

    [Theory]
    [InlineData(GameId.AllFives, "55")]
    [InlineData(GameId.Draw, "12 22 55")]
    [InlineData(GameId.Block, "12 22 55")]
    public void Only_where_doubles_spin_must_the_best_one_open_the_game(GameId variant, string playable)
    {
        using var table = new TestTable(variant, "12 22 55", "01 34");

        Assert.Equal(playable, table.Playable("Ann"));
        // It isn't Ben's turn, so nothing of his is playable, whatever the variant.
        Assert.Equal("", table.Playable("Ben"));
    }

    [Fact]
    public void Open_ends_score_when_they_add_up_to_fives_and_the_first_double_takes_four()
    {
        using var table = new TestTable(GameId.AllFives, "55 15 35 25 11 66", "05 45 56 16 00 33");

        // The score is the sum of the open ends if it divides by five. The double alone counts 10,
        // and still does beside the 0. Once 15 covers its other side it drops out, leaving 0 + 1.
        // Then 45 brings 0 + 1 + 4 = 5, and 35 makes 8, which scores nothing.
        Assert.Equal(10, table.Place("55"));
        Assert.Equal(10, table.Place("05", at: "55"));
        Assert.Equal(0, table.Place("15", at: "55"));
        Assert.Equal(5, table.Place("45", at: "55"));
        Assert.Equal(0, table.Place("35", at: "55"));
        // The refused move changes nothing: it is still Ben's turn, and he plays 00 next.
        Assert.Equal("DiceHasNoEmptySlots", Assert.Throws<DesyncException>(() => table.Place("56", at: "55")).Message);

        Assert.Equal(0, table.Place("00", at: "05")); // 0 0 1 4 3
        Assert.Equal(0, table.Place("11", at: "15")); // 0 0 1 1 4 3
        // The doubles 00 and 11, laid later, must not become spinners.
        Assert.Equal(["55"], table.Game.GetBoardDices().Where(dice => dice.IsSpinner).Select(dice => $"{dice.SideA}{dice.SideB}"));
    }

    /// <summary>
    /// The board reads 66 - 36 and Ann is to move. Her 26 can't go on 36, whose 6 is already
    /// joined, nor without a target once the board has tiles. Ben's 56 would fit, but it isn't his
    /// turn.
    /// </summary>
    [Theory]
    [InlineData("Ben", "56", "66", ErrorVariant.PlayerIsNotActive)]
    [InlineData("Ann", "12", "66", ErrorVariant.DicesHasNoCommonSide)]
    [InlineData("Ann", "65", "66", ErrorVariant.PlayerHasNoRequiredDice)]
    [InlineData("Ann", "26", "46", ErrorVariant.BoardHasNotRequiredDice)]
    [InlineData("Ann", "26", null, ErrorVariant.BoardHasNoValidSlot)]
    [InlineData("Ann", "26", "36", ErrorVariant.DiceHasNoEmptySlots)]
    [InlineData("Ann", "26", "66", ErrorVariant.None)]
    public void A_tile_goes_only_where_it_fits(string player, string tile, string? at, ErrorVariant error)
    {
        using var table = new TestTable(GameId.Draw, "66 26 12", "36 56 00");
        table.Place("66");
        table.Place("36", at: "66");

        Assert.Equal(error, table.Game.FindCompleteMoveError(player, TestTable.Dices(tile)[0], at is null ? Dice.None : TestTable.Dices(at)[0]));
    }

    /// <summary>
    /// Ben's 06 fits on 66, so he may not draw; 44 isn't in the boneyard. In the last case 13 may
    /// be drawn although it doesn't fit.
    /// </summary>
    [Theory]
    [InlineData(GameId.Block, "01 02", "13", ErrorVariant.BoneyardIsNotAvailable)]
    [InlineData(GameId.Draw, "01 06", "13", ErrorVariant.PlayerHasValidDice)]
    [InlineData(GameId.Draw, "01 02", "44", ErrorVariant.BoneyardHasNoRequiredDice)]
    [InlineData(GameId.Draw, "01 02", "13", ErrorVariant.None)]
    public void Only_who_is_stuck_draws(GameId variant, string ben, string tile, ErrorVariant error)
    {
        using var table = new TestTable(variant, "66 56 16", ben, "13 36");
        table.Place("66");

        // Where nobody draws, the turn has already come back.
        Assert.Equal(error, table.Game.FindPickBoneyardDiceError(table.Game.GetActivePlayerId(), TestTable.Dices(tile)[0]));
    }

    [Fact]
    public void Who_draws_the_last_tile_in_vain_passes_at_once()
    {
        using var table = new TestTable(GameId.Draw, "66 56", "01 02", "13");
        table.Place("66");

        table.Draw("13");

        // The earlier placing of 66 isn't among these events, which belong to the draw alone. The
        // actions of the round keep that placing but leave out the draw.
        Assert.Equal([PlayerActionId.PickDice, PlayerActionId.Pass], table.Events.Select(told => told.InstigatorAction!.ActionVariant));
        Assert.Equal("Ann", table.Game.GetActivePlayerId());
        Assert.Equal([PlayerActionId.DropDice, PlayerActionId.Pass], table.Events[^1].DataSnapshot!.RoundActions.Select(action => action.ActionVariant));
    }

    /// <summary>
    /// Neither player has a 6. Ann is left with 11 and 55, Ben with 01, 25 and 04, twelve pips
    /// each. Ben's 01 is lighter than Ann's 11, so he gets her twelve, which All Fives rounds to
    /// 10.
    /// </summary>
    [Theory]
    [InlineData(GameId.Block, 12)]
    [InlineData(GameId.AllFives, 10)]
    public void Of_equal_hands_in_a_blocked_round_the_one_with_the_lightest_tile_wins(GameId variant, int bonus)
    {
        using var table = new TestTable(variant, "66 11 55", "01 25 04");

        table.Place("66");

        var result = table.Events[^1].DataSnapshot!.RoundResults[^1];
        Assert.Equal((EndRoundReasonVariant.Block, "Ben", bonus), (result.Reason, result.WinnerId, result.WinnerScore));
    }

    [Theory]
    [InlineData(GameId.Draw, "Ben")]
    [InlineData(GameId.Block, "Ben")]
    [InlineData(GameId.AllFives, "Ann")]
    public void The_next_round_is_opened_by_the_next_player_or_by_the_winner_where_doubles_spin(GameId variant, string opener)
    {
        using var table = new TestTable(variant, "66", "01 23");
        table.Place("66");
        Assert.Equal(GameEventId.RoundOver, table.Events[^1].Id);

        // Ann won the first round by playing her only tile. Ben now holds the best tile, 55, so
        // Ann opening in All Fives shows that the winner comes before the best tile.
        table.Game.StartRound([], TestTable.Hands("12 36", "55 13"));

        Assert.Equal(opener, table.Game.GetActivePlayerId());
        Assert.Equal(2, table.Game.TakeDataSnapshot().Round);
        Assert.NotEqual("", table.Playable(opener));
    }

    [Fact]
    public void After_a_blocked_round_with_spinning_doubles_the_best_tile_opens_again()
    {
        using var table = new TestTable(GameId.AllFives, "66 11", "55 25");
        table.Place("66"); // Nobody can go on, and Ann holds less.

        table.Game.StartRound([], TestTable.Hands("12 36", "55 13"));

        // Ann won the blocked round with two pips against seventeen. Were the winner to open here
        // as well, it would be her turn.
        Assert.Equal("Ben", table.Game.GetActivePlayerId());
    }

    [Fact]
    public void The_winning_score_ends_round_and_game_in_the_middle_of_play()
    {
        using var table = new TestTable(GameId.AllFives, "55 12", "01 23", winScore: 10);

        // The 55 scores ten at once, which is the winning score, while both players still hold
        // tiles.
        table.Place("55");

        Assert.Equal(GameEventId.GameOver, table.Events[^1].Id);
        Assert.Equal(EndRoundReasonVariant.WinScoreReached, table.Events[^1].DataSnapshot!.RoundResults[^1].Reason);
        Assert.Equal(15, table.Events[^1].DataSnapshot!.GetPlayerScore("Ann")); // and six pips of Ben's, rounded
        Assert.Equal(ErrorVariant.GameNotStartedYet, table.Game.FindStartRoundError(CommandExecutionVariant.Processing));
    }

    [Fact]
    public void Of_two_who_start_the_same_game_at_once_one_comes_too_late()
    {
        var clock = new AskedClock();
        var game = new BrindleGameModel(clock);
        game.CreateGame(GameId.Draw, 0, 250);
        Exception? fault = null;
        // An exception that escaped on this thread would end the test process, so it is caught and
        // kept for the check below.
        var second = new Thread(() => fault = Record.Exception(Start));
        // Runs when StartGame first reads the clock, which holds the first start halfway while the
        // second one comes in.
        clock.Asked = () =>
        {
            // The game is half started by now. The other player comes as far as he can.
            clock.Asked = null;
            // The hook is cleared before this, as later readings of the clock would run it again
            // and a thread can be started only once.
            second.Start();
            // WaitSleepJoin means that the second thread is blocked, waiting for the first command
            // to finish. The limit of ten seconds keeps the test from hanging if it never blocks.
            SpinWait.SpinUntil(() => second.ThreadState.HasFlag(ThreadState.WaitSleepJoin), TimeSpan.FromSeconds(10));
        };

        Start();
        // Only after Join is the fault certain to have been written.
        second.Join();

        Assert.Equal(ErrorVariant.GameAlreadyStarted, Assert.IsType<DesyncException>(fault).Error);

        void Start() => game.StartGame(["Ann", "Ben"], [], TestTable.Hands("66", "56"));
    }

    /// <summary>Lets something happen in the middle of a command.</summary>
    private sealed class AskedClock : IGameClock
    {
        public Action? Asked { get; set; }

        public float Time
        {
            get
            {
                // Reading the time is the way into the running command; the time itself stays at
                // 0.
                Asked?.Invoke();
                return 0;
            }
        }

        public float TimeScale => 1;

        public Task Wait(TimeSpan time) => Task.CompletedTask;
    }
}
