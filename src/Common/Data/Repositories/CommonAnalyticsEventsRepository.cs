/*
 * Supplies the shared analytics vocabulary: argument names, event names and the days that matter
 * for retention. It holds no changing state and sends nothing itself. Callers see only the
 * returned texts, so changing one changes the name they report under, while renaming a method does
 * not. Names are in lower case with underscores.
 */
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public class CommonAnalyticsEventsRepository : ICommonAnalyticsEventsRepository
{
    /// <summary>
    /// Ascending and without repeats. The steps are uneven, so whether a day counts has to be
    /// looked up, not calculated: 28 and 30 are in, 29 is not.
    /// </summary>
    private static readonly int[] s_importantRetentionDays = [1, 2, 3, 5, 7, 10, 14, 21, 28, 30, 60, 90, 120, 150, 180, 250, 360];

    /// <summary>
    /// Hands out the shared array itself behind a read-only interface, so no copy is made per call
    /// and callers must not cast it back to change it.
    /// </summary>
    public IReadOnlyList<int> GetImportantRetentionDays() => s_importantRetentionDays;

    public string GetPersonalizedAdsEnabledArgName() => "personalized_ads_enabled";

    public string GetGameTypeArgName() => "game_type";

    public string GetNewGameArgName() => "is_new_game";

    public string GetWinArgName() => "win";

    public string GetSuccessArgName() => "success";

    public string GetMessageArgName() => "message";

    public string GetTypeArgName() => "type";

    public string GetIsFirstSessionArgName() => "is_first_session";

    public string GetSessionArgName() => "session";

    public string GetAppVersionArgName() => "app_version";

    public string GetProgressArgName() => "progress";

    public string GetStarsArgName() => "stars";

    public string GetAdPlacementArgName() => "placement";

    /// <summary>
    /// The day is written into the name, so each day is an event of its own: 7 gives n_day_7. The
    /// day is not checked against the retention days.
    /// </summary>
    public string GetNDayEventName(int day) => $"n_day_{day}";

    public string GetRDayEventName(int day) => $"r_day_{day}";

    public string GetSDayEventName(int day) => $"s_day_{day}";

    public string GetFirstAppOpenEventName() => "first_app_open";

    public string GetAppOpenEventName() => "app_open";

    public string GetCriticalErrorEventName() => "critical_error";

    /// <summary>
    /// Shortened to inter, unlike the method's name; the closing event uses the same prefix, so the
    /// two should change together.
    /// </summary>
    public string GetInterstitialAdOpenEventName() => "inter_open";

    public string GetInterstitialAdCloseEventName() => "inter_close";

    public string GetRewardedAdOpenEventName() => "rewarded_open";

    public string GetRewardedAdCloseEventName() => "rewarded_close";

    public string GetGameStartEventName() => "game_start";

    public string GetGameResumeEventName() => "game_resume";

    public string GetGameEndEventName() => "game_end";

    public string GetGameWinEventName() => "game_win";

    public string GetGameLoseEventName() => "game_lose";

    public string GetLeaderboardOpenEventName() => "leaderboard_open";

    public string GetMainMenuOpenEventName() => "main_menu_open";

    public string GetHomeOpenEventName() => "home_open";

    public string GetSettingsOpenEventName() => "settings_open";

    public string GetAppodealConsentDialogOpenEventName() => "appodeal_consent_dialog_open";

    public string GetAppodealConsentDialogResultEventName() => "appodeal_consent_dialog_result";

    public string GetAboutDialogOpenEventName() => "about_dialog_open";

    public string GetRateDialogOpenEventName() => "rate_dialog_open";

    public string GetRateDialogResultEventName() => "rate_dialog_result";

    public string GetFacebookLoginEventName() => "facebook_login";

    public string GetFacebookLogoutEventName() => "facebook_logout";

    public string GetGoogleLoginEventName() => "google_login";

    public string GetGoogleLogoutEventName() => "google_logout";

    public string GetAccountLoginEventName() => "account_login";

    public string GetAccountLogoutEventName() => "account_logout";

    public string GetDailyChallengesOpenEventName() => "daily_challenges_open";

    /// <summary>
    /// Daily challenge games have their own names beside game_start and the others, so the two
    /// kinds can be counted apart.
    /// </summary>
    public string GetDailyChallengeGameStartEventName() => "daily_challenge_game_start";

    public string GetDailyChallengeGameResumeEventName() => "daily_challenge_game_resume";

    public string GetDailyChallengeGameEndEventName() => "daily_challenge_game_end";

    /// <summary>
    /// Outcomes are complete and fail here, where ordinary games have win and lose.
    /// </summary>
    public string GetDailyChallengeGameCompleteEventName() => "daily_challenge_game_complete";

    public string GetDailyChallengeGameFailEventName() => "daily_challenge_game_fail";
}
