/*
 * Declares the creation methods for single-purpose operations, which the analytics and interactors
 * factories collect and pass to the objects they build. Most of them log one kind of game or
 * tutorial event; the others authorize a user, work out targets or prepare holiday content.
 */
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Presentation.DI;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes the game's single operations, a new one on each call.</summary>
public interface IZandleFunctionsFactory : ICommonFunctionsFactory
{
    IGetDailyChallengeTargetScoreFunction CreateGetDailyChallengeTargetScoreFunction();

    INimbalAuthorizationFunction<ZandleUser> CreateNimbalAuthorizationFunction();

    /// <summary>
    /// The method says Completed where the returned type says Complete; the skip and step methods
    /// differ from their types in the same way, so search for both spellings.
    /// </summary>
    ILogTutorialCompleteFunction CreateLogTutorialCompletedFunction();

    ILogTutorialStartFunction CreateLogTutorialStartFunction();

    ILogTutorialSkipFunction CreateLogTutorialSkippedFunction();

    ILogTutorialStepCompleteFunction CreateLogTutorialStepCompletedFunction();

    ILogGameStartFunction CreateLogGameStartFunction();

    ILogGameResumeFunction CreateLogGameResumeFunction();

    ILogGameEndFunction CreateLogGameEndFunction();

    ILogGameStageCompleteFunction CreateLogGameStageCompleteFunction();

    ILogDailyChallengeGameCompleteFunction CreateLogDailyChallengeGameCompleteFunction();

    ILogDailyChallengeGameFailFunction CreateLogDailyChallengeGameFailFunction();

    ILogDailyChallengeGameStartFunction CreateLogDailyChallengeGameStartFunction();

    ILogDailyChallengeGameResumeFunction CreateLogDailyChallengeGameResumeFunction();

    ILogDailyChallengeGameEndFunction CreateLogDailyChallengeGameEndFunction();

    ILogLightbulbHintUseFunction CreateLogLightbulbHintUseFunction();

    ILogLightbulbHintGetFunction CreateLogLightbulbHintGetFunction();

    /// <summary>
    /// The returned type is the journey target function, although the method name speaks of game
    /// properties; the journey model receives it.
    /// </summary>
    IJourneyGameTargetFunction CreateJourneyGamePropertiesFunction();

    IInitializeHolidayEventContentHolderFunction CreateInitializeHolidayEventContentHolderFunction();
}
