namespace Kestrova.Platform.Notifications;

/// <summary>Keeps notifications until they are due, and shows them when the player allows it.</summary>
public interface INotificationManager
{
    bool IsInitialized { get; }

    /// <summary>Call it once, before anything else.</summary>
    void Initialize(IReadOnlyList<NotificationChannel> channels);

    /// <summary>An empty one to fill in; none before <see cref="Initialize"/>.</summary>
    LocalNotification? CreateNotification();

    void Schedule(LocalNotification notification);

    /// <summary>Forgets everything that is not due yet.</summary>
    void CancelAll();

    /// <summary>Takes away what is shown.</summary>
    void DismissAll();
}
