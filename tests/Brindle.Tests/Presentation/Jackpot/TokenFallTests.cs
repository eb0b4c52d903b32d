/*
 * Simulates falling tokens step by step, without a scene or a running game. One test lets them
 * fall freely and checks how they spread over the slots; the other aims them at a given slot and
 * checks the landing and its time. Both rely on Watch, which steps a fall until it rests and fails
 * if that takes too long.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views.Jackpot;

namespace Kestrova.Common.Tests.Presentation.Jackpot;

/// <summary>Drops many tokens: JACKPOT_DROPS says how many.</summary>
public sealed class TokenFallTests
{
    /// <summary>
    /// In simulated seconds, counted in steps of TokenFall.StepSeconds and not by a real clock.
    /// </summary>
    private const float LongestFall = 8;

    /// <summary>
    /// A variable that is unset or not a whole number gives 500 drops.
    /// </summary>
    private static int Drops => int.TryParse(Environment.GetEnvironmentVariable("JACKPOT_DROPS"), CultureInfo.InvariantCulture, out var drops) ? drops : 500;

    [Fact]
    public void No_token_gets_stuck_and_the_narrow_middle_is_neither_avoided_nor_sought()
    {
        // A fixed seed makes the same falls happen on each run, so a failure can be repeated.
        var random = new Random(5);
        var hits = new int[JackpotBoard.SlotsCount];
        for (var i = 0; i < Drops; i++)
            hits[Watch(TokenFall.Any(random)).Slot]++;

        // With 500 drops each slot must get from 25 to 150 tokens, and the middle one from 35 to
        // 100.
        Assert.All(hits, hits => Assert.InRange((double)hits / Drops, 0.05, 0.3));
        Assert.InRange((double)hits[JackpotBoard.SlotsCount / 2] / Drops, 0.07, 0.2);
    }

    [Fact]
    public void A_drawn_prize_is_where_the_token_lands_within_two_to_four_seconds()
    {
        var random = new Random(7);
        for (var i = 0; i < Drops; i++)
        {
            // Goes round the slots in turn, so that all are aimed at once there are at least as
            // many drops as slots.
            var drawn = i % JackpotBoard.SlotsCount;
            var (slot, seconds) = Watch(TokenFall.Into(drawn, random));

            Assert.Equal(drawn, slot);
            Assert.InRange(seconds, 2, 4);
        }
    }

    /// <summary>Follows the token until it lies still, in the slot that it first fell into.</summary>
    private static (int Slot, float Seconds) Watch(TokenFall fall)
    {
        var landedAfter = 0f;
        for (var time = 0f; !fall.IsAtRest; time += TokenFall.StepSeconds)
        {
            Assert.True(time < LongestFall, $"The token is stuck at {fall.Position}.");
            fall.Step();
            // Moves on while no slot has been reached and then stands still, so the result is the
            // time of the fall without the settling afterwards. If the fourth step brings the
            // token into a slot, the value stays at two steps, the start of the third.
            if (fall.Slot is null)
                landedAfter = time;
        }

        // The slot noted during the fall must still be the one under the token when it rests, so a
        // token that hops over into a neighbour fails here.
        Assert.Equal(fall.Slot, JackpotBoard.SlotAt(fall.Position.X));
        return (fall.Slot!.Value, landedAfter);
    }
}
