/*
 * Checks what a new board is dealt from: the digits of each generator, the leftover pairs per
 * difficulty, the effect of the pairing chance, that chance stage by stage, and the daily target
 * score. The random sources passed in have fixed seeds, which keeps the checks over hundreds of
 * deals repeatable.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Tests.Domain;

public class DealTests
{
    /// <summary>
    /// On 9 columns this fills three rows and eight cells of a fourth. Being odd, it always leaves
    /// at least one digit without a partner.
    /// </summary>
    private const int Length = 35;

    public static TheoryData<INumbersGenerator> Generators
    {
        get
        {
            // Shared by four of the generators, so what one deals depends on the draws made before
            // it.
            var random = new Random(4);
            INumbersLinearGenerator rows = new NumbersLinearGenerator(0.2f, 0.2f, generateByRows: true, random);
            INumbersLinearGenerator columns = new NumbersLinearGenerator(0.2f, 0.2f, generateByRows: false, random);
            INumbersBlocksGenerator blocks = new NumbersBlocksGenerator(0.2f, 0.2f, 0.2f, random);
            var brain = new BrainNumbersGenerator(random);
            rows.SetColumnsCount(9);
            columns.SetColumnsCount(9);
            blocks.SetColumnsCount(9);
            brain.SetColumnsCount(9);
            return new(rows, columns, blocks, brain, new NormalDistributionNumbersGenerator());
        }
    }

    [Theory]
    [MemberData(nameof(Generators), DisableDiscoveryEnumeration = true)]
    public void Every_deal_has_the_asked_number_of_digits_from_one_to_nine(INumbersGenerator generator)
    {
        for (var deal = 0; deal < 200; deal++)
        {
            var digits = generator.Execute(1, 9, Length);
            Assert.Equal(Length, digits.Count);
            Assert.All(digits, digit => Assert.InRange(digit, 1, 9));
        }
    }

    [Theory]
    [InlineData(BrainNumbersDifficulty.Easy, 1)]
    [InlineData(BrainNumbersDifficulty.Normal, 3)]
    [InlineData(BrainNumbersDifficulty.Hard, 5)]
    public void The_difficulty_sets_how_many_pairs_leave_a_digit_over(BrainNumbersDifficulty difficulty, int oddPairs)
    {
        var generator = new BrainNumbersGenerator(new Random(5));
        generator.SetColumnsCount(9);
        generator.SetDifficuly(difficulty);

        for (var deal = 0; deal < 300; deal++)
        {
            var digits = generator.Execute(1, 9, Length);
            // Digits that are equal or add up to 10 share a key: 3 and 7 both give 3, and 5 stands
            // alone, which makes five groups. A group with an odd count leaves one digit over. As
            // 35 is odd, the number of such groups is odd too, which fits the expected 1, 3 and 5.
            Assert.Equal(oddPairs, digits.CountBy(digit => Math.Min(digit, 10 - digit)).Count(pair => pair.Value % 2 == 1));
        }
    }

    [Fact]
    public void A_higher_chance_deals_more_pairs()
    {
        // Both counts start from the same seed, so only the chance differs, and the factor of 1.5
        // asks for a clear gap.
        Assert.True(CountPairs(1) > CountPairs(0.01f) * 1.5);

        static int CountPairs(float chance)
        {
            var generator = new NumbersLinearGenerator(chance, chance, generateByRows: true, new Random(6));
            generator.SetColumnsCount(9);
            var pairs = 0;
            for (var deal = 0; deal < 200; deal++)
            {
                var board = Boards.Create(9);
                board.SetNumbers(generator.Execute(1, 9, Length));
                pairs += board.FindAllNumbersPairsWithSum(10, 0, 4).Count;
            }

            return pairs;
        }
    }

    [Theory]
    [InlineData(0f, 0f, false, 0, 0, false, new[] { 0.2f, 0.15f, 0.1f, 0.2f, 0.15f })]
    [InlineData(0f, 0.5f, false, 0, 0, false, new[] { 0.2f, 0.1f, 0.05f, 0.08f, 0.05f })]
    [InlineData(0f, 0f, true, 0, 0, false, new[] { 0.2f })]
    [InlineData(0f, 0f, true, 3, 4, false, new[] { 0.5714f, 0.4286f, 0.2857f })]
    [InlineData(0f, 0f, true, 3, 8, false, new[] { 0.4f })]
    [InlineData(10f, 0f, false, 9, 0, false, new[] { 0.01f })]
    [InlineData(0f, 0f, true, 9, 9, true, new[] { 1f, 1f })]
    public void The_chance_of_pairs_follows_the_stage_and_the_players_experience(
        float playedCoefficient, float stageCoefficient, bool isAdaptive, int gamesPlayed, int maxStage, bool easyMode, float[] chances)
    {
        var player = new TestPlayer
        {
            GamesPlayedCoefficient = playedCoefficient,
            StageCoefficient = stageCoefficient,
            IsAdaptive = isAdaptive,
        };
        player.Prefs.GamesPlayed = gamesPlayed;
        player.Prefs.MaxCompletedStage = maxStage;
        player.Prefs.GameEasyMode = easyMode;
        var dealer = new StartBoardDealer(new Random(7));
        dealer.Initialize(player, player.Prefs, GameProperties.DefaultBoardColumnsCount);

        // Stages count from 1, so chances[0] belongs to stage 1. With a stage coefficient of 0.5,
        // the expected values are those of the first case divided by 1 + 0.5 × (stage − 1): stage
        // 4 gives 0.2 / 2.5 = 0.08. In the adaptive case with 3 games and a best stage of 4 they
        // are 4/7, 3/7 and 2/7, and easy mode expects 1 at each stage.
        for (var stage = 1; stage <= chances.Length; stage++)
            Assert.Equal(chances[stage - 1], dealer.GetNumbersMatchingProbability(stage), 0.0001f);
    }

    [Fact]
    public void The_daily_target_swings_twice_a_month()
    {
        var function = new GetDailyChallengeTargetScoreFunction();
        // Fifteen values that run down to 400 around the middle and up to 550, so June's 30 days
        // hold them exactly twice.
        int[] half = [540, 520, 490, 460, 430, 410, 400, 400, 410, 430, 460, 490, 520, 540, 550];

        var june = Enumerable.Range(1, 30).Select(day => function.Execute(new(2024, 6, day)));

        Assert.Equal([.. half, .. half], june);
        // With a fixed period of 15 days, 31 July would be back at 540. The expected 550 shows
        // that the swing is fitted to the length of the month and peaks on its last day.
        Assert.Equal((540, 550), (function.Execute(new(2024, 7, 1)), function.Execute(new(2024, 7, 31))));
    }
}
