/*
 * Runs a real GameModel against a TestPlayer and keeps what its events tell. The factory methods
 * choose between a new, a restored, a journey and a drawn game, and the constructor subscribes
 * before it initializes the model. From then on Receive files each event and updates Snapshot and
 * Board, and Tap looks up cell ids in that Board. A test therefore acts on the state last
 * announced, not on the inside of the model.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>A game without a screen: taps go in, events come out, and the board is known only through them.</summary>
public sealed class TestGame : IDisposable
{
    /// <summary>
    /// One player fills all the repository roles, so tests steer the game through its properties.
    /// The fixed seed makes the random numbers repeatable.
    /// </summary>
    private TestGame(TestPlayer player, DailyChallengeGameProperties? daily, JourneyGameSave? journey, GameSave? save, int seed)
    {
        Player = player;
        Model = new GameModel(player, player.Prefs, player.Repository, player, player, player, player, player, player, player, player, new Random(seed));
        // Subscribing must come before Initialize, or events raised during it would be missed.
        Model.OnGameEvent.Subscribe(Receive);
        Model.OnRequestAdForHint.Subscribe(AdRequests.Add);
        Model.Initialize(GameProperties.Default, daily ?? DailyChallengeGameProperties.None, journey, save);
    }

    public TestPlayer Player { get; }

    public IGameModel Model { get; }

    public List<GameEvent> Events { get; } = [];

    public List<RequestAdEventsArgs> AdRequests { get; } = [];

    /// <summary>The board as the screen knows it.</summary>
    public List<GameBoardNumber> Board { get; private set; } = [];

    /// <summary>
    /// Null until the first event that carries a snapshot.
    /// </summary>
    public GameSnapshot Snapshot { get; private set; } = null!;

    public static TestGame New(TestPlayer? player = null, DailyChallengeGameProperties? daily = null, int seed = 1) =>
        new(player ?? new(), daily, null, null, seed);

    /// <summary>
    /// The level is passed twice, as the journey and through its own GameSave as the game to
    /// restore.
    /// </summary>
    public static TestGame Journey(JourneyGameSave level, TestPlayer? player = null) =>
        new(player ?? new(), null, level, level.GameSave, 1);

    public static TestGame Restore(GameSave? save, TestPlayer? player = null, DailyChallengeGameProperties? daily = null) =>
        new(player ?? new(), daily, null, save, 1);

    /// <summary>A started game on a drawn board; events before the first tap are forgotten.</summary>
    public static TestGame With(string board, TestPlayer? player = null, int addNumbers = 5, int score = 0, DailyChallengeGameProperties? daily = null)
    {
        var game = Restore(Save(Boards.Cells(board), addNumbers, score), player, daily);
        game.Model.StartGame();
        // Clears the events but keeps Board and Snapshot, which Tap and Draw need.
        game.Events.Clear();
        return game;
    }

    /// <summary>
    /// The defaults make a save the model accepts; tests spoil one argument at a time.
    /// </summary>
    public static GameSave Save(List<GameBoardNumber> cells, int addNumbers = 5, int score = 0, int version = 2, int stage = 1) =>
        new(version, cells, stage, score, addNumbers, false, false, 0, 0, 0, 0, 0, 0, 0);

    public TestGame Tap(int row, int column)
    {
        // Find gives null for a place without a cell, so a wrong row or column fails here at once.
        Model.ToggleBoardCell(Board.Find(number => number.Position.Equals(new GameBoardPosition(row, column)))!.Id);
        return this;
    }

    /// <summary>
    /// Throws when no such event has come; Has asks without throwing.
    /// </summary>
    public T Last<T>()
        where T : GameEvent => Events.OfType<T>().Last();

    public bool Has<T>()
        where T : GameEvent => Events.OfType<T>().Any();

    /// <summary>
    /// Rows are separated by a space and dead cells are dots, so "5 5 1 2 3" reads "..123" once the
    /// fives are cleared.
    /// </summary>
    public string Draw() => string.Join(' ', Board.GroupBy(number => number.Position.Row)
        .Select(row => string.Concat(row.Select(number => number.IsDead ? "." : $"{number.Number}"))));

    public void Dispose() => Model.Dispose();

    private void Receive(GameEvent gameEvent)
    {
        Events.Add(gameEvent);
        // Other events give null here, which keeps the former Snapshot.
        var snapshot = gameEvent switch
        {
            GameCreatedEvent created => created.Snapshot,
            GameStartedEvent started => started.Snapshot,
            GameStageUpEvent stageUp => stageUp.Snapshot,
            PlayerCompletedMoveEvent move => move.Snapshot,
            PlayerUsedUndoHintEvent undo => undo.Snapshot,
            _ => null,
        };
        Snapshot = snapshot ?? Snapshot;
        // The add-numbers event has no snapshot in this switch but brings its own list, so Board
        // can be newer than Snapshot after that hint.
        Board = snapshot?.BoardNumbers ?? (gameEvent as PlayerUsedAddNumbersHintEvent)?.BoardNumbers ?? Board;
    }
}
