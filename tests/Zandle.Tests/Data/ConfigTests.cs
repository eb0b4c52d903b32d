/*
 * Feeds well-formed and broken cloud settings to three readers: the runtime config, the ad
 * placement rules and the holiday seasons. The tests pin down which value results when a field is
 * missing, malformed or truncated, since nothing here may throw.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Engine;
using Kestrova.Zandle.Data.Config;
using Kestrova.Zandle.Data.HolidayEvents;

namespace Kestrova.Zandle.Tests.Data;

public class ConfigTests
{
    [Fact]
    public void What_the_cloud_sets_is_kept_and_what_it_garbles_does_no_harm()
    {
        using var host = new HeadlessHost();
        var config = new ZandleRuntimeConfigData();
        Assert.Equal((60, true, "default", "linear", 0.2f, 5), (config.AppDefaultFullscreenAdInterval, config.VibrationEnabled, config.CohortName, config.NumbersGenerationAlgorithm, config.StartNumbersMatchingProbability, config.UndoInterstitialAdInterval));

        config.ApplyRemoteConfig(new Dictionary<string, string>
        {
            ["cohort_name"] = "a",
            ["app_default_music_enabled"] = "true",
            ["app_default_vibro_enabled"] = "0",
            ["start_numbers_matching_probability"] = "5e-1",
            ["games_played_difficulty_coefficient"] = "0,5",
            ["undo_interstitial_ad_interval"] = "soon",
        });
        // A second cohort name must not replace the first, and the empty set after it must not
        // reset anything, so the checks below still see the values of the first call.
        config.ApplyRemoteConfig(new Dictionary<string, string> { ["cohort_name"] = "b" });
        config.ApplyRemoteConfig(new Dictionary<string, string>());

        Assert.Equal(("a", false, false), (config.CohortName, config.MusicEnabled, config.VibrationEnabled));
        // The text 5e-1 is read as 0.5, but 0,5 and soon end up as 0. The undo interval thus loses
        // its starting value of 5 instead of keeping it.
        Assert.Equal((0.5f, 0f, 0), (config.StartNumbersMatchingProbability, config.GamesPlayedDifficultyCoefficient, config.UndoInterstitialAdInterval));
    }

    [Fact]
    public void Ad_rules_come_in_their_order_and_start_out_inactive()
    {
        var rules = AdPlacementsSettings.Parse("""{"AdPlacementsProperties":[{"Placement":"b"},{"Placement":"a","IsActive":true,"WakeUpTime":7}]}""");

        // Fields left out of the JSON take the defaults false and 0, and the order of the array is
        // kept.
        Assert.Equal([("b", false, 0), ("a", true, 7)], rules.Select(static rule => (rule.Placement, rule.IsActive, rule.WakeUpTime)));
        Assert.Empty(AdPlacementsSettings.Parse(""));
        Assert.Empty(AdPlacementsSettings.Parse("""{"AdPlacementsProperties":[{"Plac"""));
    }

    [Fact]
    public void Seasons_are_read_by_the_clouds_names()
    {
        // The times are Unix seconds, here midnight UTC on 10 December and 15 January, and the
        // cloud's new_year maps to Christmas.
        var seasons = SerializableHolidayEventsSettings.Parse("""{"data":[{"holiday_event_id":"new_year","start_date":1733788800,"end_date":1736899200,"enabled":true}]}""");
        var season = new HolidayEventSettingsMapper().Map(Assert.Single(seasons));

        Assert.Equal((Kestrova.Zandle.Domain.Entities.HolidayEvents.HolidayEventId.Christmas, 10, 15, true), (season.Id, season.StartDate.Day, season.EndDate.Day, season.Enabled));
    }
}
