/*
 * Checks which move the computer player chooses and when it makes it. Most tests lay out fixed
 * hands on a TestTable, let the agent decide and compare the move as text, such as "34 - 36" for
 * 34 laid against 36. The Moves class stands between agent and game: it notes each command and
 * returns the game's verdict without playing it, so the table stays as it was. The timing tests
 * drive the table's own clock by hand.
 */
using Kestrova.Common.Data.Game;
using Kestrova.Common.Data.Game.AI;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

public class AgentTest
{
    /// <summary>
    /// In the last case there is no double, so weight decides: 56 has eleven pips against the five
    /// of 23.
    /// </summary>
    [Theory]
    [InlineData(GameId.AllFives, "23 12", "01", "23 -")] // five points
    [InlineData(GameId.Draw, "56 11 33", "01", "33 -")] // the best double, though another tile is heavier
    [InlineData(GameId.Draw, "23 56", "01", "56 -")]
    public void It_opens_with_the_best_tile(GameId variant, string ann, string ben, string move)
    {
        using var table = new TestTable(variant, ann, ben);

        Assert.Equal(move, MoveOf(table, "Ann"));
    }

    [Theory]
    [InlineData(GameId.AllFives, "16 06", "06 - 66")] // 12 and 1 against 12 and 0: no fives, so what leaves Ann stuck
    [InlineData(GameId.AllFives, "36 26", "36 - 66")] // fifteen points
    [InlineData(GameId.Draw, "36 26", "26 - 66")] // no points, but Ann can't go on from two
    [InlineData(GameId.Draw, "36 46", "46 - 66")] // the heavier one, as Ann can go on either way
    public void It_takes_points_first_and_then_leaves_the_opponent_stuck(GameId variant, string ben, string move)
    {
        // Ann's other tiles hold only 1, 3 and 4, so an end of 0 or 2 beside the 6 leaves her
        // stuck. Ben's 55 doesn't fit on 66 and is no choice.
        using var table = new TestTable(variant, "66 13 14 11", ben + " 55");
        table.Place("66");

        Assert.Equal(move, MoveOf(table, "Ben"));
    }

    [Fact]
    public void Of_two_moves_with_points_it_takes_the_better_though_its_tile_is_lighter()
    {
        // On the 6, 26 leaves the ends 3 and 2; on the 3, 34 leaves 6 and 4. A choice by weight
        // would take 26, with eight pips against seven.
        using var table = new TestTable(GameId.AllFives, "36 11", "26 34"); // 26 brings five, 34 ten
        table.Place("36");

        Assert.Equal("34 - 36", MoveOf(table, "Ben"));
    }

    /// <summary>
    /// At fourfold speed the wait is 1700 / 4 = 425, but at 1.5 it stays whole. Dividing by every
    /// scale would give about 1133 there and fail.
    /// </summary>
    [Theory]
    [InlineData(1, 1700)]
    [InlineData(1.5f, 1700)]
    [InlineData(4, 425)]
    public void Under_autopilot_it_thinks_and_then_plays_every_turn(float timeScale, int milliseconds)
    {
        using var table = new TestTable(GameId.Draw, "66 36 35", "56 26 11");
        table.Clock.TimeScale = timeScale;
        var moves = new Moves(table);
        using var agent = new Agent("Ben", moves, table.Game, table.Clock);
        agent.SetThinkingMode(AgentMode.FixedTime);
        agent.SetAutopilot(true);

        // Ann's move hands the turn to Ben, whose agent must already be waiting when Place
        // returns, with nothing sent.
        table.Place("66");
        Assert.Equal(milliseconds, table.Clock.LastWait.TotalMilliseconds);
        Assert.Empty(moves.Sent);

        // The extra hundredth of a second carries the clock just past the end of the wait.
        table.Clock.Advance(milliseconds / 1000f + 0.01f);
        Assert.Single(moves.Sent);
    }

    [Fact]
    public void Closed_while_it_thinks_it_plays_no_more()
    {
        using var table = new TestTable(GameId.Draw, "66 36 35", "56 26 11");
        var moves = new Moves(table);
        // Not a using declaration, as the disposal in the middle of the wait is what is being
        // tested.
        var agent = new Agent("Ben", moves, table.Game, table.Clock);
        agent.SetAutopilot(true);
        table.Place("66");

        agent.Dispose();
        table.Clock.Advance(100);

        Assert.Empty(moves.Sent);
    }

    [Fact]
    public async Task A_wait_on_a_server_leads_back_to_the_tables_own_scheduler()
    {
        // Without a synchronization context, an await resumes on the scheduler that was current
        // when it began. StartNew makes this one current, whereas Task.Run would use the default
        // one.
        var table = new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler;

        // StartNew returns a task around the lambda's task; Unwrap makes the outer await last
        // until the inner one is done.
        var after = await Task.Factory.StartNew(
            async () =>
            {
                await new SystemGameClock().Wait(TimeSpan.FromMilliseconds(1));
                return TaskScheduler.Current;
            },
            CancellationToken.None,
            TaskCreationOptions.None,
            table).Unwrap();

        Assert.Same(table, after);
    }

    /// <summary>
    /// Has the agent move at once, without the clock. The move must be accepted by the rules, and
    /// Single fails if the agent sent none or several.
    /// </summary>
    private static string MoveOf(TestTable table, string player)
    {
        var moves = new Moves(table);
        using var agent = new Agent(player, moves, table.Game, table.Clock);
        Assert.Equal(ErrorVariant.None, agent.CompleteMove());
        return Assert.Single(moves.Sent);
    }

    /// <summary>Takes moves down instead of playing them.</summary>
    private sealed class Moves(TestTable table) : IBrindleGameController
    {
        public List<string> Sent { get; } = [];

        public ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo)
        {
            // A tile that opens the board has nothing to connect to, so its text ends after the
            // dash. Drawn tiles are noted below without a dash.
            Sent.Add(connectTo.IsNone ? $"{Name(dice)} -" : $"{Name(dice)} - {Name(connectTo)}");
            return table.Game.FindCompleteMoveError(playerId, dice, connectTo);
        }

        public ErrorVariant PickBoneyardDice(string playerId, Dice dice)
        {
            Sent.Add(Name(dice));
            return table.Game.FindPickBoneyardDiceError(playerId, dice);
        }

        /// <summary>
        /// Both ways of drawing pick a tile here and go through PickBoneyardDice, so they are noted
        /// alike. They count on the boneyard having one.
        /// </summary>
        public ErrorVariant PickRandomBoneyardDice(string playerId) => PickBoneyardDice(playerId, table.Game.GetRandomBoneyardDice()!);

        public ErrorVariant PickSequentialBoneyardDice(string playerId) => PickBoneyardDice(playerId, table.Game.GetSequentialBoneyardDice()!);

        /// <summary>
        /// The agent is expected to name its tile and never to start anything, so these calls fail
        /// the test.
        /// </summary>
        public ErrorVariant CompleteMove(string playerId) => throw new NotSupportedException();

        public ErrorVariant StartGame() => throw new NotSupportedException();

        public ErrorVariant StartRound() => throw new NotSupportedException();

        private static string Name(Dice dice) => $"{dice.SideA}{dice.SideB}";
    }
}
