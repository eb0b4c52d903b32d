/*
 * Runs one frame in a fixed order: clock, posted work, scene loading, input, starts, updates,
 * routines, layout, then the routines that wait for the frame's end. Components enter through
 * Register and routines through Start; both land in static lists that a frame walks by index, so
 * that the code it calls may append to them. Changed raises the flags that ask for layout and
 * drawing. Nothing here locks, so calls belong on one thread.
 */
using System.Collections;
using System.Reflection;

namespace Kestrova.Engine;

/// <summary>The steps of one frame over everything that lives.</summary>
internal static class World
{
    private static readonly List<Component> s_starting = [];
    /// <summary>
    /// Entries are null only while a pass is under way; RemoveEmpty closes the gaps before it ends.
    /// </summary>
    private static readonly List<Component?> s_updating = [];
    private static readonly List<Routine?> s_routines = [];
    private static readonly Dictionary<Type, bool> s_updates = [];

    /// <summary>Something looks different since the last drawn frame.</summary>
    public static bool MustDraw { get; set; } = true;

    /// <summary>A routine began, so that something may move soon.</summary>
    public static bool HasBegun { get; set; }

    public static bool MustLayOut { get; private set; } = true;

    public static void Changed(bool layout)
    {
        MustDraw = true;
        MustLayOut |= layout;
    }

    public static void Register(Component component)
    {
        // The two flags keep a component that registers again before its start from being queued
        // twice.
        if (component is { IsStarted: false, WaitsToStart: false })
        {
            component.WaitsToStart = true;
            s_starting.Add(component);
        }

        if (!component.IsUpdating && Updates(component.GetType()))
        {
            component.IsUpdating = true;
            s_updating.Add(component);
        }
    }

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || !owner.Object.IsActiveInHierarchy)
        {
            routine.Stop();
            return routine;
        }

        // Listed before its first advance, which runs inside this call; if it ends there, the next
        // StepRoutines drops it.
        s_routines.Add(routine);
        HasBegun = true;
        routine.Advance();
        return routine;
    }

    /// <summary>One frame of game time, without drawing it.</summary>
    public static void Step(double seconds)
    {
        Clock.Advance(seconds);
        MainThread.Instance?.RunPosted();
        SceneLoader.Step();
        Input.Dispatch();
        StartComponents();
        UpdateComponents();
        StepRoutines(endOfFrame: false);
        LayOut();
        StepRoutines(endOfFrame: true);
        // Routines at the frame's end may have moved things, and hovering is judged after layout.
        if (MustLayOut)
            LayOut();
        Hover.Update();
        Input.EndFrame();
    }

    public static void LayOut()
    {
        if (!MustLayOut)
            return;
        // A layout may change texts and sizes that another depends on; a few rounds settle every sane tree.
        for (var round = 0; round < 4 && MustLayOut; round++)
        {
            // Lowered before the run, so that a change made during it asks for another round.
            MustLayOut = false;
            LayoutPass.Run();
        }

        MustLayOut = false;
    }

    public static void NotifyFocus(bool focused) => ForEachLiving(component => component.NotifyFocus(focused));

    public static void NotifyPause(bool paused) => ForEachLiving(component => component.NotifyPause(paused));

    public static void Reset()
    {
        SceneLoader.Reset();
        s_starting.Clear();
        s_updating.Clear();
        s_routines.Clear();
        Changed(layout: true);
    }

    private static void StartComponents()
    {
        // The count is read anew each turn, so a component registered by another's start still
        // starts in this frame.
        for (var i = 0; i < s_starting.Count; i++)
        {
            var component = s_starting[i];
            component.WaitsToStart = false;
            if (component is { IsStarted: false, IsRunning: true })
                component.Start();
        }

        s_starting.Clear();
    }

    private static void UpdateComponents()
    {
        // Fixed before the loop: what is registered during an update waits for the next frame.
        var count = s_updating.Count;
        for (var i = 0; i < count; i++)
        {
            var component = s_updating[i]!;
            if (component is { IsRunning: true, IsStarted: true })
                component.Update();
            // Asked again because the update may have stopped it. Clearing IsUpdating lets
            // Register add it once more.
            if (component.IsRunning)
                continue;
            component.IsUpdating = false;
            s_updating[i] = null;
        }

        RemoveEmpty(s_updating);
    }

    private static void StepRoutines(bool endOfFrame)
    {
        var count = s_routines.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = s_routines[i]!;
            if (routine.WaitsForEndOfFrame == endOfFrame && !routine.IsDone)
                routine.Step();
            if (routine.IsDone)
                s_routines[i] = null;
        }

        RemoveEmpty(s_routines);
    }

    private static void RemoveEmpty<T>(List<T?> list) where T : class
    {
        // Keeps the order in a single sweep: [a, null, b] becomes [a, b, b] with kept at 2, then
        // the last entry is cut.
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is { } item)
                list[kept++] = item;
        }

        list.RemoveRange(kept, list.Count - kept);
    }

    private static bool Updates(Type type)
    {
        if (!s_updates.TryGetValue(type, out var updates))
        {
            // The lookup finds the most derived override, so Component declares it only where no
            // subclass overrides it.
            var method = type.GetMethod("OnUpdate", BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, []);
            s_updates[type] = updates = method?.DeclaringType != typeof(Component);
        }

        return updates;
    }

    private static void ForEachLiving(Action<Component> call)
    {
        // Gathered before the first call, so that a callback may change the tree without
        // disturbing the walk.
        List<Component> living = [];
        SceneLoader.ForEachRoot(root => living.AddRange(root.GetInChildren<Component>().Where(static component => component.IsRunning)));
        living.ForEach(call);
    }
}
