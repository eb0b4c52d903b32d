namespace Kestrova.Common.Data.Notifications;

/// <summary>What the tile game's reminders look like, and the channel that they come through.</summary>
public static class BrindleLocalNotificationsService
{
    public static void Create() => LocalNotificationsService.Create(
        new("ic_app_brindle_small", "ic_app_brindle_large", "item_notification_brindle",
            new("Play Reminder", "kestrova.brindle.notifications.native", "Sometimes reminds you to play brindle.")),
        []);
}
