/*
 * Plays daily challenges through a Household and checks days, month summaries, saves and cups,
 * both as the device has them and as the cloud does. Each test assigns _home first, because
 * Challenges and the helpers Play, TakeReward, Summary and Days work on it. They count from 1
 * February 2024, a leap month, so a full month takes 29 days. The tests with two devices switch
 * between them with Household.Play and join them to one account by registering on the first and
 * entering the same identity on the second.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Platform.Cloud;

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
        // Days 1 to 28 leave the leap month one day short, so the reward must still be refused.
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

        // Day 1 goes from 80 down to 50, because an unfinished day takes the latest value and not
        // the highest. Day 2 stays at 100 although 10 came later.
        Assert.Equal([50, 100], Days(DataSource.Local).Select(day => day.Progress));
        // Only the progress of a finished day is kept; its save is still replaced by the later
        // one.
        Assert.Equal("again", Challenges.GetDailyChallengeGameSave(s_february.AddDays(1))!.Value.Data);
        Assert.Equal((1, 1), (Summary().Result!.Value.DaysInProgress, Summary().Result!.Value.DaysCompleted));
    }

    [Fact]
    public void What_was_played_offline_outlives_a_look_at_the_cloud_and_reaches_it_later()
    {
        using var _ = _home = Household.Playing();
        Play(1, 20, "online");
        // The household settles before the cloud goes away, so that the online result is there
        // first and the offline one has something to replace.
        _home.Settle().Cloud.IsOffline = true;
        Play(1, 60, "offline");
        _home.Settle().Restart();

        Assert.Equal(60, Assert.Single(Days(DataSource.Remote)).Progress);
        Assert.Equal("offline", Challenges.GetDailyChallengeGameSave(s_february)!.Value.Data);

        Play(2, 100);
        // With the local rows gone, the days that are read next can only come from the cloud.
        _home.Settle().Database.Store("DELETE FROM DAILY_CHALLENGES_DAYS_RESULTS;");
        Assert.Equal([60, 100], Days(DataSource.Remote).Select(day => day.Progress));
    }

    [Fact]
    public void Years_of_days_played_offline_all_reach_the_cloud_in_the_end()
    {
        const int DaysPlayed = 501; // one more than a write takes
        using var _ = _home = Household.Playing();
        _home.Settle().Cloud.IsOffline = true;
        for (var day = 1; day <= DaysPlayed; day++)
            Play(day, 100);

        _home.Restart().Settle().Database.Store("DELETE FROM DAILY_CHALLENGES_DAYS_RESULTS;");

        // Day 501 is 500 days after 1 February 2024, which is 15 June 2025, so the last month must
        // hold 15 days and the first its full 29.
        var lastMonth = s_february.AddDays(DaysPlayed - 1);
        Assert.Equal(29, Days(DataSource.Remote).Count);
        Assert.Equal(lastMonth.Day, _home.Wait(Challenges.GetDailyChallengesResults(lastMonth, DataSource.Remote)).Count);
    }

    [Fact]
    public void A_month_changed_by_hand_reads_as_not_played()
    {
        using var _ = _home = Household.Playing();
        Play(1, 100);
        // The row now claims 29 finished days where one was played. The summary must then have no
        // result at all, rather than a false one that would earn the cup.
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
        Assert.Equal(DateTime.Now.GetMonthTimestamp(), months[^1].MonthTimestamp);
        // In March 2025, for example, this is 12 + 3 = 15 months. February 2024 is the second of
        // them and the only one with a result.
        Assert.Equal(months.Count, ((DateTime.Now.Year - 2024) * 12) + DateTime.Now.Month);
        Assert.Equal(months[1], Assert.Single(months, month => month.Result is not null));
    }

    [Fact]
    public void In_Auckland_the_new_year_begins_while_others_still_have_December()
    {
        using var _ = _home = Household.Playing();
        // 19:00 UTC on 31 December 2026 is 08:00 on 1 January 2027 at thirteen hours ahead. A
        // month taken from UTC would be December. As nothing was played, the calendar holds just
        // the current January.
        WallClock.Source = new NewYearInAuckland();
        try
        {
            var months = _home.Wait(Challenges.GetDailyChallengesMonthlySummaries(DataSource.Local));
            Assert.Equal(new DateTime(2027, 1, 1).GetTimestamp(), Assert.Single(months).MonthTimestamp);
        }
        finally
        {
            // The source is static and would otherwise stay at New Year for the tests that follow.
            WallClock.Source = TimeProvider.System;
        }
    }

    [Fact]
    public void A_month_finished_on_two_devices_gives_one_cup()
    {
        using var _ = _home = Household.Playing();
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        // The phone finishes 14 days and the tablet 15, so neither has the whole month until it
        // reads the other's days from the cloud.
        PlayDays(1, 14);
        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        PlayDays(15, 29);

        _home.Play("phone");
        // This remote read brings the tablet's days to the phone, which needs them to take the
        // reward offline further down.
        Assert.True(Summary(DataSource.Remote).IsRewardAvailable());
        _home.Play("tablet");
        Assert.True(Summary(DataSource.Remote).IsRewardAvailable());
        TakeReward();

        // The phone has not heard of it.
        _home.Play("phone", isOffline: true);
        // This must not throw: the phone still believes the cup is waiting. Both devices have now
        // taken it, and the counts below must still be one.
        TakeReward();
        _home.Settle().GoOnline();
        _home.Play("phone");
        Assert.Equal(1, CountCups());
        _home.Play("tablet");
        Assert.True(Summary(DataSource.Remote).IsRewardTaken);
        Assert.Equal(1, CountCups());

        void PlayDays(int first, int last)
        {
            for (var day = first; day <= last; day++)
                Play(day, 100);
        }

        int CountCups() => Assert.Single(_home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Remote))).Amount;
    }

    [Fact]
    public void An_unfinished_day_that_could_not_be_sent_does_not_replace_a_finished_one()
    {
        using var _ = _home = Household.Playing();
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _home.Cloud.IsOffline = true;
        // This result stays unsent on the phone while the tablet finishes the same day.
        Play(1, 40, "old");
        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        Play(1, 100, "");

        _home.Play("phone");
        // The read is local, so the phone must have given up its own 40 by now. The empty save
        // tells the tablet's result from the old one.
        Assert.Equal((100, ""), (Days(DataSource.Local)[0].Progress, Challenges.GetDailyChallengeGameSave(s_february)!.Value.Data));
        // Back on the tablet, a remote read shows that the phone did not push its old result over
        // the finished one.
        _home.Play("tablet");
        Assert.Equal((100, ""), (Days(DataSource.Remote)[0].Progress, Challenges.GetDailyChallengeGameSave(s_february)!.Value.Data));
    }

    /// <summary>
    /// Day 1 is 1 February. Numbers above 29 run on into the following months, which the test with
    /// 501 days relies on.
    /// </summary>
    private void Play(int day, int progress, string save = "{ }") =>
        Challenges.SaveDailyChallengeResult(new(s_february.AddDays(day - 1), progress, "classic", save));

    private void TakeReward() => Challenges.TakeDailyChallengesReward(s_february);

    private DcMonthSummary Summary(DataSource source = DataSource.Local) =>
        _home.Wait(Challenges.GetDailyChallengesMonthlySummary(s_february, source));

    private IReadOnlyList<DcDayResult> Days(DataSource source) =>
        _home.Wait(Challenges.GetDailyChallengesResults(s_february, source));

    private sealed class NewYearInAuckland : TimeProvider
    {
        /// <summary>
        /// A zone made by hand has a fixed offset without daylight saving and does not depend on
        /// the zones that the machine knows.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone { get; } =
            TimeZoneInfo.CreateCustomTimeZone("Auckland", TimeSpan.FromHours(13), "Auckland", "Auckland");

        public override DateTimeOffset GetUtcNow() => new(2026, 12, 31, 19, 0, 0, TimeSpan.Zero);
    }
}
