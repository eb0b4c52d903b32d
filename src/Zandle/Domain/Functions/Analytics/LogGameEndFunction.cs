/*
 * Sends the end event with the game type, counts it in the player prefs, and repeats it under a
 * numbered name at chosen counts.
 */
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports the end of a game; the first few of a device also under numbered names.</summary>
public interface ILogGameEndFunction
{
    void Execute(GameResult gameResult);
}

/// <inheritdoc />
public sealed class LogGameEndFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogGameEndFunction
{
    private static readonly int[] s_trackedCounterValues = [2, 3, 4, 7];

    public void Execute(GameResult gameResult)
    {
        var eventName = AnalyticsEventsRepository.GetGameEndEventName();
        var args = new Dictionary<string, object> { [AnalyticsEventsRepository.GetGameTypeArgName()] = GameType(gameResult.IsDailyChallengeGame) };
        LogRegularEvent(eventName, args);
        // Counting comes before reading, so the count includes this game: the third end also goes
        // out with the prefix "3_", while the first has no numbered twin.
        PlayerPrefsRepository.AccumulateEvent(eventName);
        var count = PlayerPrefsRepository.GetEventsCount(eventName);
        if (s_trackedCounterValues.Contains(count))
            LogRegularEvent($"{count}_{eventName}", args);
    }
}
