namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports an ad under a name of its own, and counts it on the device if that is wanted.</summary>
public interface ILogCustomAdEventFunction
{
    void Execute(string eventName, bool isCumulative);
}

/// <inheritdoc />
public sealed class LogCustomAdEventFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogCustomAdEventFunction
{
    public void Execute(string eventName, bool isCumulative)
    {
        LogRegularEvent(eventName);
        if (isCumulative)
            PlayerPrefsRepository.AccumulateEvent(eventName);
    }
}
