using System.Collections;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Core;

/// <summary>The base of every screen and dialog: its sounds, its arrival and departure, and word of a new style or language.</summary>
public abstract class AppSceneController : SceneController, ISceneTransition
{
    private ICommonAudioRepository? _audio;

    public AbstractAnimation? SceneTransitionIn { get; set; }

    public AbstractAnimation? SceneTransitionOut { get; set; }

    public EnvironmentSystem EnvironmentHandler { get; private set; } = null!;

    public LocalizationSystem LocalizationHandler { get; private set; } = null!;

    public ICommonAudioRepository? GetAudio() => _audio;

    public T? GetAudio<T>() where T : class, ICommonAudioRepository => (T?)_audio;

    public virtual TransitionOperation SceneIn(string fromScene)
    {
        DialogLayer.Arrange();
        return SceneTransitionIn is null
            ? TransitionOperation.Completed
            : AnimationsUtils.CreateTransition(SceneTransitionIn, SceneTransitionOut, isTransitionIn: true);
    }

    public virtual TransitionOperation SceneOut(string toScene)
    {
        DialogLayer.Arrange();
        return SceneTransitionOut is null
            ? TransitionOperation.Completed
            : AnimationsUtils.CreateTransition(SceneTransitionIn, SceneTransitionOut, isTransitionIn: false);
    }

    /// <summary>Leads to the system's browser or mail program. Where there is none, the player is told the address.</summary>
    public async void OpenWebPage(string uri)
    {
        if (GameHost.Current is { } host && !await host.OpenAddress(uri) && IsValid)
            Manager.RequestScene(OpenSceneParams.CreateDialogParams<AddressDialogScene>().SetParent(this).SetSceneArgs(new SceneArgs<string>(uri)).Create()).Forget();
    }

    /// <summary>Adds the place for everything that comes and goes with the scene. A screen's background stays outside: they all look alike, and would flicker.</summary>
    protected SceneObject AddFadingContent()
    {
        var content = new SceneObject("Content", Object);
        content.Transform.Fill();
        (SceneTransitionIn, SceneTransitionOut) = Kit.FadeTransition(content);
        return content;
    }

    /// <summary>For a page that may stay open over midnight, and has something new then.</summary>
    protected static IEnumerator WatchDay(Action onDayChanged)
    {
        for (var day = WallClock.Now.Date; ;)
        {
            yield return new WaitRealSeconds(1);
            if (WallClock.Now.Date == day)
                continue;

            day = WallClock.Now.Date;
            onDayChanged();
        }
    }

    protected override void OnCreateScene()
    {
        _audio = ICommonApplication.Impl.Instance!.GetRepositoriesFactory().CreateAudioRepository();
        EnvironmentHandler = EnvironmentSystem.Instance;
        LocalizationHandler = LocalizationSystem.Instance;
        EnvironmentHandler.OnEnvironmentChanged += HandleEnvironmentChanged;
        LocalizationHandler.OnLocalizationChanged += OnLocalizationChanged;
    }

    protected override void OnDestroyScene()
    {
        if (EnvironmentHandler is not null)
            EnvironmentHandler.OnEnvironmentChanged -= HandleEnvironmentChanged;
        if (LocalizationHandler is not null)
            LocalizationHandler.OnLocalizationChanged -= OnLocalizationChanged;
    }

    protected virtual void OnEnvironmentChanged(EnvironmentChangedEventArgs obj)
    {
    }

    protected virtual void OnLocalizationChanged()
    {
    }

    private void HandleEnvironmentChanged(object? sender, EnvironmentChangedEventArgs change) => OnEnvironmentChanged(change);
}

/// <summary>
/// A screen with a presenter. In <see cref="BindView"/> the screen wires its widgets; after the base's
/// <see cref="OnCreateScene"/> it attaches itself to the presenter, and detaches itself when it leaves.
/// </summary>
public abstract class AppSceneController<TPresenter, TPresenterImpl> : AppSceneController
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    public TPresenter Presenter { get; private set; } = null!;

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter = new TPresenterImpl();
        BindView();
    }

    /// <summary>Wires the screen's buttons, lists and pagers. The presenter exists, but does not know the screen yet.</summary>
    protected abstract void BindView();
}
