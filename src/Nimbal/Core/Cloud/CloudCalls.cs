using Kestrova.Nimbal.Core.Threading;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Brings the platform's answers, good or bad, back to the main thread.</summary>
internal static class CloudCalls
{
    public static async Task OnMainThread(this Task call)
    {
        var mainThread = MainThreadDispatcher.SwitchToMainThread();
        await call.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        await mainThread;
        await call;
    }

    public static async Task<T> OnMainThread<T>(this Task<T> call)
    {
        await OnMainThread((Task)call);
        return await call;
    }

    /// <summary>The form in which storage calls fail: on the main thread, as an aggregate error around the cause.</summary>
    public static async Task<T> AsStorageCall<T>(this Task<T> call)
    {
        try
        {
            return await call.OnMainThread();
        }
        catch (Exception error)
        {
            throw new AggregateException(error);
        }
    }
}
