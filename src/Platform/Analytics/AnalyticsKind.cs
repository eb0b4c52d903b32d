namespace Kestrova.Platform.Analytics;

/// <summary>What a service can be told.</summary>
public enum AnalyticsKind
{
    Event,

    /// <summary>The player opened the game or came back to it.</summary>
    Activation,

    /// <summary>Something lasting about the player, as the argument "value".</summary>
    UserProperty,
    Purchase,
    AdRevenue,
}
