using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's small values on the device. Every property is read and written at once.</summary>
public interface IZandlePlayerPrefsRepository : IPlayerPrefsRepository
{
    int GamesPlayedOnLastAppReview { get; set; }

    int MaxCompletedStage { get; set; }

    int BestScore { get; set; }

    int LightbulbHintsCount { get; set; }

    /// <summary>Lightbulbs won and used, less than 0 for more used than won, that no wallet knows of yet.</summary>
    int UnsavedLightbulbs { get; set; }

    int UndoHintsCount { get; set; }

    int BombHintsCount { get; set; }

    int EraserHintsCount { get; set; }

    int SwapHintsCount { get; set; }

    int LightbulbsCountForAds { get; set; }

    bool TutorialCompleted { get; set; }

    bool IsUserRatedApp { get; set; }

    bool IsRequestedUseAddNumbersHint { get; set; }

    /// <summary>How often the player was told that no pair is left.</summary>
    int GameHasNoPairsNotificationCount { get; set; }

    /// <summary>Games still to finish before a revive is offered.</summary>
    int GamesUntilReviveAvailable { get; set; }

    bool GameEasyMode { get; set; }

    bool TournamentTutorialCompleted { get; set; }

    int GamesUntilSwapHintAvailable { get; set; }

    bool SwapHintTutorialCompleted { get; set; }

    int GamesUntilUndoHintAvailable { get; set; }

    bool UndoHintTutorialCompleted { get; set; }

    bool MyProfileVisited { get; set; }

    /// <summary>Unix seconds.</summary>
    long PlayerSignInTime { get; set; }

    /// <summary>Seconds played in all games.</summary>
    float InGameTime { get; set; }

    /// <summary>The marks, in minutes of play, at which an event is sent.</summary>
    List<int> InGameTimeEventIntervals { get; set; }

    int ClaimedDailyBonusDay { get; set; }

    /// <summary>Unix seconds.</summary>
    long DailyBonusStartTime { get; set; }

    /// <summary>Unix seconds.</summary>
    long LastCheckDailyBonusTime { get; set; }

    bool UserAgreementsAccepted { get; set; }

    bool AppTrackingRewardShown { get; set; }

    bool AppTrackingRewardClaimed { get; set; }
}
