using Kestrova.Engine;

namespace Kestrova.Common.Data.Notifications;

/// <summary>What is remembered about the reminders beside the reminders themselves.</summary>
public sealed class NotificationsSharedPreferences
{
    public const string IsLocalNotificationsScheduledKey = "ks-d-d-n-local-notifications-scheduled";

    public bool IsLocalNotificationsScheduled
    {
        get => Preferences.GetBool(IsLocalNotificationsScheduledKey);
        set => Preferences.SetBool(IsLocalNotificationsScheduledKey, value);
    }
}
