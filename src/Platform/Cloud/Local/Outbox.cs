using System.Collections.Concurrent;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// Sends the device's queued writes in order. A batch leaves the queue when the server has answered; without a way to
/// the server it waits, also over a restart.
/// </summary>
internal sealed class Outbox(LocalCloud cloud)
{
    private static readonly TimeSpan s_retryPause = TimeSpan.FromMilliseconds(250);

    private readonly ConcurrentDictionary<Guid, TaskCompletionSource> _waiting = [];
    private readonly Lock _lock = new();
    private bool _isSending;
    private bool _hasNews;

    public async Task Add(PendingBatch batch)
    {
        var answer = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        _waiting[batch.Id] = answer;
        cloud.Device.Update(device => device.Pending.Add(batch));

        // Stored at once, however long the way to the server is closed: a game that ends now sends it at its next start.
        await Task.Run(cloud.Device.Save).ConfigureAwait(false);
        Send();
        await answer.Task.ConfigureAwait(false);
    }

    public void Send()
    {
        lock (_lock)
        {
            _hasNews = true;
            if (_isSending)
                return;
            _isSending = true;
        }

        Task.Run(SendAll).Forget();
    }

    private async Task SendAll()
    {
        while (HasNews())
        {
            while (Next() is var (session, batch))
                await Send(session, batch).ConfigureAwait(false);
        }
    }

    private bool HasNews()
    {
        lock (_lock)
        {
            _isSending = _hasNews;
            _hasNews = false;
            return _isSending;
        }
    }

    /// <summary>Writes of another account wait until that account is back.</summary>
    private (StoredSession Session, PendingBatch Batch)? Next() => cloud.Device.Read(device =>
        !cloud.IsClosed && device.Session is { } session && device.Pending.Find(each => each.AccountId == session.Account.Id) is { } batch
            ? (session, batch)
            : ((StoredSession, PendingBatch)?)null);

    private async Task Send(StoredSession session, PendingBatch batch)
    {
        try
        {
            await cloud.Conditions.Call(() => cloud.Server.Apply(session, batch)).ConfigureAwait(false);
            Finish(batch, null);
        }
        catch (CloudException error) when (error.Code == CloudErrorCode.Unavailable)
        {
            await cloud.Conditions.WhenOnline().ConfigureAwait(false);
            await Task.Delay(s_retryPause).ConfigureAwait(false);
        }
        catch (CloudException error) when (error.Code == CloudErrorCode.Unauthenticated && cloud.Session?.Secret != session.Secret)
        {
            // The player signed out meanwhile: the batch stays for that account's return.
        }
        catch (Exception error)
        {
            Finish(batch, error);
        }
    }

    private void Finish(PendingBatch batch, Exception? error)
    {
        cloud.Device.Change(device => device.Pending.RemoveAll(each => each.Id == batch.Id));
        if (!_waiting.TryRemove(batch.Id, out var answer))
            return;
        if (error is null)
            answer.SetResult();
        else
            answer.SetException(error);
    }
}
