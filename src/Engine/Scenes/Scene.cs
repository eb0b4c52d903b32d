namespace Kestrova.Engine;

/// <summary>A loaded tree of objects under a name. Several scenes may be loaded beside each other.</summary>
public sealed class Scene
{
    internal Scene(string name) => Name = name;

    public string Name { get; }

    /// <summary>True from the start of loading until the scene is unloaded.</summary>
    public bool IsValid { get; internal set; } = true;

    /// <summary>True once its objects live; before that they are only built.</summary>
    public bool IsActivated { get; internal set; }

    public IReadOnlyList<SceneObject> Roots => RootList;

    internal List<SceneObject> RootList { get; } = [];

    public T? Find<T>() where T : class =>
        RootList.Select(static root => root.GetInChildren<T>().FirstOrDefault()).FirstOrDefault(static found => found is not null);

    internal void Activate()
    {
        IsActivated = true;
        SceneObject.RefreshAll(RootList);
    }

    internal void DestroyAll()
    {
        for (var i = RootList.Count - 1; i >= 0; i = Math.Min(i, RootList.Count) - 1)
            RootList[i].Destroy();
        IsValid = false;
    }
}
