using Kestrova.Engine;
using Kestrova.Nimbal.Core.Threading;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Brings the platform's answers, good or bad, back to the main thread.</summary>
internal static class CloudCalls
{
    private static MainThread? s_game;
    private static int s_waiting;

    /// <summary>Whether the game waits for an answer.</summary>
    public static bool AreRunning => s_game == MainThread.Instance && s_waiting > 0;

    public static async Task OnMainThread(this Task call)
    {
        var mainThread = MainThreadDispatcher.SwitchToMainThread();
        if (s_game != MainThread.Instance)
            (s_game, s_waiting) = (MainThread.Instance, 0);

        s_waiting++;
        await call.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        await mainThread;
        s_waiting--;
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
