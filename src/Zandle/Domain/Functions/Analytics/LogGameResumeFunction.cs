/*
 * Sends the resume event with the game type as its argument; GameAnalytics calls it for restored
 * games, daily challenges included, which get a second report of their own.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that a game goes on.</summary>
public interface ILogGameResumeFunction
{
    void Execute(bool dailyChallengeGame);
}

/// <inheritdoc />
public sealed class LogGameResumeFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogGameResumeFunction
{
    public void Execute(bool dailyChallengeGame) => LogRegularEvent(
        AnalyticsEventsRepository.GetGameResumeEventName(), new() { [AnalyticsEventsRepository.GetGameTypeArgName()] = GameType(dailyChallengeGame) });
}
