using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Something that happened in a game. Each class carries its own id, so a reader can switch on either.</summary>
public abstract record GameEvent(GameEventId EventId);

/// <summary>A game, new or restored, is laid out and can be started.</summary>
public sealed record GameCreatedEvent(
    GameProperties GameProperties,
    DailyChallengeGameProperties DailyChallengeGameProperties,
    List<GameHintId> EnabledHints,
    GameSnapshot Snapshot,
    int? JourneyLevelNumber,
    bool IsDailyChallengeGame,
    bool IsRestoredGame,
    bool IsJourneyGame) : GameEvent(GameEventId.GameCreated);

public sealed record GameStartedEvent(GameSnapshot Snapshot) : GameEvent(GameEventId.GameStarted);

/// <summary>The game has ended for good.</summary>
/// <param name="IsOutOfMoves">It has just come to a stop, and the player has not been told yet.</param>
public sealed record GameOverEvent(GameResult Result, JourneyGameSave? JourneyEvent, bool IsOutOfMoves) : GameEvent(GameEventId.GameOver)
{
    public bool IsJourneyGame => JourneyEvent is not null;
}

/// <summary>The cleared board has been replaced by the next stage's.</summary>
public sealed record GameStageUpEvent(GameSnapshot Snapshot) : GameEvent(GameEventId.GameStageUp);

/// <summary>The game would be over, but the player may revive it within some seconds.</summary>
public sealed record GameReviveEvent(int ReviveGameTimerDuration) : GameEvent(GameEventId.GameRevive);

public sealed record GameBestScoreLoadedEvent(int BestScore, bool BestScoreWasSet, bool HasBestScore) : GameEvent(GameEventId.GameBestScoreLoaded);

/// <summary>No pair is left while numbers can still be added.</summary>
public sealed record GameHasNoMorePairsEvent() : GameEvent(GameEventId.GameHasNoMorePairs);

/// <summary>A tap changed the selection to this one.</summary>
public sealed record PlayerToggleNumberEvent(Pair<GameBoardNumber> SelectedNumbers) : GameEvent(GameEventId.PlayerToggleNumber);

/// <summary>The two picked cells do not see each other.</summary>
public sealed record PlayerPickedWrongNumbersEvent(
    List<GameBoardNumber> ObstructingNumbers,
    Pair<GameBoardNumber> SelectedNumbers) : GameEvent(GameEventId.PlayerPickedWrongNumbers);

/// <summary>A move is done: a pair, a bomb, an eraser or a swap.</summary>
public sealed record PlayerCompletedMoveEvent(
    GameSnapshot Snapshot,
    Pair<GameBoardNumber> CombinationPair,
    int PointsEarned,
    int RowsRemoved,
    int SuccessfulPairsSequenceLength,
    int ScoreForRemainingAddNumbersHint,
    List<GameBoardJourneyCrystal> CollectedJourneyCrystals,
    bool StageCompleted,
    bool BeatBestScore,
    bool AvailableMovesExists) : GameEvent(GameEventId.PlayerCompletedMove);

/// <summary>The live digits were appended to the board.</summary>
public sealed record PlayerUsedAddNumbersHintEvent(
    List<GameBoardNumber> BoardNumbers,
    GameHintAccountant AddNumbersHintAccountant,
    GameHintAccountant UndoHintAccountant,
    List<GameBoardJourneyCrystal>? BoardJourneyCrystals) : GameEvent(GameEventId.PlayerUsedAddNumbersHint);

public sealed record PlayerUsedLightbulbHintEvent(
    Pair<GameBoardNumber> HintedNumbers,
    Pair<GameBoardNumber> SelectedNumbers,
    GameHintAccountant LightbulbHintAccountant,
    UseLightbulbHintResult Result) : GameEvent(GameEventId.PlayerUsedLightbulbHint);

public sealed record PlayerUsedUndoHintEvent(GameSnapshot Snapshot, bool AvailableMovesExists) : GameEvent(GameEventId.PlayerUsedUndoHint);

public sealed record GameModeChangedEvent(
    GameMode GameMode,
    string Description,
    Pair<GameBoardNumber> SelectedNumbers,
    Pair<GameBoardNumber> HintedNumbers) : GameEvent(GameEventId.GameModeChanged);

/// <summary>An ad refilled a hint.</summary>
public sealed record PlayerWatchedAdEvent(WatchAdForHint Hint, GameHintAccountant HintAccountant) : GameEvent(GameEventId.PlayerWatchedAd);

/// <summary>There is nothing left to swap: adding numbers is the way on.</summary>
public sealed record NotifyUseAddNumbersHintEvent() : GameEvent(GameEventId.NotifyUseAddNumbersHint);

/// <summary>Two digits have traded places.</summary>
public sealed record GameSwapBehaviourEvent(
    Pair<GameBoardNumber> SelectedNumbers,
    bool AvailableMovesExists) : GameEvent(GameEventId.GameSwapBehaviour);

public sealed record GameHasNothingToUndoEvent() : GameEvent(GameEventId.GameHasNothingToUndo);

public sealed record LightbulbHintsLoadedEvent(GameHintAccountant LightbulbHintAccountant) : GameEvent(GameEventId.LightbulbHintsLoaded);
