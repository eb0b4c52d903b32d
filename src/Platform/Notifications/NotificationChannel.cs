namespace Kestrova.Platform.Notifications;

/// <summary>A kind of notification, which the player may allow or silence as one.</summary>
public sealed record NotificationChannel(string Id, string Name, string Description)
{
    public NotificationStyle Style { get; init; }

    public NotificationPrivacy Privacy { get; init; }

    public bool ShowsBadge { get; init; }

    public bool ShowsLights { get; init; }

    public bool Vibrates { get; init; }

    public bool IsHighPriority { get; init; }

    public IReadOnlyList<int>? VibrationPattern { get; init; }
}

/// <summary>How loudly a notification comes.</summary>
public enum NotificationStyle
{
    None,
    NoSound,
    Default,
    Popup,
}

/// <summary>Who may read it on a locked screen.</summary>
public enum NotificationPrivacy
{
    Secret,
    Private,
    Public,
}
