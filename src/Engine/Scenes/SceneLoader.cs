namespace Kestrova.Engine;

/// <summary>Loads scenes by name beside those already loaded, and unloads them.</summary>
public static class SceneLoader
{
    private static readonly Dictionary<string, Action<Scene>> s_builders = [];
    private static readonly List<Scene> s_loaded = [];
    private static readonly List<Action> s_pending = [];
    private static Scene? s_building;

    /// <summary>Loaded scenes in the order of loading, also those that still wait for their activation.</summary>
    public static IReadOnlyList<Scene> Loaded => s_loaded;

    /// <summary>Where objects without a parent go.</summary>
    internal static Scene Target => s_building ?? s_loaded.Find(static scene => scene.IsActivated) ?? Persistent;

    internal static Scene Persistent { get; private set; } = new("Persistent") { IsActivated = true };

    /// <summary>Names a scene and says how its objects are built. They are built whole before any of them lives.</summary>
    public static void Register(string name, Action<Scene> build) => s_builders[name] = build;

    /// <summary>Whether a scene of that name can be loaded.</summary>
    public static bool IsRegistered(string name) => s_builders.ContainsKey(name);

    public static Scene? Find(string name) => s_loaded.Find(scene => scene.Name == name);

    /// <summary>Builds a scene in the next frame and activates it as soon as the returned operation allows it.</summary>
    public static SceneLoad Load(string name)
    {
        var load = new SceneLoad(new Scene(name));
        s_loaded.Add(load.Scene);
        s_pending.Add(() => Build(load));
        return load;
    }

    public static AsyncOperation Unload(Scene scene)
    {
        var operation = new AsyncOperation();
        s_pending.Add(() =>
        {
            scene.DestroyAll();
            s_loaded.Remove(scene);
            operation.Complete();
        });
        return operation;
    }

    /// <summary>Calls with every root object, those that are kept across scenes last.</summary>
    internal static void ForEachRoot(Action<SceneObject> call)
    {
        for (var i = 0; i <= s_loaded.Count; i++)
        {
            var roots = (i < s_loaded.Count ? s_loaded[i] : Persistent).RootList;
            for (var k = 0; k < roots.Count; k++)
                call(roots[k]);
        }
    }

    internal static void Step()
    {
        if (s_pending.Count == 0)
            return;
        var pending = s_pending.ToArray();
        s_pending.Clear();
        foreach (var step in pending)
            step();
    }

    internal static void Reset()
    {
        s_pending.Clear();
        foreach (var scene in s_loaded.ToArray())
            scene.DestroyAll();
        s_loaded.Clear();
        Persistent.DestroyAll();
        Persistent = new Scene("Persistent") { IsActivated = true };
    }

    private static void Build(SceneLoad load)
    {
        try
        {
            if (!s_builders.TryGetValue(load.Scene.Name, out var build))
                throw new InvalidOperationException($"There is no scene named \"{load.Scene.Name}\".");
            s_building = load.Scene;
            build(load.Scene);
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception);
            load.Scene.DestroyAll();
            s_loaded.Remove(load.Scene);
            load.Complete(exception);
            return;
        }
        finally
        {
            s_building = null;
        }

        load.WaitForActivation();
    }
}
