/*
 * Turns a stage number into the digits of its starting board. Initialize copies the settings and
 * the player's record once and has to run before any deal. GetStartBoardNumbers then computes a
 * matching probability for the stage and hands it to the configured generator. The linear
 * generator is also the fallback when the brain generator fails. All three generators are kept
 * between deals and draw from the same Random.
 */
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Deals the board of each stage, as easy as the stage and the player's experience ask for.</summary>
internal sealed class StartBoardDealer(Random random)
{
    /// <summary>
    /// The floor for the probability, both as configured and as computed. The generators are also
    /// created with it, but the linear and blocks ones get their real values before each deal.
    /// </summary>
    private const float MinNumbersMatchingProbability = 0.01f;

    /// <summary>
    /// Walked through in a circle of four: stages 1 to 4 are Easy, Normal, Hard, Normal, and stage
    /// 5 is Easy again.
    /// </summary>
    private static readonly BrainNumbersDifficulty[] s_brainDifficulties =
        [BrainNumbersDifficulty.Easy, BrainNumbersDifficulty.Normal, BrainNumbersDifficulty.Hard, BrainNumbersDifficulty.Normal];

    private readonly NumbersBlocksGenerator _blocksGenerator =
        new(MinNumbersMatchingProbability, MinNumbersMatchingProbability, MinNumbersMatchingProbability, random);

    private readonly NumbersLinearGenerator _linearGenerator =
        new(MinNumbersMatchingProbability, MinNumbersMatchingProbability, generateByRows: true, random);

    private readonly BrainNumbersGenerator _brainGenerator = new(random);

    private NumbersGenerationAlgorithmVariant _numbersGenerationAlgorithmVariant;
    private float _startNumbersMatchingProb;
    private float _gamesPlayedDifficultyCoefficient;
    private float _stageDifficultyCoefficient;
    private float _gamesPlayed;
    private float _difficultyFactor;
    private bool _easyMode;

    /// <summary>Fixes the difficulty for the whole game.</summary>
    public void Initialize(IZandleConfigRepository config, IZandlePlayerPrefsRepository prefs, int columnsCount)
    {
        _startNumbersMatchingProb = Math.Max(MinNumbersMatchingProbability, config.GetStartNumbersMatchingProbability());
        _numbersGenerationAlgorithmVariant = config.GetNumbersGenerationAlgorithm();
        _gamesPlayedDifficultyCoefficient = config.GetGamesPlayedDifficultyCoefficient();
        _stageDifficultyCoefficient = config.GetGameStageDifficultyCoefficient();
        // Read once, so a game counted while this one is running doesn't change its later stages.
        _gamesPlayed = prefs.GamesPlayed;
        _difficultyFactor = GetDifficultyFactor(config, prefs);
        _easyMode = prefs.GameEasyMode;

        // All three need the width, whatever the variant, because a brain deal can fall back to
        // the linear generator.
        _blocksGenerator.SetColumnsCount(columnsCount);
        _linearGenerator.SetColumnsCount(columnsCount);
        _brainGenerator.SetColumnsCount(columnsCount);
    }

    public List<int> GetStartBoardNumbers(GameProperties properties, int stage)
    {
        var probability = GetNumbersMatchingProbability(stage);
        Log.PublicInfo($"GameModel: board numbers {_numbersGenerationAlgorithmVariant}: prob {probability}");
        return _numbersGenerationAlgorithmVariant switch
        {
            NumbersGenerationAlgorithmVariant.Linear => DealLinear(properties, probability),
            NumbersGenerationAlgorithmVariant.Brain => DealBrain(properties, probability, stage),
            _ => DealBlocks(properties, probability),
        };
    }

    /// <summary>The chance that a dealt digit pairs with a neighbour.</summary>
    public float GetNumbersMatchingProbability(int stage)
    {
        if (_easyMode)
            return 1;

        // Stage 1 has passed none; 0 or less is treated like stage 1.
        var passed = Math.Max(0, stage - 1);
        // Example: start 0.6, 10 games at 0.05 and stage 3 at 0.1 per stage give 0.5 + 1 + 0.2 =
        // 1.7, so 0.6 / 1.7 is about 0.35. Stage 3 halves that to about 0.18.
        var experience = (_gamesPlayed * _gamesPlayedDifficultyCoefficient) + 1 + (_stageDifficultyCoefficient * passed);
        // The divisor is at least 1, so negative coefficients can't lift the probability above the
        // configured start.
        var probability = _startNumbersMatchingProb / Math.Max(1, experience);
        // A wave of three stages on top of the slow decline: stage 1 in full, stage 2 at 0.75,
        // stage 3 at 0.5, stage 4 in full again.
        probability *= (passed % 3) switch
        {
            1 => 0.75f,
            2 => 0.5f,
            _ => 1,
        };
        // The factor is a divisor, so a smaller one makes the board easier: 0.18 with a factor of
        // 0.5 becomes 0.36.
        return Math.Max(MinNumbersMatchingProbability, probability / _difficultyFactor);
    }

    /// <summary>
    /// Gives 1, no help, before the first counted game or when the setting is off. Otherwise
    /// players whose best stage is 5 or lower get 0.35, those at 6 to 10 get 0.5, and the rest 1.
    /// </summary>
    private static float GetDifficultyFactor(IZandleConfigRepository config, IZandlePlayerPrefsRepository prefs)
    {
        if (prefs.GamesPlayed < 1 || !config.IsAdaptiveDifficultyEnabled())
            return 1;

        return prefs.MaxCompletedStage switch
        {
            < 6 => 0.35f,
            < 11 => 0.5f,
            _ => 1,
        };
    }

    private static List<int> Deal(INumbersGenerator generator, GameProperties properties) =>
        generator.Execute(properties.BoardMinNumber, properties.BoardMaxNumber, properties.StartBoardNumbersCount);

    private List<int> DealLinear(GameProperties properties, float probability)
    {
        _linearGenerator.SetProbabilities(probability, probability);
        return Deal(_linearGenerator, properties);
    }

    private List<int> DealBlocks(GameProperties properties, float probability)
    {
        _blocksGenerator.SetProbabilities(probability, probability, probability);
        return Deal(_blocksGenerator, properties);
    }

    /// <summary>
    /// The difficulty comes from the stage alone; the probability serves only the fallback. A
    /// failure is logged and the player still gets a board, dealt by the linear generator.
    /// </summary>
    private List<int> DealBrain(GameProperties properties, float probability, int stage)
    {
        try
        {
            _brainGenerator.SetDifficuly(s_brainDifficulties[Math.Max(0, stage - 1) % s_brainDifficulties.Length]);
            return Deal(_brainGenerator, properties);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            return DealLinear(properties, probability);
        }
    }
}
