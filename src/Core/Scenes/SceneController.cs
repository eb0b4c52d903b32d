using System.Collections;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Stands on the root object of every screen, page and dialog, and turns the engine's lifecycle into the scene's.</summary>
public abstract class SceneController : Component
{
    private string? _sceneName;
    private SceneInputHandler? _inputHandler;
    private SceneManager? _sceneManager;
    private SceneNode? _node;
    private object? _result;
    private bool _onExitSceneCalled;
    private bool _hasStarted;
    private readonly TaskCompletionSource _closed = new(TaskCreationOptions.RunContinuationsAsynchronously);

    /// <summary>The scene's root canvas: gets the scene's drawing level, and hides the scene when it is off.</summary>
    public Canvas? SceneRenderer { get; set; }

    public Scene SceneId => Object.Scene;

    public bool IsValid => !IsDestroyed && SceneId.IsValid;

    public SceneNode Node => _node ??= Manager.RegisterContollerIfNotExists(this);

    public Bundle Args => Node.Args;

    public string SceneName => _sceneName ??= Node.Endpoint;

    public SceneManager Manager => _sceneManager ??= SceneManager.Instance;

    /// <summary>Completes when the scene is gone. What a dialog hands back can be read from then on.</summary>
    public Task Closed => _closed.Task;

    /// <summary>Whether <see cref="OnCreateScene"/> threw, which leaves a scene that nobody can use.</summary>
    internal bool HasFailed { get; private set; }

    /// <summary>
    /// Closes this scene. While it or something that belongs to it still comes or goes, it waits for that, but takes no
    /// more input and no other result.
    /// </summary>
    public void CloseScene() => Manager.RequestClose(this);

    /// <summary>Tells the scene, once, that it begins to leave.</summary>
    public void ExitScene()
    {
        if (!_onExitSceneCalled)
        {
            _onExitSceneCalled = true;
            OnExitScene();
        }
    }

    /// <summary>Runs the action in the next frame, unless the scene is hidden or closed before.</summary>
    public Routine Post(Action? action) => StartRoutine(RunAfter(null, action));

    /// <summary>Runs the action after seconds of real time.</summary>
    public Routine PostDelay(Action? action, float seconds) =>
        StartRoutine(RunAfter(seconds > 0 ? new WaitRealSeconds(seconds) : null, action));

    /// <summary>Runs the action after a routine, or anything else that a routine can wait for.</summary>
    public Routine PostDelay(Action? action, object routine) => StartRoutine(RunAfter(routine, action));

    /// <summary>Sets what a dialog hands back to the scene that opened it. The first answer to close with counts.</summary>
    public void SetSceneResult(object? result)
    {
        if (!Node.IsLeaving)
            _result = result;
    }

    public T GetSceneResult<T>(T defaultValue) => _result is null ? defaultValue : (T)_result;

    /// <summary>Switches the buttons off, while the scene still catches the pointer.</summary>
    internal void IgnoreInput()
    {
        if (!IsDestroyed)
            (Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>()).Interactable = false;
    }

    /// <summary>The controller lives. The views below it come to life right after.</summary>
    protected abstract void OnCreateScene();

    protected abstract void OnDestroyScene();

    /// <summary>Called before the first frame.</summary>
    protected virtual void OnStartScene()
    {
    }

    protected virtual void OnEnableSecene()
    {
    }

    protected virtual void OnDisableScene()
    {
    }

    /// <summary>The game got the focus back while the scene is open.</summary>
    protected virtual void OnResumeScene()
    {
    }

    /// <summary>A dialog that belonged to this scene has closed.</summary>
    protected internal virtual void OnDialogResult(SceneController dialog)
    {
    }

    protected virtual void OnSceneFocus(bool focus)
    {
    }

    /// <summary>The scene has fully arrived.</summary>
    protected internal virtual void OnEnteredScene()
    {
    }

    /// <summary>The scene begins to leave.</summary>
    protected virtual void OnExitScene()
    {
    }

    /// <summary>The back key was pressed while this scene is on top.</summary>
    protected virtual void OnBackButtonPressed()
    {
    }

    /// <summary>The open scene was given new <see cref="Args"/>.</summary>
    protected internal virtual void OnReceiveSceneArgs()
    {
    }

    /// <summary>A page or dialog of this scene came or went.</summary>
    protected internal virtual void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children)
    {
    }

    protected sealed override void OnCreated()
    {
        _inputHandler = SceneInputHandler.Instance;
        Manager.NotifyControllerState(this, SceneState.Awake);
        try
        {
            OnCreateScene();
        }
        catch (Exception exception)
        {
            HasFailed = true;
            Log.Error(exception);
        }
    }

    protected sealed override void OnEnabled()
    {
        // A scene that was only hidden for a while is open again.
        if (_hasStarted)
            Manager.NotifyControllerState(this, SceneState.Started);

        _inputHandler!.OnBackButtonPressed += HandleBackButton;
        OnEnableSecene();
    }

    protected sealed override void OnStarted()
    {
        _hasStarted = true;
        Manager.NotifyControllerState(this, SceneState.Started);
        OnStartScene();
    }

    protected sealed override void OnDisabled()
    {
        Manager.NotifyControllerState(this, SceneState.Disabled);
        _inputHandler!.OnBackButtonPressed -= HandleBackButton;
        OnDisableScene();
    }

    protected sealed override void OnDestroyed()
    {
        Manager.NotifyControllerState(this, SceneState.Destroyed);
        try
        {
            ExitScene();
        }
        finally
        {
            OnDestroyScene();
            _closed.TrySetResult();
        }
    }

    protected sealed override void OnFocusChanged(bool focused)
    {
        if (focused && Node.State == SceneState.Started)
            OnResumeScene();

        OnSceneFocus(focused);
    }

    private void HandleBackButton()
    {
        if (_inputHandler!.BackKeyReceiver is not { } receiver || receiver == Node)
            OnBackButtonPressed();
    }

    private static IEnumerator RunAfter(object? wait, Action? action)
    {
        yield return wait;
        action?.Invoke();
    }
}
