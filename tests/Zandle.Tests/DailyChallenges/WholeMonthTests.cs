/*
 * Plays whole months of daily challenges through ChallengePlayer and checks that a finished month
 * yields one cup, handed over by the first calendar visit after it and not by the next. One test
 * keeps to a single device far west of UTC; the other splits April between two devices of one
 * account and brings them together in either order.
 */
using Kestrova.Platform.Cloud;

namespace Kestrova.Zandle.Tests.DailyChallenges;

public class WholeMonthTests
{
    [Fact]
    public void A_month_played_every_day_gives_one_cup_where_the_player_sees_it()
    {
        using var player = new ChallengePlayer();
        for (var day = 1; day <= 29; day++)
        {
            // At 23:30 and ten hours behind UTC, it is already 09:30 of the next day in UTC. A day
            // taken from UTC would be one too high, and on the 29th it would fall in March.
            player.At($"2028-02-{day:00} 23:30", offset: -10);
            Assert.Empty(player.VisitCalendar());
            Assert.Equal(new DateTime(2028, 2, day), player.PlaySelectedDay());
        }

        Assert.Equal((29, 29), (player.Summary().DaysCompleted, player.Summary().TotalDays));

        // Looking at the overview shows the reward as available but must not take it, hence the 0
        // cups below.
        using (var awards = player.CreateModel())
        {
            awards.Initialize();
            player.Home.Settle();
            Assert.True(awards.Overview.Get()![^1].IsRewardAvailable);
        }

        Assert.Equal(0, player.Cups);
        Assert.Equal([new DateTime(2028, 2, 1)], player.VisitCalendar());
        Assert.Empty(player.VisitCalendar());
        Assert.Equal(1, player.Cups);
    }

    [Theory]
    [InlineData("tablet", "phone")]
    [InlineData("phone", "tablet")]
    public void A_month_split_over_two_devices_one_of_them_offline_for_a_week_gives_one_cup(string first, string second)
    {
        using var player = new ChallengePlayer();
        player.At("2027-04-01 12:00").Home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        PlayDays(1, 10);
        player.Home.Play("tablet");
        player.Home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        // The tablet signs in online first and is then reopened offline, so days 11 to 17 exist
        // only there. The phone therefore sees 10 + 13 = 23 days.
        player.Home.Play("tablet", isOffline: true);
        PlayDays(11, 17);
        player.Home.Play("phone");
        PlayDays(18, 30);
        Assert.Empty(player.VisitCalendar());
        Assert.Equal(23, player.Summary().DaysCompleted);

        player.Home.Play("tablet", isOffline: true);
        player.Home.GoOnline();
        player.Home.Play(first);
        Assert.Equal([new DateTime(2027, 4, 1)], player.VisitCalendar());
        Assert.Equal((30, 1), (player.Summary().DaysCompleted, player.Cups));

        // The other device must see all 30 days and the same single cup, with nothing left to
        // take.
        player.Home.Play(second);
        Assert.Empty(player.VisitCalendar());
        Assert.Equal((30, 1), (player.Summary().DaysCompleted, player.Cups));

        void PlayDays(int from, int to)
        {
            for (var day = from; day <= to; day++)
                player.At($"2027-04-{day:00} 12:00").Play(new(2027, 4, day), 100);
        }
    }
}
