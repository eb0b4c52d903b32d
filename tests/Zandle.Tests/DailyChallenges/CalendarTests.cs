/*
 * Checks the rules behind the calendar without its screen: which days a month offers, which one is
 * selected, when cups are given and whose results count. ChallengePlayer supplies the clock with
 * its offset, the stored results and the models; a test sets the time with At, then reads the
 * observable values of a month or of the overview. Settle and Wait let running loads finish, so
 * they stand between a change and the check of its effect.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Tests.DailyChallenges;

public class CalendarTests
{
    /// <summary>
    /// The time is the player's own and the offset its distance from UTC. 08:00 on 1 January at +13
    /// is 19:00 on 31 December in UTC, yet January must open with one playable day. 23:59 on 31
    /// December at -10 is already January in UTC, yet all 31 days of December count.
    /// </summary>
    [Theory]
    [InlineData("2027-01-01 08:00", 13, 31, 1)] // Auckland, while the rest of the world has December
    [InlineData("2026-12-31 23:59", -10, 31, 31)]
    [InlineData("2028-02-29 00:00", 14, 29, 29)]
    [InlineData("2027-02-10 12:00", 0, 28, 10)]
    public void The_month_is_theplayers_and_can_be_played_up_to_today(string now, double offset, int days, int playable)
    {
        using var player = new ChallengePlayer();
        var month = player.At(now, offset).OpenMonth();
        using var model = player.CreateModel();
        model.Initialize();

        Assert.Equal((days, playable), (month.Days.Get().Count, month.Days.Get().Count(static day => day.IsAvailable)));
        Assert.Equal(WallClock.Now.Date, month.SelectedDay.Get());
        // The overview ends with the current month.
        Assert.Equal(month.Days.Get()[0].Id, model.Overview.Get()![^1].Id);
    }

    [Fact]
    public void A_flight_over_the_date_line_neither_repeats_a_day_nor_loses_one()
    {
        using var player = new ChallengePlayer();
        Assert.Equal(2, PlayAt("2027-03-02 00:30", 14)); // Kiritimati
        // Both moments lie ten minutes apart in UTC, 10:30 and 10:40 on 1 March, but the local
        // date goes back from the 2nd to the 1st. Each is a day of its own, so two are completed.
        Assert.Equal(1, PlayAt("2027-03-01 00:40", -10)); // Honolulu, ten minutes later
        Assert.Equal(2, player.Summary().DaysCompleted);

        Assert.Equal(4, PlayAt("2027-03-04 09:00", 14)); // there was no third of March on the way back
        // With today done, the latest unplayed day is offered, which is the skipped 3rd. Once that
        // is done too, today comes up again and no longer adds to the count.
        Assert.Equal(3, PlayAt("2027-03-04 09:30", 14));
        Assert.Equal(4, player.Summary().DaysCompleted);
        Assert.Equal(4, PlayAt("2027-03-04 10:00", 14)); // for fun: all is done
        Assert.Equal(4, player.Summary().DaysCompleted);

        int PlayAt(string now, double offset) => player.At(now, offset).PlaySelectedDay().Day;
    }

    [Fact]
    public void The_picked_day_stays_picked_until_it_cannot_be_played()
    {
        using var player = new ChallengePlayer();
        player.At("2027-03-20 12:00").Play(new(2027, 3, 20), 100);
        var month = player.OpenMonth();
        // Today, the 20th, is already complete, so the selection starts at the latest day still
        // open.
        Assert.Equal(19, month.SelectedDay.Get()!.Value.Day);

        month.SelectDay(new(2027, 3, 12));
        // The 21st is in the future, so this call must change nothing and the 12th stays selected
        // through the reload.
        month.SelectDay(new(2027, 3, 21));
        Load();
        Assert.Equal(12, month.SelectedDay.Get()!.Value.Day);

        // With the clock set back, the 12th lies in the future and the selection falls to the new
        // today. Index 19 is the 20th: its result is kept although the day cannot be played now.
        player.At("2027-03-05 12:00");
        Load();
        Assert.Equal(5, month.SelectedDay.Get()!.Value.Day);
        Assert.Equal((true, false), (month.Days.Get()[19].Result!.IsCompleted, month.Days.Get()[19].IsAvailable));

        void Load()
        {
            month.LoadData();
            player.Home.Settle();
        }
    }

    [Fact]
    public void An_answer_that_comes_late_does_not_bring_back_the_month_before()
    {
        using var player = new ChallengePlayer();
        var month = player.At("2027-03-20 12:00").OpenMonth();
        // The delay makes the answer for March arrive after the switch to February, and the wait
        // of 300 ms outlasts it. If it were still accepted, the month would have 31 days and not
        // 28.
        player.Home.Cloud.Delay = TimeSpan.FromMilliseconds(50);
        month.LoadData();
        month.Initialize(new(2027, 2, 1));
        player.Home.Wait(Task.Delay(300));

        Assert.Equal(28, month.Days.Get().Count);
    }

    [Fact]
    public void A_cup_that_is_refused_holds_up_no_other()
    {
        using var player = new ChallengePlayer();
        player.At("2027-03-01 12:00");
        // Completes 1 January to 28 February, 59 days, and stops when the month becomes 3.
        for (var day = new DateTime(2027, 1, 1); day.Month < 3; day = day.AddDays(1))
            player.Play(day, 100);

        using var model = player.CreateModel();
        model.Initialize();
        player.Home.Settle();
        var months = model.Overview.Get()!.FindAll(static month => month.IsRewardAvailable);
        Assert.Equal([1, 2], months.Select(static month => month.Id.Month));

        // The months were read before this change, so the altered token is met only while the
        // rewards are taken. January is refused, and February must still be handed over and
        // counted as the only cup.
        player.Home.Database.Store("UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET TOKEN = 'forged' WHERE DAILY_CHALLENGE_MONTH_ID = 1;");
        Assert.Equal(2, Assert.Single(player.Home.Wait(model.TakeRewards(months))).Id.Month);
        Assert.Equal(1, player.Cups);
    }

    [Fact]
    public void The_explanation_opens_by_itself_until_theplayer_has_seen_it()
    {
        using var player = new ChallengePlayer();
        player.At("2027-03-01 12:00");
        // Three visits by one player: the explanation comes back until a visit has confirmed it,
        // and the third then sees none.
        Assert.Equal(1, Visit(isShown: false));
        Assert.Equal(1, Visit(isShown: true));
        Assert.Equal(0, Visit(isShown: false));

        int Visit(bool isShown)
        {
            using var model = player.CreateModel();
            var offers = 0;
            // One offer has two pages, so halving their number counts offers. Initialize runs
            // twice below, and an answer of 1 means that the second run did not offer again.
            using var info = model.OnRequestShowDailyChallengesInfo.Subscribe(pages => offers += pages.Count / 2);
            model.Initialize();
            player.Home.Settle();
            model.Initialize();
            player.Home.Settle();
            if (isShown)
                model.ConfirmDailyChallengesInfoShown();
            return offers;
        }
    }

    [Fact]
    public void Aplayer_who_signs_in_sees_their_own_months()
    {
        using var player = new ChallengePlayer();
        var home = player.At("2027-03-01 12:00").Home;
        home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        player.Play(new(2027, 3, 1), 100);
        // Goes on with another device, which does not know the account yet, so the current month
        // starts at 0 there.
        home.Play("tablet");
        using var model = player.CreateModel();
        model.Initialize();
        home.Settle();
        Assert.Equal(0, model.Overview.Get()![^1].DaysCompleted);

        // The answer must be ready before the sign-in asks for it. The model is not initialized
        // again afterwards, so it has to notice the change of account by itself.
        home.AnswerSignIn(new EnterIdentity("ada@example.org", "secret"));
        home.Wait(new NimbalAuthRepository<ZandleUser>(new ZandleNimbalUserMapper(), home.Game).SignInWithGoogle("web-client"));
        home.Settle();
        Assert.Equal(1, model.Overview.Get()![^1].DaysCompleted);
    }
}
