/*
 * Builds one name and one set of arguments for a cleared stage and hands them to three receivers
 * in turn.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a cleared stage, also as a conversion.</summary>
public interface ILogGameStageCompleteFunction
{
    void Execute(int stage, bool isDcGame);
}

/// <inheritdoc />
public sealed class LogGameStageCompleteFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogGameStageCompleteFunction
{
    public void Execute(int stage, bool isDcGame)
    {
        var eventName = AnalyticsEventsRepository.GetGameStageCompleteEventName();
        var args = new Dictionary<string, object>
        {
            [AnalyticsEventsRepository.GetStageArgName()] = stage,
            [AnalyticsEventsRepository.GetIsDailyChallengeGameArgName()] = isDcGame,
        };
        LogRegularEvent(eventName, args);
        LogAppmetricaEvent(eventName, args);
        // The Facebook repository may be null; the conversion is then skipped, while the two
        // reports above have already gone out.
        FacebookRepository?.LogConversionEvent(eventName, args);
    }
}
