namespace Kestrova.Platform.Notifications;

/// <summary>Something that the player is to be told, now or later.</summary>
public sealed class LocalNotification
{
    public string Title { get; set; } = "";

    public string Body { get; set; } = "";

    /// <summary>The id of its channel.</summary>
    public string Group { get; set; } = "";

    /// <summary>In the player's own time; none stands for at once.</summary>
    public DateTime? DeliveryTime { get; set; }

    public string SmallIcon { get; set; } = "";

    public string LargeIcon { get; set; } = "";

    public string Layout { get; set; } = "";
}
