/*
 * Checks journey levels: the table of targets, where crystals are placed at the start and with
 * added numbers, and how a level ends, is repaired or reports its moves. Most tests build a
 * JourneyGameSave with Level, often replace its board and crystals through a with expression, and
 * hand it to TestGame.Journey. A crystal on the board refers to its number by id, and on the small
 * hand-made boards that id is the number's place in the list.
 */
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Functions;

namespace Kestrova.Zandle.Tests.Domain;

public class JourneyTests
{
    [Fact]
    public void The_levels_ask_for_what_the_table_says()
    {
        var function = new JourneyGameTargetFunction();

        // The place in the list is the level: level 1 asks for 5 crystals, level 3 for 10. Of the
        // levels with 0, the next assertion finds a target score for 2, 5, 8, 10, 11 and 14.
        Assert.Equal(
            [0, 5, 0, 10, 15, 0, 20, 33, 0, 36, 0, 0, 48, 60, 0, 74, 0],
            Enumerable.Range(0, 17).Select(level => function.Execute(level).GetJourneyCrystalsCount()));
        Assert.Equal([100, 180, 300, 430, 600, 750], new[] { 2, 5, 8, 10, 11, 14 }.Select(level => function.Execute(level).TargetScore));
        Assert.Equal([1, 4, 5, 6, 2], function.Execute(12).TargetCrystals.Select(crystal => crystal.Id));

        var target = function.Execute(1);
        // If the clone shared its crystal objects, this would also bring the 5 of the first target
        // down to 0.
        target.Clone().TargetCrystals[0].Count = 0;
        Assert.Equal(5, target.GetJourneyCrystalsCount());
    }

    [Fact]
    public void Easy_crystals_lie_on_pairs_at_hand_and_the_hard_ones_elsewhere()
    {
        using var game = TestGame.Journey(Level(new(JourneyGameType.Crystals, 0, [new(1, 6)], [new(2, 4)], [new(3, 9)])));

        var crystals = game.Snapshot.BoardJourneyCrystals!;
        var board = Boards.Create(9);
        // The numbers are cloned so that this second board, used only for searching, shares no
        // number objects with the running game.
        board.SetNumbers(game.Board.ConvertAll(number => number.Clone()));
        var paired = board.FindAllNumbersPairsWithSum(10, 0, 3).SelectMany(pair => pair.Numbers.ConvertAll(number => number.Id)).ToHashSet();

        Assert.Equal(crystals.Count, crystals.DistinctBy(crystal => crystal.NumberId).Count());
        Assert.InRange(crystals.Count(crystal => crystal.Id == 1), 1, 6);
        Assert.Equal(4, crystals.Count(crystal => crystal.Id == 2));
        // The equality works both ways: a crystal with id 1 off a pair fails, and so does one with
        // another id on a pair.
        Assert.All(crystals, crystal => Assert.Equal(crystal.Id == 1, paired.Contains(crystal.NumberId)));
        // The 6 easy crystals are either on the board or still owed by the target. With 5 placed,
        // 1 is left, and both sides come to 5.
        Assert.Equal(10 - crystals.Count(crystal => crystal.Id == 1), game.Snapshot.JourneyGameTarget!.EasyCrystals.Sum(crystal => crystal.Count) + 4);
    }

    /// <summary>
    /// One placed crystal has id 3 in each case, so the crystals with id 1 number 0, 1 and 2 for
    /// boards of 1, 5 and 20 digits.
    /// </summary>
    [Theory]
    [InlineData("1", 1)]
    [InlineData("1 2 3 4 5", 2)]
    [InlineData("1 2 3 4 5 4 3 2 1 1 2 3 4 5 4 3 2 1 1 2", 3)]
    public void Added_numbers_bring_a_few_crystals(string digits, int crystals)
    {
        // Ids follow the list, so number 10 sits at row 1, column 1, and any id from cells.Count
        // upwards belongs to an added number. The check on placed crystals relies on this.
        var cells = digits.Split(' ').Select((digit, index) => new GameBoardNumber(index, index / 9, index % 9, int.Parse(digit), false)).ToList();
        var level = Level(new(JourneyGameType.Crystals, 0, [new(1, 9)], [], [new(3, 1)])) with { GameSave = TestGame.Save(cells) };
        using var game = TestGame.Journey(level);
        game.Model.StartGame();

        game.Model.UseAddNumbersHint();

        var placed = game.Last<PlayerUsedAddNumbersHintEvent>().BoardJourneyCrystals!;
        Assert.Equal(crystals, placed.Count);
        Assert.All(placed, crystal => Assert.True(crystal.NumberId >= cells.Count));
        Assert.Equal(1, placed.Count(crystal => crystal.Id == 3));
    }

    [Fact]
    public void A_level_ends_with_its_last_crystal_and_is_stored_as_won()
    {
        // Both crystals lie on the two fives. The fours are still on the board when the level
        // ends, so it is the crystals that end it, not an empty board.
        var level = Level(new(JourneyGameType.Crystals, 0, [new(1, 2)], [], [])) with
        {
            GameSave = TestGame.Save(Boards.Cells("5 5 4 4")),
            GameSaveJourneyCrystals = [new(1, 0), new(1, 1)],
        };
        using var game = TestGame.Journey(level);
        game.Model.StartGame();

        game.Tap(0, 0).Tap(0, 1);

        Assert.Equal(2, game.Last<PlayerCompletedMoveEvent>().CollectedJourneyCrystals.Count);
        Assert.True(game.Last<GameOverEvent>().IsJourneyGame);
        Assert.True(game.Player.JourneyLevel!.Completed);
        // A won level goes to the player's journey and must not turn up among the ordinary game
        // results.
        Assert.Empty(game.Player.BackEnd.Results);
    }

    [Fact]
    public void A_level_whose_game_is_damaged_starts_again_from_its_beginning()
    {
        var level = Level(new(JourneyGameType.Crystals, 0, [], [], [new(1, 5)]));
        // Wears down only the current target. The 5 expected below can then come only from the
        // level's other target, which Level keeps as a separate copy.
        level.CurrentTarget.TargetCrystals[0].Count = 1;
        level.CurrentTarget.AdditionalCrystals.Clear();
        // The save is damaged twice: its stage is negative, and its crystal lies on number 99 of a
        // board with two numbers.
        using var game = TestGame.Journey(level with
        {
            GameSave = TestGame.Save(Boards.Cells("5 5"), stage: -2),
            GameSaveJourneyCrystals = [new(1, 99)],
        });

        Assert.Equal(5, game.Snapshot.JourneyGameTarget!.GetJourneyCrystalsCount());
        Assert.Equal(5, game.Snapshot.BoardJourneyCrystals!.Count);
        // Ids 0 to 34 are those of a fresh board with 35 numbers, so no crystal may still point at
        // number 99.
        Assert.All(game.Snapshot.BoardJourneyCrystals, crystal => Assert.InRange(crystal.NumberId, 0, 34));
    }

    /// <summary>
    /// The level gets the target and a clone of it, so collecting crystals from one does not lower
    /// the other.
    /// </summary>
    private static JourneyGameSave Level(JourneyGameTarget target) => new(3, 0, false, false, target, target.Clone(), null, null);

    [Fact]
    public void What_a_move_told_stays_as_it_was_when_the_next_ones_follow()
    {
        // The fives carry two crystals, the first four carries one and the threes none. The
        // crystal on number 7, the digit 2, is never collected and keeps the level from ending
        // before the third move.
        var level = Level(new(JourneyGameType.Crystals, 0, [new(1, 4)], [], [])) with
        {
            GameSave = TestGame.Save(Boards.Cells("5 5 4 4 3 3 1 2")),
            GameSaveJourneyCrystals = [new(1, 0), new(1, 1), new(1, 2), new(1, 7)],
        };
        using var game = TestGame.Journey(level);
        game.Model.StartGame();

        game.Tap(0, 0).Tap(0, 1).Tap(0, 2).Tap(0, 3).Tap(0, 4).Tap(0, 5);

        var moves = game.Events.OfType<PlayerCompletedMoveEvent>().ToList();
        Assert.Equal([2, 1, 0], moves.Select(move => move.CollectedJourneyCrystals.Count));
        // The snapshots are read after all three moves. Were their lists shared with the game,
        // each would show the last count, 1.
        Assert.Equal([2, 1, 1], moves.Select(move => move.Snapshot.BoardJourneyCrystals!.Count));
        Assert.Equal([2, 1, 1], moves.Select(move => move.Snapshot.JourneyGameTarget!.GetJourneyCrystalsCount()));
        // The level handed in still asks for 4, so the game must count down on a copy of its own.
        Assert.Equal(4, level.CurrentTarget.GetJourneyCrystalsCount());
    }
}
