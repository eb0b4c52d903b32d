/*
 * Keeps the player's counters, flags, times and hint stocks in the local preferences, under one
 * key per property. Getters read the store on each access and setters write straight to it; the
 * object caches nothing, so two instances work on the same values. Ints, bools and floats go
 * through Preferences, while longs and the list of ints go through PlayerPrefsPlus. Where a getter
 * names a fallback, it stands in for a key that has not been written yet, and the getter does not
 * store it. Setters accept a value as it comes, so ranges and the agreement between related values
 * are up to the callers.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Core;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc cref="IZandlePlayerPrefsRepository"/>
public sealed class ZandlePlayerPrefsRepository : PlayerPrefsRepository, IZandlePlayerPrefsRepository
{
    /// <summary>
    /// Overrides the shared repository's property, so code that holds only the base type still
    /// reads and writes this game's own key.
    /// </summary>
    public override int GamesPlayed
    {
        get => Preferences.GetInt(PrefsKeys.GamesPlayed);
        set => Preferences.SetInt(PrefsKeys.GamesPlayed, value);
    }

    /// <summary>
    /// A separate snapshot, not derived from GamesPlayed: raising that counter leaves this one
    /// behind until a caller writes it, which is what makes a difference between the two
    /// meaningful.
    /// </summary>
    public int GamesPlayedOnLastAppReview
    {
        get => Preferences.GetInt(PrefsKeys.GamesPlayedOnLastAppReview);
        set => Preferences.SetInt(PrefsKeys.GamesPlayedOnLastAppReview, value);
    }

    /// <summary>
    /// The setter does not compare, so a lower stage overwrites a higher one. A caller that wants a
    /// maximum must check the stored value first.
    /// </summary>
    public int MaxCompletedStage
    {
        get => Preferences.GetInt(PrefsKeys.MaxCompletedStage);
        set => Preferences.SetInt(PrefsKeys.MaxCompletedStage, value);
    }

    /// <summary>
    /// As with MaxCompletedStage, a lower score replaces a higher one unless the caller compares
    /// before writing.
    /// </summary>
    public int BestScore
    {
        get => Preferences.GetInt(PrefsKeys.BestScore);
        set => Preferences.SetInt(PrefsKeys.BestScore, value);
    }

    /// <summary>
    /// Stored apart from LightbulbHintsCount. Writing either leaves the other as it was, so moving
    /// an amount between them takes two writes.
    /// </summary>
    public int UnsavedLightbulbs
    {
        get => Preferences.GetInt(PrefsKeys.UnsavedLightbulbs);
        set => Preferences.SetInt(PrefsKeys.UnsavedLightbulbs, value);
    }

    public int LightbulbHintsCount
    {
        // Five until the first write. From then on the stored number counts, 0 included, so a
        // player who has used up the hints does not fall back to 5.
        get => Preferences.GetInt(PrefsKeys.LightbulbHintsCount, 5);
        set => Preferences.SetInt(PrefsKeys.LightbulbHintsCount, value);
    }

    public int UndoHintsCount
    {
        // Reading the fallback does not store it: to spend one hint from an unwritten stock, a
        // caller reads 5 and writes 4.
        get => Preferences.GetInt(PrefsKeys.UndoHintsCount, 5);
        set => Preferences.SetInt(PrefsKeys.UndoHintsCount, value);
    }

    public int BombHintsCount
    {
        get => Preferences.GetInt(PrefsKeys.BombHintsCount, 5);
        set => Preferences.SetInt(PrefsKeys.BombHintsCount, value);
    }

    public int EraserHintsCount
    {
        // Starts at 3, not at 5 as the lightbulb, undo and bomb hints do. A change of this number
        // also reaches existing players whose key has not been written yet.
        get => Preferences.GetInt(PrefsKeys.EraserHintsCount, 3);
        set => Preferences.SetInt(PrefsKeys.EraserHintsCount, value);
    }

    public int SwapHintsCount
    {
        get => Preferences.GetInt(PrefsKeys.SwapHintsCount, 3);
        set => Preferences.SetInt(PrefsKeys.SwapHintsCount, value);
    }

    public int LightbulbsCountForAds
    {
        // Falls back to 3 independently of LightbulbHintsCount, which starts at 5 under its own
        // key.
        get => Preferences.GetInt(PrefsKeys.LightbulbsCountForAds, 3);
        set => Preferences.SetInt(PrefsKeys.LightbulbsCountForAds, value);
    }

    public bool TutorialCompleted
    {
        get => Preferences.GetBool(PrefsKeys.TutorialCompleted);
        set => Preferences.SetBool(PrefsKeys.TutorialCompleted, value);
    }

    public bool IsUserRatedApp
    {
        get => Preferences.GetBool(PrefsKeys.UserRatedApp);
        set => Preferences.SetBool(PrefsKeys.UserRatedApp, value);
    }

    /// <summary>
    /// Stored under LightbulbHintActivated, a key whose name differs from the property. Search for
    /// both names when tracing this flag.
    /// </summary>
    public bool IsRequestedUseAddNumbersHint
    {
        get => Preferences.GetBool(PrefsKeys.LightbulbHintActivated);
        set => Preferences.SetBool(PrefsKeys.LightbulbHintActivated, value);
    }

    public int GameHasNoPairsNotificationCount
    {
        get => Preferences.GetInt(PrefsKeys.GameHasNoPairsNotificationCount);
        set => Preferences.SetInt(PrefsKeys.GameHasNoPairsNotificationCount, value);
    }

    public int GamesUntilReviveAvailable
    {
        // An unwritten countdown starts at 2. Nothing here lowers it; a caller has to read it,
        // subtract and write it back.
        get => Preferences.GetInt(PrefsKeys.GamesUntilReviveAvailable, 2);
        set => Preferences.SetInt(PrefsKeys.GamesUntilReviveAvailable, value);
    }

    public bool GameEasyMode
    {
        get => Preferences.GetBool(PrefsKeys.GameEasyMode);
        set => Preferences.SetBool(PrefsKeys.GameEasyMode, value);
    }

    public bool TournamentTutorialCompleted
    {
        get => Preferences.GetBool(PrefsKeys.TournamentTutorialCompleted);
        set => Preferences.SetBool(PrefsKeys.TournamentTutorialCompleted, value);
    }

    public int GamesUntilSwapHintAvailable
    {
        get => Preferences.GetInt(PrefsKeys.GamesUntilSwapHintAvailable);
        set => Preferences.SetInt(PrefsKeys.GamesUntilSwapHintAvailable, value);
    }

    public bool SwapHintTutorialCompleted
    {
        // A missing key reads as true, so the swap tutorial counts as completed until some caller
        // stores false. TutorialCompleted passes no such fallback, so the two must not be treated
        // alike.
        get => Preferences.GetBool(PrefsKeys.SwapHintTutorialCompleted, true);
        set => Preferences.SetBool(PrefsKeys.SwapHintTutorialCompleted, value);
    }

    public int GamesUntilUndoHintAvailable
    {
        get => Preferences.GetInt(PrefsKeys.GamesUntilUndoHintAvailable);
        set => Preferences.SetInt(PrefsKeys.GamesUntilUndoHintAvailable, value);
    }

    public bool UndoHintTutorialCompleted
    {
        // Same rule as for the swap hint: the tutorial is pending only after false has been
        // written explicitly.
        get => Preferences.GetBool(PrefsKeys.UndoHintTutorialCompleted, true);
        set => Preferences.SetBool(PrefsKeys.UndoHintTutorialCompleted, value);
    }

    public bool MyProfileVisited
    {
        get => Preferences.GetBool(PrefsKeys.MyProfileVisited);
        set => Preferences.SetBool(PrefsKeys.MyProfileVisited, value);
    }

    public long PlayerSignInTime
    {
        // Zero means that no time has been stored. The unit is not fixed here, so writers and
        // readers must agree on it.
        get => PlayerPrefsPlus.GetLong(PrefsKeys.PlayerSignInTime, 0);
        set => PlayerPrefsPlus.SetLong(PrefsKeys.PlayerSignInTime, value);
    }

    public float InGameTime
    {
        get => Preferences.GetFloat(PrefsKeys.InGameTime);
        set => Preferences.SetFloat(PrefsKeys.InGameTime, value);
    }

    public List<int> InGameTimeEventIntervals
    {
        // A null from the store means there is no list yet, and the six default intervals take its
        // place. That fallback is built anew on each read, so removing 30 from it changes nothing
        // that is stored; assign the shortened list to the property to keep it.
        get => PlayerPrefsPlus.GetIntList(PrefsKeys.InGameTimeEventIntervals) ?? [30, 40, 60, 90, 120, 240];
        set => PlayerPrefsPlus.SetIntArray(PrefsKeys.InGameTimeEventIntervals, value);
    }

    public int ClaimedDailyBonusDay
    {
        get => Preferences.GetInt(PrefsKeys.ClaimedDailyBonusDay);
        set => Preferences.SetInt(PrefsKeys.ClaimedDailyBonusDay, value);
    }

    public long DailyBonusStartTime
    {
        get => PlayerPrefsPlus.GetLong(PrefsKeys.DailyBonusStartTime, 0);
        set => PlayerPrefsPlus.SetLong(PrefsKeys.DailyBonusStartTime, value);
    }

    /// <summary>
    /// Independent of DailyBonusStartTime: writing one does not move the other, so a caller that
    /// restarts the bonus must set both if both should change.
    /// </summary>
    public long LastCheckDailyBonusTime
    {
        get => PlayerPrefsPlus.GetLong(PrefsKeys.LastCheckDailyBonusTime, 0);
        set => PlayerPrefsPlus.SetLong(PrefsKeys.LastCheckDailyBonusTime, value);
    }

    public bool UserAgreementsAccepted
    {
        get => Preferences.GetBool(PrefsKeys.UserAgreementsAccepted);
        set => Preferences.SetBool(PrefsKeys.UserAgreementsAccepted, value);
    }

    public bool AppTrackingRewardShown
    {
        get => Preferences.GetBool(PrefsKeys.AppTrackingRewardShown);
        set => Preferences.SetBool(PrefsKeys.AppTrackingRewardShown, value);
    }

    /// <summary>
    /// Not tied to AppTrackingRewardShown; the store accepts any combination of the two flags.
    /// </summary>
    public bool AppTrackingRewardClaimed
    {
        get => Preferences.GetBool(PrefsKeys.AppTrackingRewardClaimed);
        set => Preferences.SetBool(PrefsKeys.AppTrackingRewardClaimed, value);
    }

    /// <summary>
    /// Hides the nested class of the same name in the base repository, so PrefsKeys within this
    /// class means these keys. The texts are the addresses of data already on players' devices: a
    /// constant can be renamed freely, but changing its text leaves the old value unread and brings
    /// the fallback back.
    /// </summary>
    public static new class PrefsKeys
    {
        public const string GamesPlayed = "ks-zd-d-r-games-played";
        public const string GamesPlayedOnLastAppReview = "ks-zd-d-r-games-played-on-last-app-review";
        public const string MaxCompletedStage = "ks-zd-d-r-max-completed-stage";
        public const string BestScore = "ks-zd-d-r-best-score";
        public const string UnsavedLightbulbs = "ks-zd-d-r-unsaved-lightbulbs";
        public const string LightbulbHintsCount = "ks-zd-d-r-lightbulb-hints";
        public const string UndoHintsCount = "ks-zd-d-r-undo-hints";
        public const string BombHintsCount = "ks-zd-d-r-bomb-hints";
        public const string EraserHintsCount = "ks-zd-d-r-eraser-hints";
        public const string SwapHintsCount = "ks-zd-d-r-swap-hints";
        public const string LightbulbsCountForAds = "ks-zd-d-r-lightbulbs-count-for-ads";
        public const string TutorialCompleted = "ks-zd-d-r-tutorial-completed";
        public const string UserRatedApp = "ks-zd-d-r-user-rated-app";
        public const string LightbulbHintActivated = "ks-zd-d-r-lightbulb-hint-activated";
        public const string GameHasNoPairsNotificationCount = "ks-zd-d-r-game-has-no-pairs-notifications-count";
        public const string GamesUntilReviveAvailable = "ks-zd-d-r-games-until-revive-available";
        public const string GameEasyMode = "ks-zd-d-r-easy-mode";
        public const string TournamentTutorialCompleted = "ks-zd-d-r-tournament-tutorial-completed";
        /// <summary>
        /// The text ends in "show" although the constant says Available, and the undo counterpart
        /// does the same. Keep both as they are, or stored countdowns are lost.
        /// </summary>
        public const string GamesUntilSwapHintAvailable = "ks-zd-d-r-games-until-swap-hint-show";
        public const string SwapHintTutorialCompleted = "ks-zd-d-r-swap-hint-tutorial-completed";
        public const string GamesUntilUndoHintAvailable = "ks-zd-d-r-games-until-undo-hint-show";
        public const string UndoHintTutorialCompleted = "ks-zd-d-r-undo-hint-tutorial-completed";
        public const string MyProfileVisited = "ks-zd-d-r-my-profile-visited";
        public const string PlayerSignInTime = "ks-zd-d-r-player-sign-in-time";
        public const string InGameTime = "ks-zd-d-r-in-game-time";
        public const string InGameTimeEventIntervals = "ks-zd-d-r-in-game-time-event-intervals";
        public const string ClaimedDailyBonusDay = "ks-zd-d-r-claimed-daily-bonus-day";
        public const string DailyBonusStartTime = "ks-zd-d-r-daily-bonus-start-time";
        public const string LastCheckDailyBonusTime = "ks-zd-d-r-last-check-daily-bonus-time";
        public const string UserAgreementsAccepted = "ks-zd-d-r-user-agreements-accepted";
        public const string AppTrackingRewardShown = "ks-zd-d-r-app-tracking-reward-shown";
        public const string AppTrackingRewardClaimed = "ks-zd-d-r-app-tracking-reward-claimed";
    }
}
