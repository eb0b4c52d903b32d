namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Reminds the player to come back.</summary>
public interface INotificationsRepository
{
    /// <summary>Never fails: what does not work is logged.</summary>
    Task Initialize();

    /// <summary>Replaces all reminders planned before.</summary>
    /// <param name="fastMode">Within minutes, for testing.</param>
    void ScheduleLocalNotifications(bool fastMode);
}
