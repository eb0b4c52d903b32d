namespace Kestrova.Platform.Notifications;

/// <summary>Shows notifications in the game's window. The view side implements it; a test may, too.</summary>
public interface INotificationDisplay
{
    /// <summary>Whether a notification would disturb nobody now.</summary>
    bool IsFree { get; }

    void Show(LocalNotification notification);

    /// <summary>Asks whether notifications are welcome; no answer when the player takes no notice.</summary>
    Task<bool?> AskPermission();

    void DismissAll();
}
