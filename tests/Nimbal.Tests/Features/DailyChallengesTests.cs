using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Features.DailyChallenges;

namespace Kestrova.Nimbal.Tests.Features;

public sealed class DailyChallengesTests
{
    private static readonly DateTime s_february = new(2024, 2, 1);

    private Household _home = null!;

    private IDailyChallengesService Challenges => _home.Game.GetDailyChallengesService();

    [Fact]
    public void A_month_with_every_day_done_gives_its_cup_once()
    {
        using var _ = _home = Household.Playing();
        for (var day = 1; day < 29; day++)
            Play(day, 100);
        Assert.Contains("Can't take reward for '", Assert.Throws<InvalidOperationException>(TakeReward).Message);

        Play(29, 100);
        Assert.True(Summary().IsRewardAvailable());
        TakeReward();

        Assert.True(Summary().IsRewardTaken);
        Assert.Throws<InvalidOperationException>(TakeReward);
        var item = Assert.Single(_home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Local)));
        Assert.Equal(("d7_cup_2_highpoly", 1), (item.CatalogItem.Id, item.Amount));
    }

    [Fact]
    public void A_finished_day_stays_finished_and_an_unfinished_one_takes_the_latest_progress()
    {
        using var _ = _home = Household.Playing();
        Play(1, 80);
        Play(1, 50);
        Play(2, 100);
        Play(2, 10, "again");

        Assert.Equal([50, 100], Days(DataSource.Local).Select(day => day.Progress));
        Assert.Equal("again", Challenges.GetDailyChallengeGameSave(s_february.AddDays(1))!.Value.Data);
        Assert.Equal((1, 1), (Summary().Result!.Value.DaysInProgress, Summary().Result!.Value.DaysCompleted));
    }

    [Fact]
    public void What_was_played_offline_outlives_a_look_at_the_cloud_and_reaches_it_later()
    {
        using var _ = _home = Household.Playing();
        Play(1, 20, "online");
        _home.Settle().Cloud.IsOffline = true;
        Play(1, 60, "offline");
        _home.Settle().Restart();

        Assert.Equal(60, Assert.Single(Days(DataSource.Remote)).Progress);
        Assert.Equal("offline", Challenges.GetDailyChallengeGameSave(s_february)!.Value.Data);

        Play(2, 100);
        _home.Settle().Database.Store("DELETE FROM DAILY_CHALLENGES_DAYS_RESULTS;");
        Assert.Equal([60, 100], Days(DataSource.Remote).Select(day => day.Progress));
    }

    [Fact]
    public void A_month_changed_by_hand_reads_as_not_played()
    {
        using var _ = _home = Household.Playing();
        Play(1, 100);
        _home.Database.Store("UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET DAYS_COMPLETED = 29;");
        Assert.Null(Summary().Result);
    }

    [Fact]
    public void The_calendar_has_every_month_from_the_first_january_to_today()
    {
        using var _ = _home = Household.Playing();
        Play(1, 100);
        var months = _home.Wait(Challenges.GetDailyChallengesMonthlySummaries(DataSource.Local));

        Assert.Equal(new DateTime(2024, 1, 1).GetTimestamp(), months[0].MonthTimestamp);
        Assert.Equal(DateTime.UtcNow.GetMonthTimestamp(), months[^1].MonthTimestamp);
        Assert.Equal(months.Count, ((DateTime.UtcNow.Year - 2024) * 12) + DateTime.UtcNow.Month);
        Assert.Equal(months[1], Assert.Single(months, month => month.Result is not null));
    }

    private void Play(int day, int progress, string save = "{ }") =>
        Challenges.SaveDailyChallengeResult(new(s_february.AddDays(day - 1), progress, "classic", save));

    private void TakeReward() => Challenges.TakeDailyChallengesReward(s_february);

    private DcMonthSummary Summary() => _home.Wait(Challenges.GetDailyChallengesMonthlySummary(s_february, DataSource.Local));

    private IReadOnlyList<DcDayResult> Days(DataSource source) =>
        _home.Wait(Challenges.GetDailyChallengesResults(s_february, source));
}
