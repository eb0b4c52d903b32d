namespace Kestrova.Engine;

/// <summary>Makes fresh copies of a small tree: a function that builds one, run where nothing lives until the copy is whole.</summary>
public sealed class Template<T>(Func<SceneObject, T> build) where T : Component
{
    /// <summary>Builds a copy and puts it under the parent, as its last child.</summary>
    public T Create(SceneObject parent, Action<T>? configure = null)
    {
        var workshop = new SceneObject("Workshop", SceneLoader.Persistent);
        workshop.SetActive(false);
        try
        {
            var made = build(workshop);
            configure?.Invoke(made);
            var root = made.Object;
            while (root.Parent != workshop)
                root = root.Parent ?? throw new InvalidOperationException("A template must build its object under the parent it is given.");
            root.SetParent(parent);
            return made;
        }
        finally
        {
            workshop.Destroy();
        }
    }
}
