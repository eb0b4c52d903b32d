/*
 * Numbers the concrete GameEvent records: each passes its own value to the base constructor, so a
 * reader can switch on EventId. No record passes None, which is what an unset field holds.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Names the class of a game event.</summary>
public enum GameEventId
{
    None = 0,
    GameCreated = 1,
    GameStarted = 2,
    GameOver = 3,
    GameStageUp = 4,
    GameRevive = 5,
    GameBestScoreLoaded = 6,
    GameHasNoMorePairs = 7,
    PlayerToggleNumber = 8,
    PlayerPickedWrongNumbers = 9,
    PlayerCompletedMove = 10,
    PlayerUsedAddNumbersHint = 11,
    PlayerUsedLightbulbHint = 12,
    PlayerUsedUndoHint = 13,
    GameModeChanged = 14,
    PlayerWatchedAd = 15,
    NotifyUseAddNumbersHint = 16,
    GameSwapBehaviour = 17,
    GameHasNothingToUndo = 18,
    LightbulbHintsLoaded = 19,
}
