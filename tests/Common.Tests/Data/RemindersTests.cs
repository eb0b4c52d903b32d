/*
 * Checks on which days and hours local reminders are planned, how fast mode draws them together,
 * and how the plan outlives a restart. `Plan` stops the clock at a given start, installs a fresh
 * `WindowNotifications` as the device and schedules; the tests then read the device's `Pending`
 * list. The clock and the device are static, so what a test sets there reaches beyond its own
 * instance.
 */
using System.Globalization;
using Kestrova.Common.Data.Notifications;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Notifications;

namespace Kestrova.Common.Tests.Data;

public sealed class RemindersTests : IDisposable
{
    /// <summary>
    /// The nine days after a start on 12-01: gaps of one day, then two, then three, up to 12-22,
    /// which is 21 days on.
    /// </summary>
    private const string Following = "12-02 12-03 12-05 12-07 12-10 12-13 12-16 12-19 12-22";

    private readonly HeadlessHost _host = new();

    public void Dispose()
    {
        // Without this, later tests in the same process would go on reading the stopped clock.
        WallClock.Source = TimeProvider.System;
        _host.Dispose();
    }

    /// <summary>
    /// Starts at 12:00 and 08:00 get an extra reminder three hours later; for 07:30, 20:00 and
    /// 22:15 that would be 10:30, 23:00 and 01:15, and none comes. The following days keep the hour
    /// of a 12:00 or 20:00 start, while the other starts move to 18:58.
    /// </summary>
    [Theory]
    [InlineData("12:00", "12-01 15:00", "12:00")]
    [InlineData("08:00", "12-01 11:00", "18:58")]
    [InlineData("07:30", null, "18:58")]
    [InlineData("20:00", null, "20:00")]
    [InlineData("22:15", null, "18:58")]
    public void Reminders_come_by_day_for_three_weeks(string start, string? first, string hour)
    {
        var device = Plan(start, fastMode: false);

        string[] expected = [.. first is null ? [] : new[] { first }, .. Following.Split(' ').Select(day => $"{day} {hour}")];
        Assert.Equal(expected, device.Pending.Select(static reminder => reminder.DeliveryTime!.Value.ToString("MM-dd HH:mm", CultureInfo.InvariantCulture)));
        // The last reminder carries the second message, whether the list holds ten entries or
        // nine.
        Assert.Equal(StringId.Notification_Message_Day_1.ToText(), device.Pending[^1].Body);
    }

    [Fact]
    public void Testers_see_them_within_minutes_at_any_hour()
    {
        var device = Plan("23:00", fastMode: true);

        // Ten and not twenty: the second scheduling in `Plan` replaces the first. The 23:00 start
        // also keeps its early reminders here, one minute on and then every half minute.
        Assert.Equal(10, device.Pending.Count);
        Assert.Equal([new(23, 1), new(23, 1, 30), new(23, 2)], device.Pending.Take(3).Select(static reminder => TimeOnly.FromDateTime(reminder.DeliveryTime!.Value)));
    }

    [Fact]
    public void What_was_planned_survives_the_end_and_a_damaged_file_is_set_aside()
    {
        Plan("12:00", fastMode: false);
        _host.Run(3);
        var file = PlayerData.PathOf("notifications.json");
        // The file may appear a little after the run, so this waits up to five seconds; if it
        // never comes, the count below fails.
        SpinWait.SpinUntil(() => File.Exists(file), 5000);

        Assert.Equal(10, Restarted().Pending.Count);

        // JSON cut off inside an object cannot be parsed, so the next start comes up empty and the
        // file is kept under a new name.
        File.WriteAllText(file, "{ \"Pending\": [ {");
        Assert.Empty(Restarted().Pending);
        Assert.Single(Directory.GetFiles(PlayerData.Folder, "notifications.json.damaged-*"));

        static WindowNotifications Restarted()
        {
            var device = new WindowNotifications();
            device.Initialize([]);
            return device;
        }
    }

    /// <summary>Plans twice, as at two starts in a row.</summary>
    private static WindowNotifications Plan(string start, bool fastMode)
    {
        // The `Z` and the clock's UTC local zone keep the expected hours independent of the
        // machine's time zone.
        WallClock.Source = new StoppedClock(DateTimeOffset.Parse($"2026-12-01T{start}Z", CultureInfo.InvariantCulture));
        var device = new WindowNotifications();
        NotificationPlatform.Device = device;
        NotificationMessage[] messages = [new(StringId.GameTitle, StringId.Notification_Message_Day_0), new(StringId.GameTitle, StringId.Notification_Message_Day_1)];
        LocalNotificationsService.Create(new("small", "large", "layout", new("Reminders", "reminders", "")), messages);
        var reminders = LocalNotificationsService.Instance!;
        // Scheduling is refused until `Initialize` has run, so the order of these calls matters.
        Assert.Throws<InvalidOperationException>(() => reminders.ScheduleLocalNotifications(fastMode));
        reminders.Initialize();
        reminders.ScheduleLocalNotifications(fastMode);
        reminders.ScheduleLocalNotifications(fastMode);
        return device;
    }

    private sealed class StoppedClock(DateTimeOffset now) : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => now;
    }
}
