using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Notifications;

namespace Kestrova.Common.Presentation.UI.Widgets.Notifications;

/// <summary>Shows the device's notifications as cards over the game, but never while a dialog is read or an ad is seen.</summary>
/// <param name="quietScenes">The screens that are not to be disturbed.</param>
public sealed class NotificationDisplay(IReadOnlyCollection<string> quietScenes) : INotificationDisplay
{
    private NotificationCard? _card;

    /// <summary>The card on the screen, if any.</summary>
    public NotificationCard? Card => _card is { IsDestroyed: false } ? _card : null;

    public bool IsFree => Card is null
        && Clock.TimeScale > 0
        && SceneManager.Instance.GetTopNode() is { IsDialog: false, ActiveTransaction: TransactionVariant.None } top
        && !quietScenes.Contains(top.Endpoint);

    /// <summary>Has the device show its notifications here.</summary>
    public static void Install(params IReadOnlyCollection<string> quietScenes)
    {
        if (NotificationPlatform.Device is WindowNotifications device)
            device.Display = new NotificationDisplay(quietScenes);
    }

    public void Show(LocalNotification notification) =>
        _card = NotificationCard.Show(notification.Title, notification.Body, $"Images/{notification.LargeIcon}");

    public Task<bool?> AskPermission() =>
        (_card = NotificationCard.Ask(StringId.NotificationsPermissionMessage)).Answer;

    public void DismissAll() => Card?.Leave();
}
