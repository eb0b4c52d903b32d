/*
 * Checks that a reward is given once even if the game dies while giving it. Check prepares an
 * offline phone, runs the giving step while a copy of the phone is taken at every write, then
 * starts a household from each copy, repeats the step and counts again. Each test supplies the
 * preparation, the step and the count. The step also runs where the reward may already be in
 * place, so it has to cope with that.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Tests;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Tests.Domain;
using Kestrova.Zandle.Tests.Journey;

namespace Kestrova.Zandle.Tests.Data;

/// <summary>The game is killed at every write with which it gives something, and started again: it is given once.</summary>
public class KilledMomentsTests
{
    private static readonly DateTime s_february = new(2028, 2, 1, 0, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void A_journey_gives_one_trophy()
    {
        Check(Travel, TakeTrophy, CountTrophies, expected: 1);

        static void Travel(INimbalApplication game)
        {
            using var player = new JourneyPlayer(game);
            player.OnDay(5).Journey.StartEvent();
            player.ReachLevel(15).Play(100);
        }

        // Builds its own JourneyPlayer, because the step also runs on games started from a copy,
        // where nothing of the first player's objects exists.
        static void TakeTrophy(INimbalApplication game)
        {
            using var player = new JourneyPlayer(game);
            player.OnDay(6).Journey.TakeReward();
        }
    }

    [Fact]
    public void A_month_of_challenges_gives_one_cup()
    {
        Check(PlayMonth, TakeCup, CountTrophies, expected: 1);

        static void PlayMonth(INimbalApplication game)
        {
            // Offsets 0 to 28 cover all 29 days of February in a leap year.
            for (var day = 0; day < 29; day++)
                game.GetDailyChallengesService().SaveDailyChallengeResult(new(s_february.AddDays(day), 100, "classic", string.Empty));
        }

        // One that was taken is refused.
        static void TakeCup(INimbalApplication game) =>
            Record.Exception(() => game.GetDailyChallengesService().TakeDailyChallengesReward(s_february));
    }

    [Fact]
    public void A_daily_bonus_is_given_once()
    {
        // Stays set for all the restarts in Check, so each repeated claim falls on the same bonus
        // day. The expected sum is the 5 lightbulbs of a fresh player plus 3 for the first day.
        using var clock = new PlayerClock("2026-03-01 10:00");
        Check(game => Open(game).Dispose(), Claim, static home => home.Lightbulbs(), expected: 5 + 3);

        static void Claim(INimbalApplication game)
        {
            using var bonus = Open(game);
            bonus.ClaimDailyBonus(doubleBonus: false);
        }

        static DailyBonusModel Open(INimbalApplication game)
        {
            // A first session is offered no bonus, so the flag must be off before the request.
            var player = new TestPlayer { IsInFirstSession = false };
            var wallets = new ZandleWalletsRepository(
                new NimbalDataSourceMapper(), new ZandleWalletMapper(new ZandleCurrencyIdMapper()), new ZandleCurrencyIdMapper(), game);
            var bonus = new DailyBonusModel(
                new ZandlePlayerPrefsRepository(), wallets, player, new DailyBonusRepository(), player, new ZandleCurrencyIdMapper(), player);
            bonus.Initialize();
            // Claim comes through here on every copy, so the bonus must still be on offer at each
            // point where the game was killed.
            Assert.True(bonus.TryRequestDailyBonus().Result);
            return bonus;
        }
    }

    /// <param name="moment">Gives what is due; the next start does the same again.</param>
    private static void Check(Action<INimbalApplication> prepare, Action<INimbalApplication> moment, Func<Household, long> count, long expected)
    {
        IReadOnlyList<string> copies;
        using (var phone = Household.Playing(isOffline: true))
        {
            prepare(phone.Game);
            copies = phone.CopyAtEveryWrite(() => moment(phone.Game));
            // The run without a kill has to give the right count too, before the copies are tried.
            Assert.Equal(expected, count(phone));
        }

        try
        {
            // Guards against an empty pass: with hardly any copies the loop would prove nothing.
            Assert.True(copies.Count > 2);
            foreach (var copy in copies)
            {
                // Disposed at the end of each turn, so no household is open on a copy when the
                // finally block deletes the directories.
                using var phone = Household.Playing(copy, isOffline: true);
                moment(phone.Game);
                Assert.Equal(expected, count(phone));
            }
        }
        finally
        {
            foreach (var copy in copies)
                Directory.Delete(copy, recursive: true);
        }
    }

    /// <summary>
    /// Sums all items in the local inventory, which serves for trophies and cups alike because the
    /// prepared phone is expected to own nothing else.
    /// </summary>
    private static long CountTrophies(Household home) =>
        home.Wait(home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Local)).Sum(static item => item.Amount);
}
