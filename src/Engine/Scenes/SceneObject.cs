namespace Kestrova.Engine;

/// <summary>A named node in a scene's tree, with a place on the screen and the components that make it something.</summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _activeSelf = true;

    /// <summary>A child of the parent; without one, a root object of the scene being built, else of the active scene.</summary>
    public SceneObject(string name, SceneObject? parent = null)
        : this(name, parent, parent?.Scene ?? SceneLoader.Target)
    {
    }

    public SceneObject(string name, Scene scene)
        : this(name, null, scene)
    {
    }

    private SceneObject(string name, SceneObject? parent, Scene scene)
    {
        Name = name;
        Scene = scene;
        Transform = new Transform(this);
        Parent = parent;
        (parent?._children ?? scene.RootList).Add(this);
        IsActiveInHierarchy = parent is null ? scene.IsActivated : parent is { IsDestroyed: false, IsActiveInHierarchy: true };
        World.Changed(layout: true);
    }

    public string Name { get; set; }

    public Scene Scene { get; private set; }

    public SceneObject? Parent { get; private set; }

    public Transform Transform { get; }

    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The object's own flag; it shows only while all its parents are active too.</summary>
    public bool IsActive => _activeSelf;

    public bool IsActiveInHierarchy { get; private set; }

    public bool IsDestroyed { get; private set; }

    internal List<SceneObject> ChildList => _children;

    internal List<Component> ComponentList => _components;

    /// <summary>How often the object was hidden: what began before the latest time has ended with it.</summary>
    internal int Hidden { get; private set; }

    internal Graphic? Graphic { get; private set; }

    internal Canvas? Canvas { get; private set; }

    internal CanvasGroup? Group { get; private set; }

    internal Clip? Clip { get; private set; }

    /// <summary>Adds a component; it is configured before any of its hooks runs.</summary>
    public T Add<T>(Action<T>? configure = null) where T : Component, new()
    {
        var component = new T { Object = this };
        _components.Add(component);
        switch (component)
        {
            case Graphic graphic: Graphic ??= graphic; break;
            case Canvas canvas: Canvas = canvas; break;
            case CanvasGroup group: Group = group; break;
            case Clip clip: Clip = clip; break;
        }

        configure?.Invoke(component);
        World.Changed(layout: true);
        if (IsActiveInHierarchy)
            component.Activate();
        return component;
    }

    /// <summary>The first component of that type, or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    /// <summary>The nearest one on this object or above it.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            if (at.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Every one on this object and below it, parents first.</summary>
    public IEnumerable<T> GetInChildren<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
                yield return found;
        }

        foreach (var child in _children)
        {
            foreach (var found in child.GetInChildren<T>())
                yield return found;
        }
    }

    /// <summary>The first object of that name on or below this one.</summary>
    public SceneObject? Find(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in _children)
        {
            if (child.Find(name) is { } found)
                return found;
        }

        return null;
    }

    public void SetActive(bool active)
    {
        if (_activeSelf == active || IsDestroyed)
            return;
        _activeSelf = active;
        RefreshActive();
    }

    /// <summary>Moves the object under another parent, as its last child. It keeps its anchors and offsets.</summary>
    public void SetParent(SceneObject? parent)
    {
        if (parent == Parent || IsDestroyed)
            return;
        for (var at = parent; at is not null; at = at.Parent)
        {
            if (at == this)
                throw new InvalidOperationException($"\"{Name}\" cannot become a child of its own child \"{parent!.Name}\".");
        }

        Siblings.Remove(this);
        Parent = parent;
        MoveTo(parent?.Scene ?? Scene);
        Siblings.Add(this);
        Transform.MarkStale();
        World.Changed(layout: true);
        RefreshActive();
    }

    /// <summary>Draws over its siblings.</summary>
    public void MoveToFront() => SetSiblingIndex(int.MaxValue);

    /// <summary>Sets the position among the siblings; later ones draw over earlier ones.</summary>
    public void SetSiblingIndex(int index)
    {
        if (IsDestroyed)
            return;
        Siblings.Remove(this);
        Siblings.Insert(Math.Clamp(index, 0, Siblings.Count), this);
        World.Changed(layout: true);
    }

    /// <summary>Makes this root object live on when its scene is unloaded.</summary>
    public void KeepAcrossScenes()
    {
        if (IsDestroyed)
            return;
        if (Parent is not null)
            throw new InvalidOperationException($"Only a root object can be kept across scenes; \"{Name}\" has a parent.");
        Siblings.Remove(this);
        MoveTo(SceneLoader.Persistent);
        Siblings.Add(this);
        RefreshActive();
    }

    /// <summary>Ends the object, its components and everything below it, at once.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Siblings.Remove(this);
        DestroyTree();
        World.Changed(layout: true);
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    internal void Changed(bool layout)
    {
        if (IsActiveInHierarchy)
            World.Changed(layout);
    }

    internal void RefreshActive()
    {
        var active = !IsDestroyed && _activeSelf && (Parent?.IsActiveInHierarchy ?? Scene.IsActivated);
        if (active == IsActiveInHierarchy)
            return;
        IsActiveInHierarchy = active;
        if (!active)
            Hidden++;
        World.Changed(layout: true);
        for (var i = 0; i < _components.Count; i++)
            _components[i].Activate();
        RefreshAll(_children);
    }

    /// <summary>An object may leave the list, or end itself, while it comes to life; none of the others is passed over.</summary>
    internal static void RefreshAll(List<SceneObject> objects)
    {
        for (var i = 0; i < objects.Count;)
        {
            var next = objects[i];
            next.RefreshActive();
            if (i < objects.Count && objects[i] == next)
                i++;
        }
    }

    private List<SceneObject> Siblings => Parent?._children ?? Scene.RootList;

    private void MoveTo(Scene scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in _children)
            child.MoveTo(scene);
    }

    private void DestroyTree()
    {
        IsDestroyed = true;
        for (var i = _children.Count - 1; i >= 0 && i < _children.Count; i--)
            _children[i].DestroyTree();
        IsActiveInHierarchy = false;
        for (var i = _components.Count - 1; i >= 0; i--)
            _components[i].Destroy();
    }
}
