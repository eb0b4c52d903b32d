namespace Kestrova.Platform.Analytics;

/// <summary>One thing that a service was told.</summary>
public sealed record AnalyticsEvent(
    AnalyticsService Service, string Name, IReadOnlyDictionary<string, object> Args, AnalyticsKind Kind = AnalyticsKind.Event);
