using Kestrova.Engine;

namespace Kestrova.Core.Utils;

/// <summary>Finds, or creates on first use, a component that exists once and lives across scenes.</summary>
public static class PersistentComponent
{
    /// <summary>Call it on the main thread, where scene objects are made.</summary>
    public static T Get<T>(ref T? instance, string objectName) where T : Component, new()
    {
        if (instance is { IsDestroyed: false })
            return instance;

        var holder = new SceneObject(objectName);
        holder.KeepAcrossScenes();
        return instance = holder.Add<T>();
    }
}
