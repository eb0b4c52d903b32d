namespace Kestrova.Core.Scenes;

/// <summary>Which scene to open, how, and with which arguments.</summary>
public sealed class OpenSceneParams
{
    private OpenSceneParams()
    {
    }

    /// <summary>The scene's name.</summary>
    public string? Endpoint { get; private init; }

    public SceneController? Parent { get; private init; }

    public bool IsDialog { get; private init; }

    /// <summary>A dialog that covers everything, so that nothing else needs to be drawn.</summary>
    public bool IsFullscreenDialog { get; private init; }

    public Bundle? SceneArgs { get; private init; }

    /// <summary>
    /// Whether it says something else each time, so that a second one waits until the first has been read. Any other
    /// dialog that is asked for again while it is open was asked for by a repeated tap.
    /// </summary>
    public bool IsMessage { get; private init; }

    /// <summary>Whether it belongs to a scene that still exists.</summary>
    public bool IsChild => Parent is { IsDestroyed: false };

    public bool IsGlobalDialog => IsDialog && !IsChild;

    public static GeneralParamsBuilder CreateParams(string endpoint) => new GeneralParamsBuilder().SetEndpoint(endpoint);

    public static GeneralParamsBuilder CreateParams<T>() where T : SceneController => new GeneralParamsBuilder().SetEndpoint<T>();

    public static DialogParamsBuilder CreateDialogParams(string endpoint) => new DialogParamsBuilder().SetEndpoint(endpoint);

    public static DialogParamsBuilder CreateDialogParams<T>() where T : SceneController => new DialogParamsBuilder().SetEndpoint<T>();

    public abstract class Builder
    {
        public abstract OpenSceneParams Create();
    }

    public abstract class Builder<TSelf> : Builder where TSelf : Builder<TSelf>
    {
        private protected string? Endpoint { get; private set; }

        private protected Bundle? SceneArgs { get; private set; }

        private protected SceneController? Parent { get; private set; }

        public TSelf SetEndpoint(string? name)
        {
            Endpoint = name;
            return (TSelf)this;
        }

        public TSelf SetEndpoint<T>() where T : SceneController => SetEndpoint(SceneManager.GetSceneAttributes<T>().SceneName);

        public TSelf SetSceneArgs(Bundle? args)
        {
            SceneArgs = args;
            return (TSelf)this;
        }

        public TSelf SetParent(SceneController? parent)
        {
            Parent = parent;
            return (TSelf)this;
        }
    }

    /// <summary>Asks for a screen or, with a parent, for a page inside it.</summary>
    public sealed class GeneralParamsBuilder : Builder<GeneralParamsBuilder>
    {
        public override OpenSceneParams Create() => new() { Endpoint = Endpoint, Parent = Parent, SceneArgs = SceneArgs };
    }

    public sealed class DialogParamsBuilder : Builder<DialogParamsBuilder>
    {
        private bool _fullscreenDialog;
        private bool _isMessage;

        public DialogParamsBuilder SetFullscreenDialog(bool fullscreen)
        {
            _fullscreenDialog = fullscreen;
            return this;
        }

        public DialogParamsBuilder SetMessage(bool isMessage)
        {
            _isMessage = isMessage;
            return this;
        }

        public override OpenSceneParams Create() => new()
        {
            Endpoint = Endpoint,
            Parent = Parent,
            SceneArgs = SceneArgs,
            IsDialog = true,
            IsFullscreenDialog = _fullscreenDialog,
            IsMessage = _isMessage,
        };
    }
}
