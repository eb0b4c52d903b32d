namespace Kestrova.Common.Data.Notifications;

/// <summary>How a game's reminders look, and the channel that they come through.</summary>
/// <param name="Optional">Without it the channel has a name of its own.</param>
public sealed record NotificationsSettings(
    string NotificationSmallIcon, string NotificationLargeIcon, string NotificationLayoutResId, NotificationsSettings.OptionalSettings? Optional = null)
{
    public sealed record OptionalSettings(string NotificationsChannelName, string NotificationsChannelId, string NotificationsChannelDescription);
}
