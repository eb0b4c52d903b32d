/*
 * Tests the counting of days played and of game sessions. Days are tracked through one tracker and
 * read through a new one, so the results must come from state kept outside the instances.
 */
using Kestrova.Core.Analytics;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Analytics;

public sealed class DayTrackerTests : IDisposable
{
    private readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(new int[0], new[] { 0 }, 1, 0)]
    [InlineData(new[] { 0, 1, 2 }, new[] { 0, 1, 2 }, 3, 2)]
    [InlineData(new[] { 6, 0, 1, 2, 5, 5 }, new[] { 0, 1, 2, 5, 6 }, 2, 4)]
    public void Played_days_tell_streak_and_returns(int[] played, int[] offsets, int streak, int returns)
    {
        // The hour changes with the day, from 3:00 to 9:00, yet offsets are whole days. In the
        // last row the days arrive unsorted and 5 comes twice: the offsets are sorted without
        // repeats, the streak is the final run 5, 6, and returns are the four days after the
        // first.
        foreach (var day in played)
            new DayTracker().Track(new DateTime(2025, 3, 28, day + 3, 0, 0).AddDays(day));

        DayTracker tracker = new();
        Assert.Equal(offsets, tracker.GetNDayRetentions());
        Assert.Equal(streak, tracker.GetSDayRetention());
        Assert.Equal(returns, tracker.GetRDayRetention());
    }

    [Fact]
    public void Whole_days_count_from_the_first_midnight()
    {
        DayTracker tracker = new();
        Assert.Equal(0, tracker.GetCurrentNDay());

        // The newer time comes first, yet the earliest one is the start of the count, which gives
        // 3.
        tracker.TrackByTicks([DateTime.Now.Ticks, DateTime.Now.AddDays(-3).Ticks]);

        Assert.Equal(3, tracker.GetCurrentNDay());
    }

    [Fact]
    public void A_session_keeps_its_number_and_the_next_run_gets_another()
    {
        GameSession first = new();
        first.StartSession();

        Assert.True(first.IsFirstSession());
        Assert.Equal(1, new GameSession().GetSession());
    }
}
