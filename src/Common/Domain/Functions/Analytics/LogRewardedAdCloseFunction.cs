/*
 * Sends the closing of a rewarded ad, with its placement and success, to the regular services and
 * then to app-metrics.
 */
namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that such an ad was closed, and whether its reward was earned.</summary>
public interface ILogRewardedAdCloseFunction
{
    void Execute(string? placement, bool success);
}

/// <inheritdoc />
public sealed class LogRewardedAdCloseFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogRewardedAdCloseFunction
{
    public void Execute(string? placement, bool success)
    {
        var args = new Dictionary<string, object>
        {
            [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty,
            [AnalyticsEventsRepository.GetSuccessArgName()] = success,
        };
        // Puts the session's number into args before app-metrics gets the same dictionary; in the
        // reverse order that event would go out without it.
        LogRegularEvent(AnalyticsEventsRepository.GetRewardedAdCloseEventName(), args);
        LogAppmetricaEvent(AnalyticsEventsRepository.GetRewardedAdCloseEventName(), args);
    }
}
