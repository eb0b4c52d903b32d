/*
 * Plays seeded games with random taps, pairs, hints, revive answers and restarts from the save.
 * Play alternates Act, which does one thing, with CheckEvents, which goes through the events
 * raised since the last check. The score is added up here independently of the game and compared
 * with the snapshot after each move. The seed drives the choices and stands in several failure
 * messages, so a failing game can be looked up by it.
 */
using System.Globalization;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>
/// Plays whole games with every help there is, saved and restored at random moments, and watches the events: the board
/// must stay without gaps and each event must fit what the one before it showed.
/// </summary>
public class RandomPlayTests
{
    private const int DefaultGames = 40;
    private const int MaxActions = 400;

    [Fact]
    public void Random_games_keep_the_board_dense_and_the_events_consistent()
    {
        // Without the variable 40 games are played. Text that is not a number throws, and 0 plays
        // none and passes.
        var games = int.Parse(Environment.GetEnvironmentVariable("ZANDLE_RANDOM_GAMES") ?? $"{DefaultGames}", CultureInfo.InvariantCulture);
        // One after another: the game tells of its saves on the main thread only.
        for (var seed = 0; seed < games; seed++)
            new RandomGame(seed).Play(MaxActions);
    }

    private sealed class RandomGame(int seed)
    {
        private readonly Random _random = new(seed);
        private readonly TestPlayer _player = new();
        private DailyChallengeGameProperties? _daily;
        private TestGame _game = null!;
        /// <summary>
        /// Index of the first event not yet checked in the current game's list. It has to go back
        /// to 0 whenever _game is replaced.
        /// </summary>
        private int _checkedEvents;
        /// <summary>
        /// The score worked out from the events. It lives on across restarts, because the restored
        /// game must go on from the same score.
        /// </summary>
        private int _score;
        private int _restarts;

        public void Play(int maxActions)
        {
            // The remainders mix the settings across seeds: three generation algorithms, two
            // revive settings and a daily challenge for one seed in four.
            _player.Algorithm = (NumbersGenerationAlgorithmVariant)(seed % 3);
            _player.Prefs.GamesUntilReviveAvailable = seed % 2;
            // Seed 4 gives June 5. The remainder is at most 29, so the day never passes June 30.
            _daily = seed % 4 == 0 ? new(new DateTime(2024, 6, 1 + (seed % 30)), 400) : null;
            _game = TestGame.New(_player, _daily, seed);
            _game.Model.StartGame();
            CheckEvents();

            // The limit is needed because a random game may go on without ever reaching its end.
            for (var action = 0; action < maxActions && !_game.Has<GameOverEvent>(); action++)
            {
                Act();
                CheckEvents();
            }

            _game.Dispose();
        }

        /// <summary>
        /// Searches a fresh board filled with clones, so the answer does not depend on anything the
        /// game's own board has remembered. The clones keep their ids, which TapPair uses to tap
        /// the real numbers.
        /// </summary>
        private static FindNumbersPairResult FindPair(List<GameBoardNumber> numbers)
        {
            var board = Boards.Create(9);
            board.SetNumbers(numbers.ConvertAll(number => number.Clone()));
            return board.FindNumbersPairWithSum(10);
        }

        private void Act()
        {
            var model = _game.Model;
            // A revive offer counts as open until numbers have been added after it. While it is
            // open, answering it is the only action. With no offer the index is -1 and the pattern
            // fails.
            if (_game.Events.FindLastIndex(e => e is GameReviveEvent) is >= 0 and var offer && !_game.Events.Skip(offer).Any(e => e is PlayerUsedAddNumbersHintEvent))
            {
                model.SetReviveResult(_random.Next(2) == 0);
                return;
            }

            // Of 24 equally likely draws, 7 use help or restart, 3 tap any cell and the other 14
            // tap a pair, so that games get ahead.
            switch (_random.Next(24))
            {
                case 0:
                    model.UseAddNumbersHint();
                    break;
                case 1:
                    model.UseUndoHint();
                    break;
                case 2:
                    model.UseLightbulbHint();
                    break;
                case 3:
                    // The upper bound is exclusive, so ids 0 to 5 are drawn.
                    model.EnableHint((GameHintId)_random.Next(0, 6));
                    break;
                case 4:
                    model.DisableHint((GameHintId)_random.Next(0, 6));
                    break;
                case 5:
                    model.SetWatchAdForHintResult((GameHintId)_random.Next(0, 6), success: true);
                    break;
                case 6:
                    Restart();
                    break;
                case 7 or 8 or 9:
                    TapAny();
                    break;
                default:
                    TapPair();
                    break;
            }
        }

        private void TapAny() => _game.Model.ToggleBoardCell(_game.Board[_random.Next(_game.Board.Count)].Id);

        private void TapPair()
        {
            // With no pair left, more numbers are requested instead, as tapping alone could not
            // move the game on.
            if (FindPair(_game.Board) is not { Success: true } pair)
            {
                _game.Model.UseAddNumbersHint();
                return;
            }

            // A number picked earlier by TapAny may still be selected, so these two taps do not
            // always complete the pair.
            _game.Model.ToggleBoardCell(pair.Numbers.First!.Id);
            _game.Model.ToggleBoardCell(pair.Numbers.Second!.Id);
        }

        private void Restart()
        {
            // The save has to come first and the picture of the board right after it, before the
            // old game is disposed, so that both describe the same moment.
            _game.Model.RequestSaveGame();
            var (board, snapshot) = (_game.Draw(), _game.Snapshot);
            // A daily challenge is stored under its day, apart from the ordinary game, so it has
            // to be read back from there.
            var stored = _daily is null ? _player.Repository.GetGameSave() : _player.Repository.GetDailyChallengeGameSave(_daily.Day);
            Assert.NotNull(stored);
            _game.Dispose();

            _game = TestGame.Restore(stored, _player, _daily);
            Assert.True(_game.Snapshot.IsRestoredGame, $"seed {seed}");
            Assert.Equal(board, _game.Draw());
            Assert.Equal((snapshot.Stage, snapshot.Score), (_game.Snapshot.Stage, _game.Snapshot.Score));
            _game.Model.StartGame();
            // The restored game has its own list of events, so checking begins again at its start.
            _checkedEvents = 0;
            _restarts++;
        }

        private void CheckEvents()
        {
            for (; _checkedEvents < _game.Events.Count; _checkedEvents++)
            {
                switch (_game.Events[_checkedEvents])
                {
                    case PlayerCompletedMoveEvent move:
                        CheckMove(move);
                        break;
                    case PlayerUsedAddNumbersHintEvent added:
                        CheckBoard(added.BoardNumbers);
                        break;
                    case GameStageUpEvent stageUp:
                        CheckBoard(stageUp.Snapshot.BoardNumbers);
                        Assert.Equal(35, stageUp.Snapshot.BoardNumbers.Count(number => !number.IsDead));
                        break;
                    case PlayerUsedUndoHintEvent undo:
                        CheckBoard(undo.Snapshot.BoardNumbers);
                        // An undo takes points back, so the expected score is set from the event
                        // instead of being added up.
                        _score = undo.Snapshot.Score;
                        break;
                    case GameOverEvent over:
                        Assert.Equal(_score, over.Result.FinalScore);
                        break;
                    default:
                        break;
                }
            }
        }

        private void CheckMove(PlayerCompletedMoveEvent move)
        {
            var snapshot = move.Snapshot;
            // The unused helps are paid on top of PointsEarned only when a stage ends: 3 left at
            // 100 each add 300.
            var bonus = move.StageCompleted ? snapshot.AddNumbersHintAccountant.Balance * move.ScoreForRemainingAddNumbersHint : 0;
            _score += move.PointsEarned + bonus;
            Assert.True(_score == snapshot.Score, $"seed {seed}, {_restarts} restarts: {_score} is not {snapshot.Score}");
            // Checked both ways: a finished stage leaves an empty board, and an empty board means
            // a finished stage.
            Assert.Equal(move.StageCompleted, snapshot.BoardNumbers.Count == 0);
            CheckBoard(snapshot.BoardNumbers);
            // The game's promise of further moves is compared with a new search of the same
            // numbers.
            Assert.Equal(move.AvailableMovesExists, FindPair(snapshot.BoardNumbers).Success);
        }

        private void CheckBoard(List<GameBoardNumber> numbers)
        {
            // The place in the list fixes the cell: number 10 must be at row 1, column 1. A
            // cleared number keeps its place, so a missing entry shows as a gap.
            for (var index = 0; index < numbers.Count; index++)
                Assert.True(numbers[index].Position.Equals(new(index / 9, index % 9)), $"seed {seed}: a gap at {numbers[index]}");
            Assert.Equal(numbers.Count, numbers.DistinctBy(number => number.Id).Count());
            // A row with only cleared numbers should have been removed. A short last row is
            // checked too, and an empty board has no rows and passes.
            Assert.DoesNotContain(numbers.Chunk(9), row => row.All(number => number.IsDead));
        }
    }
}
