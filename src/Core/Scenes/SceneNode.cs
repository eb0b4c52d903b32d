using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>A loaded scene's place in the tree of scenes.</summary>
public sealed class SceneNode(Scene id, bool isDialog, bool isFullscreenDialog, int level, SceneNode? parent, Bundle args)
{
    public TransactionVariant ActiveTransaction { get; internal set; }

    /// <summary>The sort order of the scene's canvas: higher ones are drawn on top.</summary>
    public int Level { get; } = level;

    public bool IsDialog { get; } = isDialog;

    public bool IsFullscreenDialog { get; } = isFullscreenDialog;

    /// <summary>The scene that this one belongs to; none for root screens and global dialogs.</summary>
    public SceneNode? ParentNode { get; } = parent;

    public Scene Id { get; } = id;

    public SceneState State { get; internal set; }

    /// <summary>Set when the scene wakes up.</summary>
    public SceneController? Controller { get; internal set; }

    public Bundle Args { get; internal set; } = args;

    public string Endpoint => Id.Name;

    public bool IsEmpty => Controller is null;

    /// <summary>False for a scene that came up by itself, such as the game's first one.</summary>
    internal bool WasRequested { get; init; }

    /// <summary>Set when the scene is asked to close, which may be a while before it begins to.</summary>
    internal bool IsLeaving { get; set; }

    internal bool IsLive => State is SceneState.Awake or SceneState.Started;

    internal bool IsClosing => ActiveTransaction == TransactionVariant.Out;

    internal bool IsSettled => ActiveTransaction == TransactionVariant.None;

    public bool StateAtLeaset(SceneState state) => State >= state && State < SceneState.Unloading;
}
