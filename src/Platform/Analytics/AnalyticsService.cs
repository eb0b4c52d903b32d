namespace Kestrova.Platform.Analytics;

/// <summary>The services that hear how the game is played.</summary>
public enum AnalyticsService
{
    AppMetrics,
    Attribution,
    Cloud,
    SocialNetwork,
    Conversions,
}
