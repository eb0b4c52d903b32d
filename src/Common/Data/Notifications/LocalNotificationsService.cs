/*
 * Plans a fixed series of reminders on the device, counted from the current time. Create makes the
 * one instance, and Initialize must run before ScheduleLocalNotifications, which throws otherwise.
 * Each planned time is checked against the quiet hours where they apply, then Schedule builds the
 * notification and hands it to the manager. Stop removes both the shown and the planned ones.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Platform.Notifications;

namespace Kestrova.Common.Data.Notifications;

/// <summary>Reminds a player who stays away to come back: up to ten times in three weeks, and never at night or in the morning.</summary>
public sealed class LocalNotificationsService
{
    private static readonly GameSlot<LocalNotificationsService> s_instance = new();

    /// <summary>How long after a start each reminder comes. The first one stands on its own.</summary>
    private static readonly TimeSpan[] s_plan = [.. new[] { 3, 24, 48, 96, 144, 216, 288, 360, 432, 504 }.Select(static hours => TimeSpan.FromHours(hours))];

    /// <summary>The same for whoever tests them.</summary>
    private static readonly TimeSpan[] s_fastPlan = [.. new[] { 1, 1.5, 2, 3, 4, 5, 6, 7, 8, 9 }.Select(TimeSpan.FromMinutes)];

    /// <summary>
    /// The time of day to which a reminder moves when it would fall into the quiet hours.
    /// </summary>
    private static readonly TimeSpan s_primeTime = new(18, 58, 0);
    private static readonly TimeSpan s_silenceTimeStart = new(22, 0, 0);
    private static readonly TimeSpan s_silenceTimeEnd = new(10, 0, 0);

    private readonly NotificationsSettings _settings;
    private readonly IReadOnlyList<NotificationMessage> _notifications;
    private readonly NotificationsSharedPreferences _sharedPreferences = new();
    private readonly string _notificationsChannelId;

    private LocalNotificationsService(NotificationsSettings settings, IReadOnlyList<NotificationMessage> notifications)
    {
        (_settings, _notifications) = (settings, notifications);
        // Without an id in the optional settings it is derived from the bundle id, so the runtime
        // configuration must be set by then. The channel and the group of each notification share
        // this id.
        _notificationsChannelId = settings.Optional?.NotificationsChannelId ?? $"{ApplicationConfig.Runtime!.AndroidBundleId}.notifications";
    }

    /// <summary>None before <see cref="Create"/>.</summary>
    public static LocalNotificationsService? Instance => s_instance.Value;

    public bool Initiailzed { get; private set; }

    private static INotificationManager Manager => NotificationPlatform.Device;

    /// <param name="notifications">They take turns. Without any, nobody is reminded.</param>
    public static void Create(NotificationsSettings settings, IReadOnlyList<NotificationMessage> notifications) =>
        s_instance.GetOrCreate(() => new(settings, notifications));

    public void Initialize()
    {
        if (Initiailzed)
        {
            Log.PublicWarning("Local notification service already initialized!");
            return;
        }

        // A manager that is already initialized keeps its channels: this one is not registered
        // then, yet the service counts as initialized.
        if (!Manager.IsInitialized)
            Manager.Initialize([CreateChannel()]);
        Initiailzed = true;
    }

    /// <summary>Plans all reminders anew, from now on.</summary>
    /// <param name="fastMode">Within minutes instead of weeks.</param>
    public void ScheduleLocalNotifications(bool fastMode)
    {
        if (!Initiailzed)
            throw new InvalidOperationException("local notification service is not initialized!");

        // Comes before the check for messages, so that an empty list still removes what was
        // planned earlier, and a repeated call does not plan reminders twice.
        Manager.CancelAll();
        if (_notifications.Count == 0)
            return;

        var now = WallClock.Now;
        var plan = fastMode ? s_fastPlan : s_plan;
        for (var number = 0; number < plan.Length; number++)
        {
            // Fast reminders ignore the quiet hours, the first normal one is dropped if it falls
            // into them, and later ones are moved. After a start at 20:00 the first would come at
            // 23:00 and is dropped, while the second stays at 20:00 the next day.
            var time = now + plan[number];
            if (fastMode)
                Schedule(number, time);
            else if (number > 0)
                Schedule(number, CorrectLaunchTime(time));
            else if (!IsBadNotificationTime(time))
                Schedule(number, time);
        }
    }

    /// <summary>Takes away the reminders that are shown.</summary>
    public void ClearAll() => Manager.DismissAll();

    /// <summary>
    /// The service stays initialized, so reminders can be planned again afterwards.
    /// </summary>
    public void Stop()
    {
        ClearAll();
        Manager.CancelAll();
        _sharedPreferences.IsLocalNotificationsScheduled = false;
    }

    /// <remarks>Whole hours count: the last one is quiet to its end.</remarks>
    private static bool IsBadNotificationTime(DateTime time) => time.Hour >= s_silenceTimeStart.Hours || time.Hour <= s_silenceTimeEnd.Hours;

    private static DateTime CorrectLaunchTime(DateTime time)
    {
        if (!IsBadNotificationTime(time))
            return time;
        // The date stays the same, so 07:00 moves forward to 18:58 and 23:30 moves back to it.
        // Only reminders at least 24 hours away come here, so moving back by about five hours at
        // most cannot put one in the past.
        var corrected = time.Date + s_primeTime;
        Log.Info($"NotificationsManager: notification time moved from {time} to {corrected}");
        return corrected;
    }

    private void Schedule(int number, DateTime time)
    {
        // When the manager creates no notification, this reminder is skipped and the rest of the
        // plan goes on.
        if (BuildDailyNativeNotificationContent(number, time) is { } notification)
            Manager.Schedule(notification);
    }

    private LocalNotification? BuildDailyNativeNotificationContent(int number, DateTime time)
    {
        if (Manager.CreateNotification() is not { } notification)
            return null;
        // The number is the place in the plan, so with three messages number 4 takes the one at
        // index 1. A dropped first reminder still uses up its turn. The list must not be empty, or
        // the remainder would divide by zero.
        var message = _notifications[number % _notifications.Count];
        (notification.Title, notification.Body) = (message.Title.ToText(), message.Message.ToText());
        (notification.Group, notification.DeliveryTime) = (_notificationsChannelId, time);
        (notification.SmallIcon, notification.LargeIcon) = (_settings.NotificationSmallIcon, _settings.NotificationLargeIcon);
        notification.Layout = _settings.NotificationLayoutResId;
        return notification;
    }

    private NotificationChannel CreateChannel() => new(
        _notificationsChannelId,
        _settings.Optional?.NotificationsChannelName ?? "Play Reminder",
        _settings.Optional?.NotificationsChannelDescription ?? "Sometimes it reminds you to play the game")
    {
        Style = NotificationStyle.Popup,
        Privacy = NotificationPrivacy.Public,
        ShowsBadge = true,
        ShowsLights = true,
        IsHighPriority = true,
    };
}
