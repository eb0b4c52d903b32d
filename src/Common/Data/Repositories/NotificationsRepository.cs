/*
 * Sets up local notifications first and remote ones after them, and passes scheduling on to the
 * local service.
 */
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Notifications;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class NotificationsRepository : INotificationsRepository
{
    public async Task Initialize()
    {
        try
        {
            LocalNotificationsService.Instance!.Initialize();
            LocalNotificationsService.Instance.ClearAll();
            await FirebaseService.Instance!.InitializeRemoteNotifications();
        }
        catch (Exception exception)
        {
            // A failure ends here and the task still completes normally; one in the local steps
            // also skips the remote set-up.
            Log.Error(exception);
        }
    }

    public void ScheduleLocalNotifications(bool fastMode) => LocalNotificationsService.Instance!.ScheduleLocalNotifications(fastMode);
}
