/*
 * Checks two jobs that belong to the start of the game: fetching the cloud's settings, and telling
 * analytics and ads about the player. Each test starts a RunningGame in a folder of its own, takes
 * a function from the application's factory, steps the host until its task is done, and then reads
 * the repositories or the recorded properties. The cloud's values come from a file in that folder,
 * so the file must be written before Start.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Platform.Analytics;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public sealed class StartFunctionsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-functions-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_clouds_defaults_reach_the_switches_that_the_player_has_not_touched()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "cloud"));
        // Music gets its zero as text and eco its one as a number, so both forms have to be
        // understood.
        File.WriteAllText(Path.Combine(_folder, "cloud", "remote_config.json"), """{ "app_default_music_enabled": "0", "app_default_sound_enabled": 0, "app_default_eco_enabled": 1 }""");
        using var game = Start();
        ISettingsRepository settings = game.Application.GetRepositoriesFactory().CreateSettingsRepository();
        // `isDefaultValue: false` marks this as the player's own choice, which is why sound stays
        // enabled although the cloud says 0.
        settings.Sounds().Set(new(OptionState.Enabled, isDefaultValue: false));

        var fetch = game.Application.GetFunctionsFactory().CreateInitializeConfigFunction().Execute(TimeSpan.Zero);
        game.Host.Until(() => fetch.IsCompleted);

        Assert.Equal(OperationResult.Success, fetch.Result);
        Assert.Equal(
            [OptionState.Disabled, OptionState.Enabled, OptionState.Enabled],
            new[] { settings.Music(), settings.Sounds(), settings.EcoMode() }.Select(static setting => setting.Get().Value));
    }

    [Fact]
    public void Analytics_and_ads_learn_the_players_test_group_and_where_the_install_came_from()
    {
        using var game = Start();
        var functions = game.Application.GetFunctionsFactory();

        functions.CreatePostUserPassportDataFunction().Execute();
        var post = functions.CreatePostAttributionDataFunction().Execute();
        game.Host.Until(() => post.IsCompleted);

        Assert.True(post.IsCompletedSuccessfully);
        Assert.Equal("default", Property(AnalyticsService.Cloud, "cohort_name"));
        Assert.Equal("default", Property(AnalyticsService.AppMetrics, "cohort_name"));
        Assert.Equal("v1", Property(AnalyticsService.Cloud, "app_version"));
        Assert.Equal("organic", Property(AnalyticsService.Cloud, "install_source"));
        Assert.Equal(("default,cv-1,app_version_v1", "organic"), (game.Ads.Targeting["keywords"], game.Ads.Targeting["install_source"]));

        // A property may be sent more than once, so the latest record counts; Last throws if there
        // is none.
        object Property(AnalyticsService service, string name) =>
            game.Analytics.Records(AnalyticsKind.UserProperty).Last(property => property.Service == service && property.Name == name).Args["value"];
    }

    private RunningGame Start()
    {
        var game = new RunningGame(folder: _folder);
        return game.Play();
    }
}
