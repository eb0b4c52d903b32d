/*
 * Checks how games are read from and written to the back end's "classic" entry, and what becomes
 * of that entry when its text, its content or the back end itself is bad. Reading goes through the
 * player's Repository, while writing mostly goes through a running GameModel, by RequestSaveGame
 * or by the passing of game time. A text that gives no game reads as null, and a game that is
 * refused is replaced by a fresh one. In both cases the old text must survive until the player
 * makes a move.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

public class SavedGameTests
{
    /// <summary>
    /// Compared as a whole string after a round trip, so the order of members, the spelling of
    /// names and the form of numbers such as 12.5 are all part of the format.
    /// </summary>
    private const string StoredGame =
        """{"_version":2,"_gameStage":3,"_gameScore":120,"_addNumbersHintCount":4,"_gameBoardNumbers":[{"_id":7,"_dead":false,"_number":5,"_row":0,"_column":0},{"_id":9,"_dead":true,"_number":6,"_row":0,"_column":1}],"_bestScoreWasSet":false,"_isReviveUsed":true,"_successfulPairsSequenceLength":2,"_pendingTournamentDeltaGameScore":0,"_gameTime":12.5,"_removedRows":1,"_removedNumbers":8,"_usedAddNumbersHints":1,"_usedLightbulbHints":0}""";

    [Fact]
    public void A_stored_game_is_read_and_written_letter_by_letter()
    {
        var player = new TestPlayer();
        player.BackEnd.Saves["classic"] = StoredGame;
        var notices = 0;
        using var subscription = player.Repository.OnGameSaveChanged().Subscribe(() => notices++);

        // Reads the text into a GameSave and writes it straight back, without a GameModel that
        // could change it.
        player.Repository.SaveGame(player.Repository.GetGameSave()!);

        Assert.Equal(StoredGame, player.BackEnd.Saves["classic"]);
        Assert.True(notices > 0);
    }

    [Fact]
    public void Unknown_members_are_ignored_and_missing_ones_read_as_nothing()
    {
        var player = new TestPlayer();
        player.BackEnd.Saves["classic"] = """{"_version":2,"_news":[1],"_gameStage":1}""";

        var save = player.Repository.GetGameSave()!;

        // A missing number reads as zero and a missing board as an empty list, so callers can
        // count the cells without a null check.
        Assert.Equal((1, 0.0, 0), (save.GameStage, save.GameTime, save.GameBoardNumbers.Count));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""{"_version":2,"_gameStage":3,"_gameBoardNumbers":[{"_id":7""")]
    [InlineData("""{"_version":2,"_gameStage":"three"}""")]
    [InlineData("""{"_version":2,"_gameStage":1,"_gameBoardNumbers":[null]}""")]
    public void A_text_that_is_no_game_reads_as_none(string text)
    {
        var player = new TestPlayer();
        player.BackEnd.Saves["classic"] = text;

        Assert.Null(player.Repository.GetGameSave());
        // Reading must leave the text alone, even when it can't be understood.
        Assert.Equal(text, player.BackEnd.Saves["classic"]);
    }

    [Fact]
    public void A_broken_back_end_does_not_stop_the_game()
    {
        // The back end breaks after the game has started, so both the save request and the taps
        // meet the failure.
        using var game = TestGame.With("5 5 1 2 3");
        game.Player.BackEnd.IsBroken = true;

        game.Model.RequestSaveGame();
        game.Tap(0, 0).Tap(0, 1);

        // The pair of fives is cleared as usual, and reading from the broken back end gives null
        // instead of an exception.
        Assert.Equal("..123", game.Draw());
        Assert.Null(game.Player.Repository.GetGameSave());
    }

    [Fact]
    public void What_was_played_is_stored_soon_after_also_when_the_back_end_was_not_ready_at_first()
    {
        using var game = TestGame.With("5 5 1 2 3 4 4");
        game.Player.BackEnd.IsBroken = true;
        game.Tap(0, 0).Tap(0, 1).Model.RequestSaveGame();
        game.Player.BackEnd.IsBroken = false;

        // The first pair's save was lost in the broken back end. The new pair is not written at
        // game time 1 but at 2, with no explicit request in between.
        game.Tap(0, 5).Tap(0, 6).Model.SetGameTime(1);
        Assert.Null(game.Player.Repository.GetGameSave());
        game.Model.SetGameTime(2);

        // Four dead cells are two pairs, so the pair played during the failure is stored as well.
        Assert.Equal(4, game.Player.Repository.GetGameSave()!.GameBoardNumbers.Count(static number => number.IsDead));
        game.Model.RequestSaveGame();
        Assert.Equal(2, game.Player.BackEnd.Statistics[^1].Single(static value => value.GamePropertyId == "total_score").PropertyValue.Value);
    }

    /// <summary>
    /// Each save differs from a valid one in the point its label names. Cells are given as id, row,
    /// column, number and dead flag. Columns run from 0 to 8, so column 9 is outside, and a row of
    /// int.MaxValue would overflow an int if multiplied by the row length.
    /// </summary>
    public static TheoryData<string, GameSave> DamagedSaves => new()
    {
        { "another version", TestGame.Save(Boards.Cells("5 5"), version: 1) },
        { "no stage", TestGame.Save(Boards.Cells("5 5"), stage: 0) },
        { "a score below zero", TestGame.Save(Boards.Cells("5 5"), score: -1) },
        { "a digit out of range", TestGame.Save([new(0, 0, 0, 10, false)]) },
        { "a repeated id", TestGame.Save([new(0, 0, 0, 5, false), new(0, 0, 1, 5, false)]) },
        { "a repeated place", TestGame.Save([new(0, 0, 0, 5, false), new(1, 0, 0, 5, false)]) },
        { "a place outside", TestGame.Save([new(0, 0, 9, 5, false)]) },
        { "a place above", TestGame.Save([new(0, -1, 0, 5, false)]) },
        { "a gap", TestGame.Save([new(0, 0, 0, 5, false), new(1, 0, 2, 5, false)]) },
        { "a place far away", TestGame.Save([new(0, int.MaxValue, 8, 5, false)]) },
    };

    [Theory]
    [MemberData(nameof(DamagedSaves))]
    public void A_damaged_game_gives_a_fresh_one_and_stays_stored_until_something_is_played(string damage, GameSave save)
    {
        // The label serves as the stored text, so any write shows up as a change, while the
        // damaged save is handed to the model directly.
        var player = new TestPlayer();
        player.BackEnd.Saves["classic"] = damage;
        using var game = TestGame.Restore(save, player);
        game.Model.StartGame();

        // A fresh game has stage 1, no score and 35 numbers, and doesn't count as restored.
        Assert.Equal((1, 0, 35, false), (game.Snapshot.Stage, game.Snapshot.Score, game.Board.Count, game.Snapshot.IsRestoredGame));
        game.Model.RequestSaveGame();
        Assert.Equal(damage, player.BackEnd.Saves["classic"]);

        // Adding numbers counts as playing. It repeats the 35 living numbers, which makes 70, and
        // from then on a save may replace the old text.
        game.Model.UseAddNumbersHint();
        game.Model.RequestSaveGame();
        Assert.Equal(70, player.Repository.GetGameSave()!.GameBoardNumbers.Count);
    }

    [Theory]
    [InlineData("{\"_version\":2,\"_gameStage\":3,", false)]
    [InlineData(StoredGame, true)]
    public void A_game_that_could_not_be_read_stays_stored_until_something_is_played(string stored, bool backEndFails)
    {
        // The game is unreadable either because its text is cut short or because the back end
        // fails during GetGameSave. In the second case the stored game is whole, and the back end
        // works again before the fresh game starts.
        var player = new TestPlayer();
        player.BackEnd.Saves["classic"] = stored;
        player.BackEnd.IsBroken = backEndFails;
        using var game = TestGame.Restore(player.Repository.GetGameSave(), player);
        player.BackEnd.IsBroken = false;
        game.Model.StartGame();

        // Neither passing time nor a save request counts as playing.
        game.Model.SetGameTime(60);
        game.Model.RequestSaveGame();
        Assert.Equal(stored, player.BackEnd.Saves["classic"]);

        game.Model.UseAddNumbersHint();
        game.Model.RequestSaveGame();
        Assert.Equal(70, player.Repository.GetGameSave()!.GameBoardNumbers.Count);
    }

    [Fact]
    public void A_saved_empty_board_moves_on_to_the_next_stage()
    {
        using var game = TestGame.Restore(TestGame.Save([], score: 50, stage: 4));

        game.Model.StartGame();

        // Nothing is left to play at stage 4, so starting raises a stage-up event to 5 and keeps
        // the score of 50.
        Assert.Equal((5, 50), (game.Last<GameStageUpEvent>().Snapshot.Stage, game.Last<GameStageUpEvent>().Snapshot.Score));
    }
}
