/*
 * Turns the result of a daily challenge that missed its target into one event with the percentage
 * reached.
 */
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports how much of a daily challenge was reached, in percent.</summary>
public interface ILogDailyChallengeGameFailFunction
{
    void Execute(GameResult gameResult);
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameFailFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogDailyChallengeGameFailFunction
{
    public void Execute(GameResult gameResult)
    {
        // Multiplying by a float first avoids integer division, and the cast drops the fraction:
        // 399 of 400 gives 99, not 100.
        var progress = (int)(gameResult.FinalScore * 100f / gameResult.DailyChallengeGameProperties.TargetScore);
        LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameFailEventName(), new() { [AnalyticsEventsRepository.GetProgressArgName()] = progress });
    }
}
