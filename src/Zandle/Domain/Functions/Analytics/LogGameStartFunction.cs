/*
 * Sends the start event with the game type as its argument; GameAnalytics calls it for new games
 * of both types, but not for restored ones.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a new game.</summary>
public interface ILogGameStartFunction
{
    void Execute(bool dailyChallengeGame);
}

/// <inheritdoc />
public sealed class LogGameStartFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogGameStartFunction
{
    public void Execute(bool dailyChallengeGame) => LogRegularEvent(
        AnalyticsEventsRepository.GetGameStartEventName(), new() { [AnalyticsEventsRepository.GetGameTypeArgName()] = GameType(dailyChallengeGame) });
}
