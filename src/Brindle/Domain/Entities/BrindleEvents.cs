/*
 * Holds the fixed strings under which the tile game's events are reported, together with the keys
 * of their arguments in Args and the names for full-screen ads in UA. Nothing is sent from here:
 * callers pass the values on, and reports match them letter by letter. Most names are constants,
 * while those that carry a day number are built by four small methods that share Text. There is no
 * state and no order of calls. Changing a value splits an event's history in two, whereas renaming
 * an identifier leaves the reports as they were.
 */
using System.Globalization;

namespace Kestrova.Common.Domain.Entities;

/// <summary>What the tile game's events are called. Whoever reads the reports knows them by these names, odd ones included.</summary>
public static class BrindleEvents
{
    /// <summary>
    /// These are compile-time constants, so their text is copied into each assembly that uses them.
    /// After a value changes, dependent assemblies must be rebuilt too, or they go on reporting the
    /// old name.
    /// </summary>
    public const string FirstOpen = "first_open";
    public const string AppOpen = "app_open";
    public const string CriticalError = "critical_error";
    public const string LeaderboardOpen = "leaderboard_open";
    /// <summary>
    /// The identifier and the value are spelled differently here. Reports hold the value,
    /// "tournaments_open", so search them by that and not by the identifier.
    /// </summary>
    public const string TournamensOpen = "tournaments_open";
    public const string ProfileOpen = "profile_open";
    public const string ProfileUpdate = "profile_update";
    /// <summary>
    /// The dialog, the card and the plain profile opening have separate names, so a count of
    /// "profile_open" includes neither "profile_dialog_open" nor "profile_card_open".
    /// </summary>
    public const string ProfileDialogOpen = "profile_dialog_open";
    public const string ProfileCardOpen = "profile_card_open";
    public const string OnlineSearchStart = "online_search_start";
    public const string OnlineSearchComplete = "online_search_complete";
    public const string OnlineSearchCancel = "online_search_cancel";
    public const string InterOpen = "inter_open";
    public const string InterClose = "inter_close";
    public const string RewardedOpen = "rewarded_open";
    public const string RewardedClose = "rewarded_close";
    /// <summary>
    /// A match and a round each have four names: start, end, win and lose. The outcome names are
    /// separate strings from the end, so "game_end" by itself doesn't tell who won.
    /// </summary>
    public const string GameStart = "game_start";
    public const string GameEnd = "game_end";
    public const string GameWin = "game_win";
    public const string GameLose = "game_lose";
    public const string RoundStart = "round_start";
    public const string EditMyProfileOpen = "edit_my_profile_open";
    public const string RoundEnd = "round_end";
    public const string RoundWin = "round_win";
    public const string RoundLose = "round_lose";
    public const string MainMenuOpen = "main_menu_open";
    public const string HomeFragmentOpen = "home_fragment_open";
    public const string MyProfileFragmentOpen = "my_profile_fragment_open";
    public const string ShopFragmentOpen = "shop_fragment_open";
    public const string ShopDialogOpen = "shop_dialog_open";
    /// <summary>
    /// Distinct from "leaderboard_open" above. The two are counted apart, so swapping one for the
    /// other moves openings from one count to the other.
    /// </summary>
    public const string LeaderboardFragmentOpen = "leaderboard_fragment_open";
    public const string LeagueFragmentOpen = "league_fragment_open";
    public const string LeagueTourneyFragmentOpen = "league_tourney_fragment_open";
    public const string InventoryFragmentOpen = "inventory_fragment_open";
    public const string AchievementsFragmentOpen = "achievements_fragment_open";
    public const string AchievementDialogOpen = "achievement_dialog_open";
    public const string LobbyFragmentOpen = "lobby_fragment_open";
    public const string PauseMenuOpen = "pause_menu_open";
    public const string SettingsDialogOpen = "settings_dialog_open";
    public const string AppodealConsentDialogOpen = "appodeal_consent_dialog_open";
    /// <summary>
    /// One name stands for the dialog's result without saying which answer was given, so the answer
    /// can't be read from the name. The quit dialog below does it the other way, with a name for
    /// each answer.
    /// </summary>
    public const string AppodealConsentDialogResult = "appodeal_consent_dialog_result";
    public const string DesignDialogOpen = "design_dialog_open";
    public const string DesignDiceChanged = "design_dice_changed";
    public const string DesignApplicationChanged = "design_application_changed";
    /// <summary>
    /// A C# identifier can't begin with a digit, which is why a letter precedes the 15 here. The
    /// value has no such letter, and it keeps its capitals, unlike the lower-case names around it.
    /// Both must stay exactly so for the reports to match.
    /// </summary>
    public const string E15EndGameBeforeD8 = "15EndGame_BeforeD8";
    public const string AboutDialogOpen = "about_dialog_open";
    public const string NotEnoughBalanceDialogOpen = "not_enough_balance_dialog_open";
    public const string NotEnoughBalanceDialogWatchAdsClick = "not_enough_balance_dialog_watch_ads_click";
    /// <summary>
    /// The identifier doesn't mirror the value, which ends in "open_shop_click". Take the value
    /// when looking for this event in reports.
    /// </summary>
    public const string NotEnoughBalanceDialogGoToChopClick = "not_enough_balance_dialog_open_shop_click";
    public const string RateDialogOpen = "rate_dialog_open";
    public const string RateDialogResult = "rate_dialog_result";
    /// <summary>
    /// The double n is in the value as well as in the identifier, here and in the next name.
    /// Changing it in the value would start a new event.
    /// </summary>
    public const string ChatPannelOpen = "chat_pannel_open";
    public const string ChatPannelSend = "chat_pannel_send";
    public const string WatchAdsForCoins = "watch_ads_for_coins";
    public const string DailyGiftOpen = "daily_gift_open";
    public const string DailyGiftWatchAds = "daily_gift_watch_ads";
    public const string DailyGiftCollect = "daily_gift_collect";
    public const string LobbyInviteSend = "lobby_invite_send";
    public const string LobbyInviteAccept = "lobby_invite_accept";
    public const string LobbyGameStart = "lobby_game_start";
    public const string LobbyGameEnd = "lobby_game_end";
    public const string LobbyChatMessageSend = "lobby_chat_message_send";
    public const string LobbyInviteInstall = "lobby_invite_install";
    public const string LobbyOpen = "lobby_open";
    public const string LoginFacebook = "login_facebook";
    public const string LogoutFacebook = "logout_facebook";
    public const string QuitGameDialogOpen = "quit_game_dialog_open";
    /// <summary>
    /// The answer is part of the name: staying and leaving are two events, and no argument is
    /// needed to tell them apart.
    /// </summary>
    public const string QuitGameDialogResultPlay = "quit_game_dialog_result_play";
    public const string QuitGameDialogResultLeave = "quit_game_dialog_result_leave";
    public const string GameScoreMultiplierRouletteOpen = "game_score_multiplier_roulette_open";
    public const string GameScoreMultiplierRouletteWatchAds = "game_score_multiplier_roulette_watch_ads";
    public const string GameScoreMultiplierRouletteSpin = "game_score_multiplier_roulette_spin";
    public const string GameScoreMultiplierRouletteSkip = "game_score_multiplier_roulette_skip";
    public const string RequestStartGame = "request_start_game";
    public const string AdMiniGameOpen = "ad_mini_game_open";
    public const string AdMiniGameWatchedAd = "ad_mini_game_watched_ad";
    public const string AdMiniGameRequestMore = "ad_mini_game_request_more";
    public const string JackpotOpen = "jackpot_open";
    public const string JackpotPlay = "jackpot_play";
    public const string JackpotWonJackpot = "jackpot_won_jackpot";
    public const string Impression = "impression";
    public const string AdImpression = "ad_impression";
    public const string CustomAdImpression = "custom_ad_impression";
    /// <summary>
    /// Equals what GetCustomAdImpressionAfter(0) returns, as the next constant equals the result
    /// for 3. If the pattern changes in one place, it must change in the other, or the same day is
    /// reported under two names.
    /// </summary>
    public const string CustomAdImpressionAfter0 = "custom_ad_impression_afterd0";
    public const string CustomAdImpressionAfter3 = "custom_ad_impression_afterd3";

    /// <summary>
    /// Builds the name from the day without padding or a range check: 7 gives "n_day_7" and 12
    /// gives "n_day_12". Each different number makes another event name, so the caller decides how
    /// many there can be.
    /// </summary>
    public static string NDay(int day) => $"n_day_{Text(day)}";

    /// <summary>
    /// Differs from NDay and SDay only in its prefix, so day 7 gives three separate events:
    /// "n_day_7", "r_day_7" and "s_day_7".
    /// </summary>
    public static string RDay(int day) => $"r_day_{Text(day)}";

    public static string SDay(int day) => $"s_day_{Text(day)}";

    /// <summary>
    /// The number follows the "d" directly, with no underscore between them: 5 gives
    /// "custom_ad_impression_afterd5".
    /// </summary>
    public static string GetCustomAdImpressionAfter(int day) => $"custom_ad_impression_afterd{Text(day)}";

    /// <summary>
    /// The invariant culture keeps the device's language out of the names. Some cultures write the
    /// minus sign with another character, so a negative day could otherwise yield different names
    /// on different devices.
    /// </summary>
    private static string Text(int day) => day.ToString(CultureInfo.InvariantCulture);

    /// <summary>What belongs to an event.</summary>
    public static class Args
    {
        /// <summary>
        /// Keys are matched as exactly as event names. Several are close to one another but
        /// distinct, such as "ad_unit" and "ad_unit_name", "placement" and "network_placement", or
        /// "session" and "session_id", so a value put under the neighbouring key ends up in another
        /// column.
        /// </summary>
        public const string Design = "design";
        public const string PersonalizedAdsEnabled = "personalized_ads_enabled";
        public const string GameType = "game_type";
        public const string RealUser = "real_user";
        public const string IsNewGame = "is_new_game";
        public const string Multiplayer = "multiplayer";
        public const string Win = "win";
        public const string Success = "success";
        public const string Message = "message";
        public const string Type = "type";
        public const string IsFirstSession = "is_first_session";
        public const string Session = "session";
        public const string Multiply = "multiply";
        public const string AppVersion = "app_version";
        public const string GamesPlayed = "games_played";
        public const string RoundsPlayed = "rounds_played";
        public const string Currency = "currency";
        public const string Stars = "stars";
        public const string Placement = "placement";
        public const string AdPlatform = "ad_platform";
        public const string AdSource = "ad_source";
        public const string AdUnitName = "ad_unit_name";
        public const string AdFormat = "ad_format";
        public const string Value = "value";
        public const string Revenue = "revenue";
        public const string RevenuePrecision = "revenue_precision";
        public const string Country = "country";
        public const string NetworkName = "network_name";
        public const string AdUnit = "ad_unit";
        public const string NetworkPlacement = "network_placement";
        public const string AdType = "ad_type";
        public const string DspName = "dsp_name";
        public const string SessionId = "session_id";
        public const string SessionUptime = "session_uptime";
    }

    /// <summary>Full-screen ads by the outcome that they followed.</summary>
    public static class UA
    {
        /// <summary>
        /// Showing and closing are paired for six outcomes: lose, win and over, each for a game and
        /// for a round. A new outcome needs both names, or its ads can't be followed from opening
        /// to closing.
        /// </summary>
        public const string ShowInterstitialOnGameLose = "show_interstitial_on_game_lose";
        public const string CloseInterstitialOnGameLose = "close_interstitial_on_game_lose";
        public const string ShowInterstitialOnGameWin = "show_interstitial_on_game_win";
        public const string CloseInterstitialOnGameWin = "close_interstitial_on_game_win";
        public const string ShowInterstitialOnGameOver = "show_interstitial_on_game_over";
        public const string CloseInterstitialOnGameOver = "close_interstitial_on_game_over";
        public const string ShowInterstitialOnRoundLose = "show_interstitial_on_round_lose";
        public const string CloseInterstitialOnRoundLose = "close_interstitial_on_round_lose";
        public const string ShowInterstitialOnRoundWin = "show_interstitial_on_round_win";
        public const string CloseInterstitialOnRoundWin = "close_interstitial_on_round_win";
        public const string ShowInterstitialOnRoundOver = "show_interstitial_on_round_over";
        public const string CloseInterstitialOnRoundOver = "close_interstitial_on_round_over";
    }
}
