/*
 * Plays a prize wheel whose outcome is random, so the rules are checked on many wheels or on one
 * drawn until it suits the test. A single MatchServices object supplies the wheel with its chips,
 * payments and score multiplier, and the tests change it to steer the price, a refusal or the
 * balance. Wheel sets the chips before it builds and initializes a model, and WonLittle adds a
 * first spin that did not win the biggest prize.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Common.Tests.Domain;

/// <summary>The wheel as its player meets it, many times over: what it wins is up to chance.</summary>
public sealed class ScoreWheelTests : IDisposable
{
    /// <summary>
    /// Enough wheels that each of the ten multipliers can be expected to come up at least once.
    /// </summary>
    private const int Wheels = 300;

    private static readonly float[] s_multipliers = [1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.7f, 2, 2.2f, 2.6f, 3];

    private readonly RunningBrindle _game = new RunningBrindle().UntilHome();
    private readonly MatchServices _services = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public async Task Nobody_wins_less_than_before_and_the_biggest_prize_ends_it()
    {
        // Collects what is won on every spin, not just on the first one of a wheel.
        var firstPrizes = new HashSet<float>();
        for (var i = 0; i < Wheels; i++)
        {
            using var wheel = Wheel(chips: 1_000_000);
            Assert.Equal(s_multipliers, Multipliers(wheel).Order());
            // A prize's Id is also an index into the list, and no prize may stand at the index
            // equal to its own Id.
            Assert.DoesNotContain(wheel.ActiveSpinPrizes().Get(), prize => wheel.ActiveSpinPrizes().Get()[prize.Id] == prize);

            var last = 0f;
            while (wheel.ActiveSpin().Get() != SpinType.None)
            {
                var before = Multipliers(wheel);
                var won = (await wheel.Spin()).Prize!;
                firstPrizes.Add(won.Multiplier);

                // Winning the same multiplier twice in a row is allowed, winning a smaller one is
                // not, even if a smaller one is still on the wheel.
                Assert.True(won.Multiplier >= last);
                Assert.Equal(won.Multiplier, _services.WinnerGameScoreMultiplier().Get());
                // The biggest prize leaves the wheel as it was; any other win takes smaller prizes
                // off it, and Without works out which.
                Assert.Equal(won.IsBigWin ? before : Without(before, won.Multiplier), Multipliers(wheel));
                last = won.Multiplier;
            }

            // One spin too many fails with an empty prize and throws nothing. The last win must
            // have been 3, the largest multiplier.
            var after = await wheel.Spin();
            Assert.Equal((3, false, true, SpinType.None), (last, after.IsSuccess, after.Prize!.IsNone, after.NextSpinType));
        }

        Assert.Equal(s_multipliers.Length, firstPrizes.Count);
    }

    /// <summary>
    /// The game keeps 100 chips back and a paid spin costs 100. From 199 chips 99 are left, which
    /// is too little, so an ad is offered; from 200 exactly 100 are left, which is enough. With 50
    /// the remainder stops at 0 and does not go negative.
    /// </summary>
    [Theory]
    [InlineData(50, 0, SpinType.Ad)]
    [InlineData(199, 99, SpinType.Ad)]
    [InlineData(200, 100, SpinType.Paid)]
    public async Task The_price_of_the_game_is_kept_back(int chips, int forSpins, SpinType next)
    {
        using var wheel = await WonLittle(chips);

        Assert.Equal(forSpins, wheel.PlayerBalance().Get().Amount);
        Assert.Equal(next, wheel.ActiveSpin().Get());
    }

    [Fact]
    public async Task A_spin_that_may_not_be_paid_changes_nothing_and_is_paid_once()
    {
        using var wheel = await WonLittle(chips: 250);
        var (prizes, multiplier) = (Multipliers(wheel), _services.WinnerGameScoreMultiplier().Get());
        // Without a payment task the services refuse to pay.
        _services.Payment = null;

        var refused = await wheel.Spin();

        Assert.Equal((false, true, SpinType.Paid), (refused.IsSuccess, refused.Prize!.IsNone, refused.NextSpinType));
        Assert.Equal(prizes, Multipliers(wheel));
        Assert.Equal(multiplier, _services.WinnerGameScoreMultiplier().Get());

        _services.Payment = Task.FromResult(PlayerBalance.None);
        // Of 150 chips only 50 are free for spins, so after this one no further paid spin may be
        // offered.
        _services.ChangeChips(150);
        Assert.True((await wheel.Spin()).IsSuccess);
        // Both attempts ask for 100, but only one payment id is on record: the repeated spin goes
        // by the id of the refused one.
        Assert.Equal([100, 100], _services.Payments);
        Assert.Single(_services.PaymentIds);
        Assert.NotEqual(SpinType.Paid, wheel.ActiveSpin().Get());
    }

    private static List<float> Multipliers(GameScoreMultiplierRouletteModel wheel) => [.. wheel.ActiveSpinPrizes().Get().Select(static prize => prize.Multiplier)];

    /// <summary>Smaller prizes go in pairs, the smallest one stays when it has no partner.</summary>
    private static List<float> Without(List<float> wheel, float won)
    {
        // If 1.4 is won, then 1.1, 1.2 and 1.3 are smaller. Three is odd, so Skip(1) spares 1.1
        // and the other two go. If 1.5 is won, four are smaller and all four go. The won
        // multiplier itself stays.
        var smaller = wheel.Where(multiplier => multiplier < won).Order().ToList();
        return [.. wheel.Except(smaller.Skip(smaller.Count % 2))];
    }

    private GameScoreMultiplierRouletteModel Wheel(long chips)
    {
        _services.ChangeChips(chips);
        var wheel = new GameScoreMultiplierRouletteModel(_services, _services, _services, new BrindleConfigRepository());
        wheel.Initialize(BrindleGameId.Block);
        return wheel;
    }

    /// <summary>A wheel on which there is more to win.</summary>
    private async Task<GameScoreMultiplierRouletteModel> WonLittle(long chips)
    {
        // The biggest prize would leave no spin to test, so new wheels are drawn until the first
        // spin wins something else.
        while (true)
        {
            var wheel = Wheel(chips);
            if (!(await wheel.Spin()).Prize!.IsBigWin)
                return wheel;
        }
    }
}
