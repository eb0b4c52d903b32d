using Kestrova.Core;

namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>The arguments of a scene that takes one object. Scenes name theirs by deriving from it.</summary>
public class SceneArgs<T> : Bundle
    where T : class
{
    private const string Key = "";

    public SceneArgs(T? data) => Set(Key, data);

    public T? Data => Get<T?>(Key, null);

    /// <summary>Reads the object out of whatever arguments a scene was opened with.</summary>
    public static T? Read(Bundle args) => args.Get<object?>(Key, null) as T;
}
