/*
 * Launches the game on chosen days over one folder, so that a launch finds what earlier ones
 * stored, and compares the names of the events sent, in their order. The wall clock is replaced
 * for the whole process and set back in Dispose.
 */
using Kestrova.Engine;
using Kestrova.Platform.Analytics;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public sealed class SessionTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-sessions-").FullName;

    public void Dispose()
    {
        WallClock.Source = TimeProvider.System;
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Every_important_return_of_the_player_is_reported_once()
    {
        Assert.Equal(["app_open", "first_app_open"], Launch(day: 0));
        Assert.Equal(["app_open"], Launch(day: 0));
        Assert.Equal(["n_day_1", "conversion n_day_1", "s_day_1", "app_open"], Launch(day: 1));
        Assert.Equal(["n_day_2", "r_day_1", "s_day_2", "app_open"], Launch(day: 2));
        Assert.Equal(["r_day_2", "app_open"], Launch(day: 9));
        Assert.Equal(["r_day_3", "app_open"], Launch(day: 14).Except(["n_day_14"]));
    }

    [Fact]
    public void A_clock_that_was_set_back_makes_up_no_returns()
    {
        Launch(day: 10);
        Launch(day: 11);

        // The launch on day 5 leaves no trace: day 12 reports what is due two days after a first
        // launch on day 10, with day 11 in between.
        Assert.Equal(["app_open"], Launch(day: 5));
        Assert.Equal(["n_day_2", "r_day_1", "s_day_2", "app_open"], Launch(day: 12));
    }

    /// <summary>
    /// The day is added to 1 March, so 14 means the 15th and 30 is the highest that works. The game
    /// is disposed on return, before the next launch opens the folder.
    /// </summary>
    private List<string> Launch(int day)
    {
        WallClock.Source = new StoppedClock(new(2026, 3, 1 + day, 12, 0, 0, TimeSpan.Zero));
        using var game = new RunningGame(tutorialCompleted: false, folder: _folder);
        game.UntilOpen("Tutorial");
        Assert.Equal(3, game.Analytics.Records(AnalyticsKind.UserProperty).Count(static property => property.Name.EndsWith("_retention", StringComparison.Ordinal)));
        // The pattern takes both services, and the two name filters apply to either. Events of the
        // conversions service get a prefix, since both may send the same name, as with n_day_1.
        return [.. game.Analytics.Events
            .Where(static sent => sent.Service is AnalyticsService.Cloud or AnalyticsService.Conversions && !sent.Name.StartsWith("tutorial", StringComparison.Ordinal)
                && !sent.Name.Contains("initializ", StringComparison.Ordinal))
            .Select(static sent => sent.Service == AnalyticsService.Conversions ? $"conversion {sent.Name}" : sent.Name)];
    }

    private sealed class StoppedClock(DateTimeOffset now) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => now;
    }
}
