using Kestrova.Engine;

namespace Kestrova.Nimbal.Core.Threading;

/// <summary>The way back to the main thread from the callbacks of the cloud and of sign-ins.</summary>
public static class MainThreadDispatcher
{
    /// <summary>Runs the action on the main thread in the next frame, after those posted before it.</summary>
    public static void CallOnUpdate(Action action) => FindMainThread().Post(static call => ((Action)call!)(), action);

    /// <summary>Goes on at once on the main thread, and in its next frame from any other.</summary>
    public static SwitchToMainThreadAwaitable SwitchToMainThread() => new(FindMainThread());

    private static MainThread FindMainThread() => MainThread.Instance ?? throw new MainThreadBehaviourMissingException();
}
