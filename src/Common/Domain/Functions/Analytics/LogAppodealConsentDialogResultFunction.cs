/*
 * Sends the player's answer, yes or no, as an argument of one event. The base class adds the
 * session's number to the same dictionary and skips services that are missing; app-metrics gets
 * nothing.
 */
namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports whether the player agreed to personalized ads.</summary>
public interface ILogAppodealConsentDialogResultFunction
{
    void Execute(bool personalizedAdsEnabled);
}

/// <inheritdoc />
public sealed class LogAppodealConsentDialogResultFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogAppodealConsentDialogResultFunction
{
    public void Execute(bool personalizedAdsEnabled) => LogRegularEvent(
        AnalyticsEventsRepository.GetAppodealConsentDialogResultEventName(),
        new() { [AnalyticsEventsRepository.GetPersonalizedAdsEnabledArgName()] = personalizedAdsEnabled });
}
