using System.Reflection;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>
/// Keeps the tree of open scenes: decides what may open or close at the moment, gives each scene its drawing level,
/// and leads scenes in and out.
/// </summary>
public sealed partial class SceneManager
{
    private const int DefaultRootLevel = 0;
    private const int DefaultDialogLevel = 128;
    private const int DefaultLevelBuffer = 10;

    private static readonly PerGame<SceneManager> s_instance = new(static () => new());

    private readonly List<SceneNode> _hierarchy = [];

    private SceneManager()
    {
    }

    public delegate bool MatchCondition(SceneNode node);

    /// <summary>The manager of the running game.</summary>
    public static SceneManager Instance => s_instance.Value;

    /// <summary>Begins to open a scene, if that is allowed now, and tells whether it is. <see cref="RequestScene"/> waits for its turn.</summary>
    public bool OpenScene(OpenSceneParams? request)
    {
        if (!CanOpenScene(request))
            return false;

        PerformOpenScene(request!).Forget();
        return true;
    }

    /// <summary>
    /// A scene opens once at a time. A global dialog may always come; anything else waits until what is open
    /// below its parent, or below the root screen, has come to rest.
    /// </summary>
    public bool CanOpenScene(OpenSceneParams? request)
    {
        if (string.IsNullOrEmpty(request?.Endpoint) || _hierarchy.Exists(node => node.Endpoint == request.Endpoint))
            return false;

        if (request.IsGlobalDialog)
            return true;

        if ((request.IsChild ? GetSceneNode(request.Parent!) : GetRootNode()) is not { } target)
        {
            // Without a root screen a new one may come, unless the last one is still on its way out.
            return !_hierarchy.Exists(static node => node is { IsDialog: false, ParentNode: null });
        }

        return target is { IsClosing: false, State: not SceneState.Loading }
            && GetNodeTree(target, includeRoot: false).TrueForAll(node => node.IsLive && (request.IsDialog ? !node.IsClosing : node.IsSettled));
    }

    /// <summary>Begins to close a scene with everything that belongs to it, if that is allowed now. <see cref="RequestClose"/> waits for its turn.</summary>
    public void CloseScene(SceneController controller)
    {
        if (CanCloseScene(controller))
            PerformCloseScene(controller.Node).Forget();
    }

    /// <summary>The root screen can only be replaced; any other scene closes when it and all below it have come to rest.</summary>
    public bool CanCloseScene(SceneController controller)
    {
        var node = GetSceneNode(controller);
        return node != GetRootNode() && GetNodeTree(node, includeRoot: true).TrueForAll(static item => item is { IsLive: true, IsSettled: true });
    }

    public bool CanReplaceSceneArgs(string sceneName) => FindReplaceable(sceneName) is not null;

    /// <summary>Shows something else in a scene that is open.</summary>
    public void ReplaceSceneArgs(string sceneName, Bundle? args)
    {
        if (FindReplaceable(sceneName) is { } node)
        {
            node.Args = args ?? new Bundle();
            node.Controller!.OnReceiveSceneArgs();
        }
    }

    public SceneNode GetSceneNode(SceneController controller) => RegisterContollerIfNotExists(controller);

    public SceneNode RegisterContollerIfNotExists(SceneController controller)
    {
        if (_hierarchy.Find(node => node.Id == controller.SceneId) is { } known)
            return known;

        var node = new SceneNode(controller.SceneId, false, false, controller.SceneRenderer?.SortOrder ?? DefaultRootLevel, null, new Bundle());
        if (controller.IsValid)
            _hierarchy.Add(node);

        return node;
    }

    /// <summary>Hears from a controller how far the engine has brought its scene.</summary>
    public void NotifyControllerState(SceneController controller, SceneState state)
    {
        var node = controller.Node;
        node.State = state;
        if (node.Controller is null)
        {
            node.Controller = controller;
            if (controller.SceneRenderer is { } canvas)
                canvas.SortOrder = node.Level;
        }

        if (state == SceneState.Awake && node.IsSettled)
            Tell(controller, static scene => scene.OnEnteredScene());
    }

    /// <summary>The screen that everything else stands on.</summary>
    public SceneNode? GetRootNode()
    {
        _hierarchy.RemoveAll(static node => !node.Id.IsValid);
        foreach (var scene in SceneLoader.Loaded)
        {
            var node = _hierarchy.Find(item => item.Id == scene);
            if (node is null && scene.IsActivated)
            {
                node = new SceneNode(scene, false, false, DefaultRootLevel, null, new Bundle())
                {
                    Controller = GetSceneController(scene),
                    State = SceneState.Started,
                };
                _hierarchy.Add(node);
            }

            if (node is { IsDialog: false, ParentNode: null, IsClosing: false })
                return node;
        }

        return null;
    }

    /// <summary>The scene drawn over all others, which gets the back key. Of two on one level it is the earlier one.</summary>
    public SceneNode? GetTopNode()
    {
        var top = GetRootNode();
        foreach (var node in _hierarchy)
        {
            if (top is null || node.Level > top.Level)
                top = node;
        }

        return top;
    }

    /// <summary>The topmost scene. A dialog that leaves already passes the key on to the dialog below it, but never to a screen.</summary>
    internal SceneNode? GetBackKeyReceiver()
    {
        var top = GetTopNode();
        return top is { IsDialog: true, IsLeaving: true }
            ? _hierarchy.Where(static node => node is { IsDialog: true, IsLeaving: false }).MaxBy(static node => node.Level) ?? top
            : top;
    }

    public SceneNode[] GetHierarchyTree() => [.. _hierarchy];

    public SceneNode? FindNodeInHierarchy(MatchCondition condition) => _hierarchy.Find(node => condition(node));

    public List<SceneNode> FindNodesInHierarchy(MatchCondition condition) => _hierarchy.FindAll(node => condition(node));

    /// <summary>Everything below a node, parents before their children.</summary>
    public List<SceneNode> GetNodeTree(SceneNode root, bool includeRoot)
    {
        List<SceneNode> tree = includeRoot ? [root] : [];
        foreach (var child in _hierarchy.Where(node => node.ParentNode == root))
            tree.AddRange(GetNodeTree(child, includeRoot: true));

        return tree;
    }

    /// <summary>Completes when the first scene that matches now is gone; at once when there is none.</summary>
    public async Task WaitForNode(MatchCondition condition)
    {
        var node = FindNodeInHierarchy(condition);
        while (node?.Controller is { IsDestroyed: false })
            await Task.Yield();
    }

    /// <summary>Completes when no dialog is open, for what comes by itself and should not lie over what the player reads.</summary>
    public async Task WaitForDialogs()
    {
        while (_hierarchy.Exists(static node => node.IsDialog))
            await Task.Yield();
    }

    public int GetRootSceneLevel() => DefaultRootLevel;

    public int GetChildSceneLevel(SceneNode? parent) => (parent?.Level ?? DefaultRootLevel) - DefaultLevelBuffer;

    public int GetDialogSceneLevel() => _hierarchy.Select(static node => node.Level).Append(DefaultDialogLevel).Max() + DefaultLevelBuffer;

    /// <summary>Below a full-screen dialog nothing needs to be drawn; when it leaves, everything shows again.</summary>
    public void OnFullScreenDialogTransition(bool visible)
    {
        // A question may have opened over the dialog while that still arrived.
        var cover = _hierarchy.Find(static node => node.IsFullscreenDialog)?.Level;
        foreach (var node in _hierarchy)
        {
            if (node.Controller?.SceneRenderer is { } canvas)
                canvas.Enabled = node.IsFullscreenDialog || !visible || node.Level > cover;
        }
    }

    public static SceneController GetSceneController(Scene scene) =>
        scene.Roots.Select(static root => root.Get<SceneController>()).FirstOrDefault(static controller => controller is not null)
        ?? throw new InvalidOperationException($"Scene [{scene.Name}] has no SceneController!");

    public static SceneAttributes GetSceneAttributes<T>() => GetSceneAttributes(typeof(T));

    public static SceneAttributes GetSceneAttributes(Type type) =>
        type.GetCustomAttribute<SceneAttributes>(inherit: false)
        ?? throw new InvalidOperationException($"Type [{type.FullName}] has no SceneAttributes");

    private SceneNode? FindReplaceable(string sceneName) =>
        _hierarchy.Find(node => node.Endpoint == sceneName && node is { IsEmpty: false, IsLive: true, IsClosing: false });

    private List<SceneNode> GetOpenChildren(SceneNode parent) => _hierarchy.FindAll(node => node.ParentNode == parent && !node.IsClosing);
}
