/*
 * Supplies the names of common events and arguments, so that code which logs them need not spell
 * them out. A method ending in EventName gives what goes to IEventsRepository.LogEvent as the
 * event's name, and one ending in ArgName gives a key for its dictionary. Only the N, R and S day
 * methods take a parameter.
 */
namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The names of the events that every game reports, and of their arguments.</summary>
public interface ICommonAnalyticsEventsRepository
{
    /// <summary>The days whose return is worth a report.</summary>
    IReadOnlyList<int> GetImportantRetentionDays();

    /// <summary>
    /// Only the key comes from here; the caller pairs it with a value in the dictionary.
    /// </summary>
    string GetPersonalizedAdsEnabledArgName();

    string GetGameTypeArgName();

    string GetNewGameArgName();

    string GetWinArgName();

    string GetSuccessArgName();

    string GetMessageArgName();

    string GetTypeArgName();

    string GetIsFirstSessionArgName();

    string GetSessionArgName();

    string GetAppVersionArgName();

    string GetProgressArgName();

    string GetStarsArgName();

    string GetAdPlacementArgName();

    /// <summary>
    /// The signature accepts any number, so the caller has to pick the days, for which
    /// GetImportantRetentionDays gives the list.
    /// </summary>
    string GetNDayEventName(int day);

    string GetRDayEventName(int day);

    string GetSDayEventName(int day);

    /// <summary>
    /// Separate from the ordinary open event: on a first session StartApplicationSessionAction runs
    /// the log functions for both.
    /// </summary>
    string GetFirstAppOpenEventName();

    string GetAppOpenEventName();

    string GetCriticalErrorEventName();

    string GetInterstitialAdOpenEventName();

    string GetInterstitialAdCloseEventName();

    string GetRewardedAdOpenEventName();

    string GetRewardedAdCloseEventName();

    string GetGameStartEventName();

    string GetGameResumeEventName();

    string GetGameEndEventName();

    string GetGameWinEventName();

    string GetGameLoseEventName();

    string GetLeaderboardOpenEventName();

    string GetMainMenuOpenEventName();

    string GetHomeOpenEventName();

    string GetSettingsOpenEventName();

    string GetAppodealConsentDialogOpenEventName();

    string GetAppodealConsentDialogResultEventName();

    string GetAboutDialogOpenEventName();

    string GetRateDialogOpenEventName();

    string GetRateDialogResultEventName();

    string GetFacebookLoginEventName();

    string GetFacebookLogoutEventName();

    string GetGoogleLoginEventName();

    string GetGoogleLogoutEventName();

    string GetAccountLoginEventName();

    string GetAccountLogoutEventName();

    string GetDailyChallengesOpenEventName();

    /// <summary>
    /// Daily challenges have their own start, resume and end names beside the GetGame ones, so the
    /// caller must choose by the kind of game.
    /// </summary>
    string GetDailyChallengeGameStartEventName();

    string GetDailyChallengeGameResumeEventName();

    string GetDailyChallengeGameEndEventName();

    string GetDailyChallengeGameCompleteEventName();

    string GetDailyChallengeGameFailEventName();
}
