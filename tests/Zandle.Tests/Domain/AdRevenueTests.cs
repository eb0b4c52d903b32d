/*
 * Checks two ways in which ad revenue reaches analytics in a running game. Earnings stored in
 * Preferences go out as one Purchase event per currency, at most once a day, and an ad that is
 * seen produces impression events. Both tests first give DayTracker a date in the past, which sets
 * how many days the player has been around, and only then initialize the tracking model.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Core.Analytics;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Analytics;
using Kestrova.Zandle.Tests.Presentation;

namespace Kestrova.Zandle.Tests.Domain;

public class AdRevenueTests
{
    /// <summary>
    /// Stores usd in lower case, while the event is expected to carry USD.
    /// </summary>
    private const string Earned = """{"_data":[{"_currency":"usd","_revenue":0.5},{"_currency":"EUR","_revenue":0.25}]}""";

    /// <summary>The day since the first one, the day of the last report, whether that is due now, and whether it ends all reports.</summary>
    [Theory]
    [InlineData(0, 0, false, false)]
    [InlineData(1, 0, true, false)]
    [InlineData(1, 1, false, false)]
    [InlineData(3, 1, false, true)]
    [InlineData(7, 6, true, false)]
    [InlineData(8, 7, false, true)]
    public void Earnings_are_reported_once_a_day_until_a_day_is_missed(int day, int lastReport, bool isSent, bool isOver)
    {
        using var game = new RunningGame();
        // A report is due when day is exactly lastReport + 1, as with 7 after 6. The same day, 1
        // after 1, sends nothing and changes nothing; a gap, as with 3 after 1, ends the reports
        // for good.
        new DayTracker().Track(WallClock.Now.AddDays(-day));
        Preferences.SetString("ks-d-ad-received-revenue", Earned);
        game.Prefs.LastTrackedNDayOfSentAdRevenue = lastReport;
        var tracking = game.Application.GetInteractorsFactory().GetAdRevenueTrackingModel();

        tracking.Initialize();
        tracking.SendReceivedAdRevenue();
        // The repeated call must add nothing: the earnings are gone after the first one, and the
        // day is marked as reported.
        tracking.SendReceivedAdRevenue();

        Assert.Equal(isSent ? ["USD", "EUR"] : [], Conversions(game).Select(static sent => sent.Args["currency"]));
        // Each currency's event needs a trace_id of its own, so two different ids are expected.
        Assert.Equal(isSent ? 2 : 0, Conversions(game).DistinctBy(static sent => sent.Args["trace_id"]).Count());
        Assert.Equal(isSent, !Preferences.HasKey("ks-d-ad-received-revenue"));
        // When a day was missed, the last report keeps its old day and only the flag changes.
        Assert.Equal((isSent ? day : lastReport, isOver), (game.Prefs.LastTrackedNDayOfSentAdRevenue, game.Prefs.IsAdRevenueSendingScriptFailed));
    }

    [Fact]
    public void Every_ad_that_is_seen_is_reported_with_the_days_behind_the_player()
    {
        using var game = new RunningGame();
        new DayTracker().Track(WallClock.Now.AddDays(-2));
        var tracking = game.Application.GetInteractorsFactory().GetAdRevenueTrackingModel();
        tracking.Initialize();
        // Initialized twice on purpose: if that subscribed twice, each impression below would
        // appear double.
        tracking.Initialize();

        new AppodealAdsRepository().OpenRewardedAd("rewarded_undo_get");
        // Waits for the last of the expected events, so that the list is complete when it is read.
        game.Host.Until(() => game.Analytics.Events.Any(static sent => sent.Name == "custom_ad_impression_afterd1"));

        var sent = game.Analytics.Events.Where(static sent => sent.Service == AnalyticsService.Cloud && sent.Name.Contains("ad_impression")).ToList();
        // The player started two days ago, so the events for day 0 and day 1 are sent and none for
        // day 2.
        Assert.Equal(["ad_impression", "custom_ad_impression", "custom_ad_impression_afterd0", "custom_ad_impression_afterd1"], sent.Select(static sent => sent.Name));
        Assert.Equal(("rewarded", HouseAds.Network), (sent[0].Args["ad_format"], sent[0].Args["ad_source"]));
    }

    private static List<AnalyticsEvent> Conversions(RunningGame game) =>
        [.. game.Analytics.Events.Where(static sent => sent is { Service: AnalyticsService.Conversions, Name: "Purchase" })];
}
