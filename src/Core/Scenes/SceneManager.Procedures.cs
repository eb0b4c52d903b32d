using Kestrova.Core.Animations;
using Kestrova.Core.Async;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>
/// The ways in and out. Several of them may be under way at once, each going on from frame to frame. They mark the
/// nodes that they deal with before their first wait, and the open and close rules keep them apart by those marks.
/// </summary>
public sealed partial class SceneManager
{
    private Task? _unloadAssetsTask;

    /// <returns>The scene, or none when it could not open.</returns>
    private async Task<SceneController?> PerformOpenScene(OpenSceneParams request)
    {
        if (!CanOpenScene(request))
        {
            Log.Error("Be sure that open scene params are valid and scene available to open!");
            return null;
        }

        var parent = request.IsChild ? GetSceneNode(request.Parent!) : null;
        var target = parent ?? GetRootNode();
        var leaving = request.IsDialog || target is null
            ? Task.FromResult<List<SceneNode>>([])
            : PrepareToUnloadNode(target, parent is null, node => parent is null || !node.IsDialog, request.Endpoint!);

        var load = SceneLoader.Load(request.Endpoint!);
        load.AllowActivation = false;
        var node = CreateSceneNode(load.Scene, request, parent);
        _hierarchy.Add(node);
        NotifyChildren(parent);

        var replaced = await leaving;
        await (_unloadAssetsTask ?? Task.CompletedTask);
        load.AllowActivation = true;
        await load;

        // What is replaced stays in the picture until then, or the window would be empty for a moment.
        replaced.ForEach(Hide);
        if (load.Error is not null || !HasUsableController(node))
        {
            await DiscardScene(node, replaced);
            return null;
        }

        var unloading = PerformUnloadNode(replaced);
        await Transit(node.Controller!, (transition, from) => transition.SceneIn(from), target?.Endpoint ?? "");
        await unloading;
        if (replaced.Count > 0)
            await CleanUpResources();

        // The scene may have been replaced while it was still arriving.
        if (node.ActiveTransaction != TransactionVariant.In)
            return node.Controller;

        if (node.IsFullscreenDialog)
            OnFullScreenDialogTransition(true);

        node.ActiveTransaction = TransactionVariant.None;
        Tell(node.Controller!, static scene => scene.OnEnteredScene());
        return node.Controller;
    }

    private SceneNode CreateSceneNode(Scene scene, OpenSceneParams request, SceneNode? parent)
    {
        var level = request.IsDialog ? GetDialogSceneLevel() : parent is not null ? GetChildSceneLevel(parent) : GetRootSceneLevel();
        return new SceneNode(scene, request.IsDialog, request.IsFullscreenDialog, level, parent, request.SceneArgs ?? new Bundle())
        {
            ActiveTransaction = TransactionVariant.In,
            WasRequested = true,
        };
    }

    private static bool HasUsableController(SceneNode node)
    {
        if (node.IsEmpty)
            Log.Error(new InvalidOperationException($"Scene [{node.Endpoint}] has no SceneController!"));

        return node.Controller is { HasFailed: false };
    }

    /// <summary>Removes a scene that failed to open, and brings back the screen or page that had already left for it.</summary>
    private async Task DiscardScene(SceneNode node, List<SceneNode> replaced)
    {
        node.ActiveTransaction = TransactionVariant.Out;
        Leave(node);
        await PerformUnloadNode([node, .. replaced]);
        NotifyClosed(node);
        if (replaced.Find(item => item.ParentNode == node.ParentNode && item is { IsDialog: false, WasRequested: true }) is { } previous)
            OpenScene(OpenSceneParams.CreateParams(previous.Endpoint).SetParent(node.ParentNode?.Controller).SetSceneArgs(previous.Args).Create());
    }

    private async Task PerformCloseScene(SceneNode node)
    {
        var closed = await PrepareToUnloadNode(node, includeRoot: true, static _ => true, toEndpoint: "");
        closed.ForEach(Hide);
        await PerformUnloadNode(closed);
        await CleanUpResources();
        closed.ForEach(NotifyClosed);
    }

    /// <summary>Leads scenes out, each with everything below it, and returns them when the last has ended its way out.</summary>
    private async Task<List<SceneNode>> PrepareToUnloadNode(SceneNode node, bool includeRoot, Predicate<SceneNode> condition, string toEndpoint)
    {
        var leaving = GetNodeTree(node, includeRoot).FindAll(condition);
        leaving = [.. leaving.SelectMany(item => GetNodeTree(item, includeRoot: true)).Distinct()];
        await Task.WhenAll(leaving.ConvertAll(item => StartUnloadNode(item, toEndpoint)));
        return leaving;
    }

    private async Task StartUnloadNode(SceneNode node, string toEndpoint)
    {
        node.State = SceneState.Unloading;
        node.ActiveTransaction = TransactionVariant.Out;
        Leave(node);
        var controller = node.Controller!;
        Tell(controller, static scene => scene.ExitScene());
        if (node.IsFullscreenDialog)
            OnFullScreenDialogTransition(false);

        await Transit(controller, static (transition, to) => transition.SceneOut(to), toEndpoint);
        await Task.Yield();
    }

    private static void Hide(SceneNode node)
    {
        if (node.Controller?.SceneRenderer is { } canvas)
            canvas.Enabled = false;
    }

    private async Task PerformUnloadNode(List<SceneNode> nodes)
    {
        foreach (var unloading in nodes.ConvertAll(static node => SceneLoader.Unload(node.Id)))
            await unloading;

        _hierarchy.RemoveAll(nodes.Contains);
    }

    /// <summary>Waits for a scene's own animation. Without one, or when it fails, the scene comes or goes at once.</summary>
    private static async Task Transit(SceneController controller, Func<ISceneTransition, string, TransitionOperation> start, string otherScene)
    {
        if (controller is not ISceneTransition transition)
            return;

        try
        {
            var operation = start(transition, otherScene);
            operation.Run();
            while (!operation.IsCompleted && controller.IsValid)
                await Task.Yield();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    /// <summary>Lets go of unused pictures once every scene has come to rest. Callers share one clean-up.</summary>
    private async Task CleanUpResources()
    {
        if (!_hierarchy.TrueForAll(static node => node.IsLive))
            return;

        _unloadAssetsTask ??= UnloadAssets();
        await _unloadAssetsTask;
    }

    private async Task UnloadAssets()
    {
        await Task.Yield();
        Resources.ReleaseUnused();
        _unloadAssetsTask = null;
    }

    private void NotifyClosed(SceneNode node)
    {
        NotifyChildren(node.ParentNode);
        if (node is { IsDialog: true, Controller: { } dialog } && node.ParentNode?.Controller is { IsValid: true } parent)
            Tell(parent, scene => scene.OnDialogResult(dialog));
    }

    private void NotifyChildren(SceneNode? parent)
    {
        if (parent?.Controller is { IsValid: true } controller)
            Tell(controller, scene => scene.OnChildHierarchyChanged(GetOpenChildren(parent)));
    }

    /// <summary>A scene's fault in its own code must not break off the way in or out of another.</summary>
    private static void Tell(SceneController controller, Action<SceneController> call)
    {
        try
        {
            call(controller);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }
}
