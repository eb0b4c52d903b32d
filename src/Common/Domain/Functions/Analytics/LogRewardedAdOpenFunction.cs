namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player watches an ad for a reward.</summary>
public interface ILogRewardedAdOpenFunction
{
    void Execute(string? placement);
}

/// <inheritdoc />
public sealed class LogRewardedAdOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogRewardedAdOpenFunction
{
    public void Execute(string? placement) => LogRegularEvent(
        AnalyticsEventsRepository.GetRewardedAdOpenEventName(), new() { [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty });
}
