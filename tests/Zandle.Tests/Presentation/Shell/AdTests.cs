/*
 * Checks how the game lives with ads: who gets a reward, when time stands still, which events are
 * sent and when a placement may show one. Tests set up the simulated ads of a RunningGame, show an
 * ad directly or ask the ads model, then let the host's clock run. A time scale of 0 means that
 * the game is paused, 1 that it runs. Settings that matter at launch go through prepare, which
 * runs before the first scene opens.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Analytics;
using Kestrova.SQLite;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class AdTests
{
    /// <summary>
    /// Closed after three seconds the ad earns nothing, after seven it does, so its length lies
    /// between the two.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(7, true)]
    public void A_reward_is_earned_only_by_watching_to_the_end(float seconds, bool earned)
    {
        using var game = new RunningGame();
        game.Play();
        List<bool> results = [];
        new RewardedVideoAd("rewarded_undo_get").Show(new RewardedAdViewer(results.Add));
        // The pause is there as soon as Show returns, before any time has passed.
        Assert.Equal(0, Clock.TimeScale);

        game.Host.Run(seconds).Tap(game.Ads.Screen!.CloseButton).Run(0.5f);

        Assert.Equal([earned], results);
        Assert.Equal(1, Clock.TimeScale);
        // The cloud analytics get the opening and the closing, AppMetrics gets the closing alone.
        Assert.Equal(["rewarded_open", "rewarded_close"], Events(game, AnalyticsService.Cloud));
        Assert.Equal(["rewarded_close"], Events(game, AnalyticsService.AppMetrics));
    }

    [Fact]
    public void While_an_ad_covers_the_game_the_back_key_belongs_to_the_ad()
    {
        using var game = new RunningGame();
        game.Play();
        List<bool> results = [];
        new InterstitialVideoAd("interstitial_lightbulb_use").Show(new InterstitialAdViewer(results.Add, [new("open_it", "close_it", isCumulative: true)]));

        // After one second Escape has no effect and the ad stays. About two and a half seconds
        // later the same key closes it, and in neither case does it reach the game, which would
        // have left or quit.
        game.Host.Run(1).Press(Key.Escape).Run(0.5f);
        Assert.NotNull(game.Ads.Screen);
        game.Host.Run(2).Press(Key.Escape).Run(0.5f);

        Assert.Null(game.Ads.Screen);
        Assert.False(game.Host.HasQuit);
        Assert.Equal([true], results);
        // The viewer's own events follow the general ones, both at the opening and at the closing.
        Assert.Equal(["inter_open", "open_it", "inter_close", "close_it"], Events(game, AnalyticsService.Cloud));
        // The event was sent as open_it and is found as Open_It, so the counter does not mind the
        // case.
        Assert.Equal((1, 1), (game.Prefs.GetEventsCount("Open_It"), game.Prefs.GetEventsCount("close_it")));
    }

    [Fact]
    public void The_game_stands_still_under_an_ad_whatever_the_window_does_meanwhile()
    {
        using var game = new RunningGame();
        game.Play();
        var ad = new InterstitialVideoAd("interstitial_lightbulb_use").Show(new InterstitialAdViewer(null));

        // Getting the focus back normally wakes the game, but the ad still covers it. Disposing of
        // what Show returned does not wake it either, since the ad stays on the screen.
        game.Host.SetFocus(false).SetFocus(true).Run(1);
        ad.Dispose();
        Assert.Equal(0, Clock.TimeScale);

        // Now the ad goes while the window has no focus, so one reason to stand still remains.
        // Time runs again when both are gone.
        game.Host.SetFocus(false).Run(3).Tap(game.Ads.Screen!.CloseButton).Run(0.5f);
        Assert.Equal(0, Clock.TimeScale);

        game.Host.SetFocus(true);
        Assert.Equal(1, Clock.TimeScale);
    }

    [Theory]
    [InlineData("offline")]
    [InlineData("refused")]
    [InlineData("silent")]
    public void An_ad_that_does_not_come_leaves_the_game_running(string trouble)
    {
        using var game = new RunningGame();
        (game.Ads.HasAds, game.Ads.FailsToShow, game.Ads.NeverAnswers) = (trouble != "offline", trouble == "refused", trouble == "silent");
        List<bool> results = [];

        new RewardedVideoAd("rewarded_undo_get").Show(new RewardedAdViewer(results.Add));
        // Six seconds outlast the patience for an ad that never answers. In all three cases the
        // viewer hears false exactly once, and time runs on.
        game.Host.Run(6);

        Assert.Equal([false], results);
        Assert.Equal(1, Clock.TimeScale);
    }

    [Theory]
    [InlineData("offline")]
    [InlineData("silent")]
    public void A_start_without_ads_is_a_start(string trouble)
    {
        // Offline means that there are no ads, silent that there are some but no answer ever
        // comes. It is set before the launch, because the start itself has to get by without them.
        using var game = new RunningGame(prepare: game => (game.Ads.HasAds, game.Ads.NeverAnswers) = (trouble == "silent", trouble == "silent"));

        game.Play().Host.Run(3);

        Assert.Null(game.Ads.Banner);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void An_ad_that_cannot_come_does_not_wake_the_game_under_another()
    {
        using var game = new RunningGame();
        List<string> results = [];
        new RewardedVideoAd("rewarded_undo_get").Show(new RewardedAdViewer(earned => results.Add($"first {earned}")));
        // The second ad is asked for while the first one covers the game. Its failure is reported
        // first, but must not end the pause that belongs to the other.
        new RewardedVideoAd("rewarded_swap_get").Show(new RewardedAdViewer(earned => results.Add($"second {earned}")));
        Assert.Equal(0, Clock.TimeScale);

        var close = game.Host.Run(7).Tap(game.Ads.Screen!.CloseButton);
        // The button is tapped twice with no time run between, yet the first ad may report its
        // result only once.
        close.Tap(game.Ads.Screen!.CloseButton).Run(1);

        Assert.Equal(["second False", "first True"], results);
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void A_banner_stands_below_the_game_and_steps_aside_for_dialogs()
    {
        using var game = new RunningGame();
        List<AdImpression> seen = [];
        // Listening begins before the game opens, so that the single impression below is really
        // the first and only one.
        game.Ads.Seen += seen.Add;
        game.Play().Host.Until(() => game.Ads.Banner is not null).Run(4);
        var strip = game.Ads.Banner!.Object.Children[0].Transform.WorldRect;

        // Heights grow upwards here: the lower edge of each hint button has to lie above the upper
        // edge of the banner.
        Assert.True(game.Scene<GameScene>().Object.GetInChildren<GameHintButton>().All(hint => hint.Transform.WorldRect.YMin > strip.YMax));
        Assert.Equal("banner_game", Assert.Single(seen).Placement);
        // Once a picture is drawn, two quiet seconds must leave nothing to redraw, so a standing
        // banner costs no further frames.
        game.Host.Picture();
        game.Host.Run(2);
        Assert.False(HeadlessHost.WouldDraw);

        game.Scene<GameScene>().OpenSettingsDialog();
        game.UntilOpen("Settings").Host.Run(1);
        Assert.Null(game.Ads.Banner);
        game.Scene<SettingsScene>().Close();
        game.UntilOpen("Game").Host.Run(1);
        Assert.NotNull(game.Ads.Banner);
    }

    [Fact]
    public void The_first_run_has_no_ads_that_the_player_did_not_ask_for()
    {
        // Both starts share this folder, and the order matters: the first one leaves the record
        // that makes the second a later run.
        var folder = Directory.CreateTempSubdirectory("zandle-ads-").FullName;
        try
        {
            Assert.False(CanShowAtGameEnd(folder));
            Assert.True(CanShowAtGameEnd(folder));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }

        static bool CanShowAtGameEnd(string folder)
        {
            using var game = new RunningGame(folder: folder);
            // 200 seconds are more than the usual interval of three minutes, so a refusal in the
            // first run comes from its being the first and not from the interval.
            game.Play().Host.Run(200);
            return game.Application.GetInteractorsFactory().CreateAdsModel().IsAdAvailableForUser(AdType.Interstitial, "interstitial_game_end");
        }
    }

    [Fact]
    public void Earnings_add_up_by_currency_until_they_are_reported()
    {
        using var game = new RunningGame(prepare: static game => game.Ads.Revenue = 0.25);
        var ads = game.Application.GetRepositoriesFactory().CreateAdsRepository();
        // The banner has to have come before the rewarded ad is opened: each brings 0.25, together
        // 0.5 in one entry for the currency.
        game.Play().Host.Until(() => game.Ads.Banner is not null);
        ads.OpenRewardedAd("rewarded_undo_get");

        Assert.Equal([new ReceivedAdRevenue("USD", 0.5)], ads.GetReceivedAdRevenue());
        // The stored text is compared as well, since earnings saved under this key have to be
        // readable at a later start.
        Assert.Equal("""{"_data":[{"_currency":"USD","_revenue":0.5}]}""", Preferences.GetString("ks-d-ad-received-revenue"));

        ads.ClearReceivedAdRevenue();
        Assert.Empty(ads.GetReceivedAdRevenue());
        Assert.False(Preferences.HasKey("ks-d-ad-received-revenue"));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(5, false)]
    public void Waiting_for_an_ad_ends_when_it_is_there_or_patience_is_out(float loadingTime, bool arrives)
    {
        using var game = new RunningGame(prepare: game => game.Ads.LoadingTime = loadingTime);

        var waiting = game.Application.GetInteractorsFactory().CreateAdsModel().WaitForAd(AdType.Rewarded, "rewarded_undo_get", 2);
        game.Host.Until(() => waiting.IsCompleted);

        Assert.Equal(arrives, waiting.Result);
        // The lower bound is 1 for the ad that loads in one second and 2 for the one that needs
        // five, where patience ends the wait.
        Assert.InRange(Clock.RealTime, Math.Min(loadingTime, 2), 3);
    }

    [Fact]
    public void Placements_follow_their_rules()
    {
        // A session already on record keeps this start from being the first run, in which the
        // interstitial at the game's end is refused whatever the time.
        using var game = new RunningGame(prepare: static _ => Preferences.SetInt("ks-d-ad-session", 1));
        game.Play();
        var ads = game.Application.GetInteractorsFactory().CreateAdsModel();
        bool CanShow(string placement) => ads.IsAdAvailableForUser(AdType.Interstitial, placement);

        // The usual interval of three minutes holds from the start; a placement's own one may be shorter or longer.
        Assert.Equal((false, true, false), (CanShow("interstitial_game_end"), CanShow("interstitial_lightbulb_use"), CanShow("interstitial_ad_break")));
        // One second more than three minutes opens the game's end, while the placement for added
        // numbers still has to wait.
        game.Host.Run(181);
        Assert.Equal((true, false), (CanShow("interstitial_game_end"), CanShow("interstitial_add_numbers_use")));

        ads.OpenRewardedAd("rewarded_undo_get");
        // Watching a rewarded ad starts the interval for the interstitial at the game's end anew,
        // but does not hold back the next rewarded one.
        game.Host.Run(7).Press(Key.Escape).Run(1);
        Assert.False(CanShow("interstitial_game_end"));
        Assert.True(ads.IsAdAvailableForUser(AdType.Rewarded, "rewarded_undo_get"));

        ads.RemoveAd(AdType.Interstitial, TimeSpan.FromDays(1));
        Assert.False(CanShow("interstitial_lightbulb_use"));
    }

    [Fact]
    public void Lightbulbs_for_an_ad_that_the_wallet_cannot_take_wait_for_the_next_game()
    {
        // The wallet is deleted only when it is settled who plays, so that the sign-in is not
        // still at work on the player's records.
        using var game = new RunningGame().UntilSignedIn();
        using (var database = new SQLiteConnection(PlayerData.PathOf("NimbalSqlDatabase.bytes"), isTraceEnabled: false))
        {
            database.Open();
            database.Execute("DELETE FROM WALLETS;");
        }

        // The presenter is told of a watched ad directly, without one being shown. With no wallet
        // to take them, the lightbulbs must turn up in the preferences in full number.
        new FreeHintsDialogPresenter().OnAdDialogResult(new(1, AdType.Rewarded, "rewarded_lightbulb_get", Success: true));

        Assert.Equal(game.Prefs.LightbulbsCountForAds, game.Prefs.UnsavedLightbulbs);
    }

    /// <summary>
    /// Keeps the order of sending and only names with open or close in them, leaving out the app's
    /// own events and those of the menu, so that a test can compare the whole list.
    /// </summary>
    private static IEnumerable<string> Events(RunningGame game, AnalyticsService service) =>
        game.Analytics.Events.Where(sent => sent.Service == service && sent.Name is not ("main_menu_open" or "home_open")).Select(static sent => sent.Name)
            .Where(static name => (name.Contains("open", StringComparison.Ordinal) || name.Contains("close", StringComparison.Ordinal)) && !name.Contains("app_", StringComparison.Ordinal));
}
