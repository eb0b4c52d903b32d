/*
 * Sets up the puzzle's reminders by handing resource names and seven messages, each under the
 * game's title, to the common notification service.
 */
using Kestrova.Common.Data.Notifications;
using Kestrova.Core.Localizations;

namespace Kestrova.Zandle.Data.Notifications;

/// <summary>What the puzzle's reminders say and look like.</summary>
public static class ZandleLocalNotificationsService
{
    /// <summary>
    /// Create passes these on in this order, Day_0 first. They are text ids, so no language is
    /// fixed here.
    /// </summary>
    private static readonly StringId[] s_messages =
    [
        StringId.Notification_Message_Day_0,
        StringId.Notification_Message_Day_1,
        StringId.Notification_Message_Day_2,
        StringId.Notification_Message_Day_3,
        StringId.Notification_Message_Day_4,
        StringId.Notification_Message_Day_5,
        StringId.Notification_Message_Day_6,
    ];

    public static void Create() => LocalNotificationsService.Create(
        new("ic_app_zd_small", "ic_app_zd_large", "item_notification_zd"),
        [.. s_messages.Select(static message => new NotificationMessage(StringId.GameTitle, message))]);
}
