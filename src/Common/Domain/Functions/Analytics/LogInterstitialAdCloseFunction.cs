/*
 * Sends one closing event, with the ad's placement, to the regular services and then to
 * app-metrics.
 */
namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that such an ad was closed.</summary>
public interface ILogInterstitialAdCloseFunction
{
    void Execute(string? placement);
}

/// <inheritdoc />
public sealed class LogInterstitialAdCloseFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogInterstitialAdCloseFunction
{
    public void Execute(string? placement)
    {
        var args = new Dictionary<string, object> { [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty };
        // Must come first: it adds the session's number to the shared args, which the app-metrics
        // call does not do itself.
        LogRegularEvent(AnalyticsEventsRepository.GetInterstitialAdCloseEventName(), args);
        LogAppmetricaEvent(AnalyticsEventsRepository.GetInterstitialAdCloseEventName(), args);
    }
}
