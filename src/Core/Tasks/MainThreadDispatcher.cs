using Kestrova.Core.Utils;

namespace Kestrova.Engine.Tasks;

/// <summary>Brings awaiting code back to the main thread.</summary>
public static class MainThreadDispatcher
{
    private static MainThreadBehaviour? s_instance;

    public static int MainThreadId => Behaviour.MainThreadId;

    private static MainThreadBehaviour Behaviour =>
        s_instance is { IsDestroyed: false } behaviour ? behaviour : throw new MainThreadBehaviourMissingException();

    /// <summary>Creates the behaviour when it is missing. Called on the main thread, before the game's own code runs.</summary>
    public static void Initialize() => PersistentComponent.Get(ref s_instance, "KS.MainThreadBehaviour");

    /// <summary>Code that awaits this goes on at once on the main thread, and in its next frame from any other.</summary>
    public static SwitchToMainThreadAwaitable SwitchToMainThread() => new(CancellationToken.None);

    /// <summary>Queues an action for the next frame, from any thread.</summary>
    public static void CallOnUpdate(Action action) => Behaviour.CallOnUpdate(action);
}
