using Kestrova.Engine;

namespace Kestrova.Core.Utils;

/// <summary>Finds, or creates on first use, a component that exists once and lives across scenes.</summary>
public static class PersistentComponent
{
    private static readonly Lock s_syncRoot = new();

    public static T Get<T>(ref T? instance, string objectName) where T : Component, new()
    {
        if (instance is { IsDestroyed: false } living)
            return living;

        lock (s_syncRoot)
        {
            if (instance is null or { IsDestroyed: true })
            {
                var holder = new SceneObject(objectName);
                holder.KeepAcrossScenes();
                instance = holder.Add<T>();
            }

            return instance;
        }
    }
}
