/*
 * Decides whether the score multiplier may be offered, from the count of started games that
 * GameStartHandlerFunction raises.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ICheckGameScoreMultiplierAvailabilityFunction"/>
public sealed class CheckGameScoreMultiplierAvailabilityFunction(IPlayerPrefsRepository playerPrefs, IBrindleConfigRepository config)
    : ICheckGameScoreMultiplierAvailabilityFunction
{
    public static CheckGameScoreMultiplierAvailabilityFunction Default => new(new BrindlePlayerPrefsRepository(), new BrindleConfigRepository());

    /// <summary>
    /// The limit itself counts: with a configured 3, two started games give false and three give
    /// true.
    /// </summary>
    public bool Execute() => playerPrefs.GamesStarted >= config.GetGameStartsToScoreMultiplier();
}
