using Kestrova.Engine;

namespace Kestrova.Platform.Notifications;

/// <summary>The notifications of the device that the game runs on.</summary>
public static class NotificationPlatform
{
    private static readonly GameSlot<INotificationManager> s_device = new();

    public static INotificationManager Device
    {
        get => s_device.GetOrCreate(static () => new WindowNotifications());
        set => s_device.Value = value;
    }
}
