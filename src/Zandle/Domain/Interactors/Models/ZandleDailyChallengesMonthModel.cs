/*
 * Builds the game properties for a day of the month calendar, which the base class asks for
 * through CreateGameProperties.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Functions;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Gives each day of the month the score that completes it.</summary>
public sealed class ZandleDailyChallengesMonthModel(
    IGetDailyChallengeTargetScoreFunction getDailyChallengeTargetScoreFunction, IDailyChallengesRepository dailyChallengesRepository)
    : DailyChallengesMonthModel<DailyChallengeGameProperties>(dailyChallengesRepository)
{
    /// <summary>
    /// The day's id is used twice, to name the game and to get its target score, so both belong to
    /// the same day.
    /// </summary>
    protected override DailyChallengeGameProperties CreateGameProperties(DailyChallengeDay dailyChallengeDay) =>
        new(dailyChallengeDay.Id, getDailyChallengeTargetScoreFunction.Execute(dailyChallengeDay.Id));
}
