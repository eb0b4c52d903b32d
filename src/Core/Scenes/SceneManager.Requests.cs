using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>
/// What was asked for while other scenes came or went. It is kept, and done in the order of asking as soon as the open
/// and close rules allow it, so that a player who is faster than the motion loses nothing.
/// </summary>
public sealed partial class SceneManager
{
    private readonly List<SceneRequest> _requests = [];
    private bool _isServing;

    private bool HasRequests => _requests.Count > 0 || _hierarchy.Exists(static node => node is { IsLeaving: true, IsClosing: false });

    /// <summary>Opens a scene, now or as soon as it may come.</summary>
    /// <param name="begin">Called right before the scene begins to open.</param>
    /// <returns>
    /// The scene once it has arrived. None when it never comes: one of that name is open or asked for already, who asked
    /// for it has left, another screen or page was chosen meanwhile, or the scene is broken or does not exist.
    /// </returns>
    public Task<SceneController?> RequestScene(OpenSceneParams request, Action? begin = null)
    {
        if (!request.IsDialog)
            GiveUp(_requests.FindAll(waiting => !waiting.Params.IsDialog && waiting.Params.Parent == request.Parent));

        var asked = new SceneRequest(request, begin);
        if (IsSensible(request) && !IsRepeated(request))
            _requests.Add(asked);
        else
            asked.Arrival.SetResult(null);

        ServeRequests();
        return asked.Arrival.Task;
    }

    /// <summary>Closes a scene with everything that belongs to it, now or as soon as it may go. Until then it takes no more input.</summary>
    public void RequestClose(SceneController controller)
    {
        var node = GetSceneNode(controller);
        if (node.IsLeaving || node == GetRootNode())
            return;

        Leave(node);
        ServeRequests();
    }

    private static void Leave(SceneNode node)
    {
        node.IsLeaving = true;
        node.Controller?.IgnoreInput();
    }

    private void ServeRequests()
    {
        foreach (var node in _hierarchy.FindAll(static node => node is { IsLeaving: true, IsClosing: false, Controller: not null }))
            CloseScene(node.Controller!);

        GiveUp(_requests.FindAll(request => !IsSensible(request.Params)));
        foreach (var request in _requests.FindAll(request => CanOpenScene(request.Params)))
        {
            // The one before may have changed what is possible.
            if (CanOpenScene(request.Params) && _requests.Remove(request))
                Open(request);
        }

        if (HasRequests && !_isServing)
            ServeLater();
    }

    private async void ServeLater()
    {
        _isServing = true;
        await Task.Yield();
        _isServing = false;
        ServeRequests();
    }

    private async void Open(SceneRequest request)
    {
        SceneController? scene = null;
        try
        {
            request.Begin?.Invoke();
            scene = await PerformOpenScene(request.Params);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        request.Arrival.SetResult(scene);
    }

    private void GiveUp(List<SceneRequest> requests)
    {
        foreach (var request in requests)
        {
            _requests.Remove(request);
            request.Arrival.SetResult(null);
        }
    }

    /// <summary>Whether the scene can come at all: nothing comes from a scene that leaves, and no screen while another one is on its way.</summary>
    private bool IsSensible(OpenSceneParams request)
    {
        if (string.IsNullOrEmpty(request.Endpoint) || !SceneLoader.IsRegistered(request.Endpoint))
            return false;

        return request.Parent is { } parent
            ? !parent.IsDestroyed && !parent.Node.IsLeaving
            : request.IsDialog || GetRootNode() is not { State: SceneState.Loading };
    }

    /// <summary>Whether it was asked for twice, as by a double tap. A message is never a repetition: it waits for the one before it.</summary>
    private bool IsRepeated(OpenSceneParams request) => !request.IsMessage
        && (_hierarchy.Exists(node => node.Endpoint == request.Endpoint && !node.IsLeaving)
            || _requests.Exists(waiting => waiting.Params.Endpoint == request.Endpoint));

    private sealed record SceneRequest(OpenSceneParams Params, Action? Begin)
    {
        public TaskCompletionSource<SceneController?> Arrival { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);
    }
}
