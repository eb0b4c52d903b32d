using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that the tutorial was played to its end.</summary>
public interface ILogTutorialCompleteFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogTutorialCompleteFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogTutorialCompleteFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetTutorialCompleteEventName());
}
