/*
 * Assembles the two analytics listeners by asking the functions factory for one logging function
 * per event they report.
 */
using Kestrova.Zandle.Domain.Interactors.Analytics;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc />
public sealed class ZandleAnalyticsFactory(IZandleFunctionsFactory functionsFactory) : IZandleAnalyticsFactory
{
    /// <summary>
    /// Arguments are positional: the ordinary game functions come first, then the daily challenge
    /// ones, then the lightbulb ones. A new kind of event needs a creation method in the functions
    /// factory as well as a constructor argument here.
    /// </summary>
    public IGameAnalytics CreateGameAnalytics() => new GameAnalytics(
        functionsFactory.CreateLogGameStartFunction(),
        functionsFactory.CreateLogGameResumeFunction(),
        functionsFactory.CreateLogGameEndFunction(),
        functionsFactory.CreateLogGameStageCompleteFunction(),
        functionsFactory.CreateLogDailyChallengeGameStartFunction(),
        functionsFactory.CreateLogDailyChallengeGameResumeFunction(),
        functionsFactory.CreateLogDailyChallengeGameEndFunction(),
        functionsFactory.CreateLogDailyChallengeGameFailFunction(),
        functionsFactory.CreateLogDailyChallengeGameCompleteFunction(),
        functionsFactory.CreateLogLightbulbHintGetFunction(),
        functionsFactory.CreateLogLightbulbHintUseFunction());

    /// <summary>
    /// The order is complete, start, skip, step, not the order in which a tutorial runs.
    /// </summary>
    public ITutorialAnalytics CreateTutorialAnalytics() => new TutorialAnalytics(
        functionsFactory.CreateLogTutorialCompletedFunction(),
        functionsFactory.CreateLogTutorialStartFunction(),
        functionsFactory.CreateLogTutorialSkippedFunction(),
        functionsFactory.CreateLogTutorialStepCompletedFunction());
}
