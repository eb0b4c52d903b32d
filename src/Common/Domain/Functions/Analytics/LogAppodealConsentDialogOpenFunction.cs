namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player is asked about personalized ads.</summary>
public interface ILogAppodealConsentDialogOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogAppodealConsentDialogOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogAppodealConsentDialogOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetAppodealConsentDialogOpenEventName());
}
