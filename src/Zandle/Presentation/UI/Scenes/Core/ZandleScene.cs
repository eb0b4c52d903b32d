using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Core;

/// <summary>The base of the game's scenes that need no presenter: knows the way to the others, and the game's sounds.</summary>
public abstract class ZandleScene : AppSceneController
{
    public IZandleNavigator Navigator { get; private set; } = null!;

    public virtual void GoBack() => Navigator.GoBack();

    /// <summary>None when the scene has no sounds.</summary>
    public new IZandleAudioRepository? GetAudio() => GetAudio<IZandleAudioRepository>();

    protected override void OnCreateScene()
    {
        Navigator = ZandleNavigator.Instance;
        base.OnCreateScene();
    }
}

/// <summary>The base of the game's screens and dialogs: knows the way to the others, and the game's sounds.</summary>
public abstract class ZandleScene<TPresenter, TPresenterImpl> : AppSceneController<TPresenter, TPresenterImpl>
    where TPresenter : class, IPresenter
    where TPresenterImpl : TPresenter, new()
{
    public IZandleNavigator Navigator { get; private set; } = null!;

    public virtual void GoBack() => Navigator.GoBack();

    /// <summary>None when the scene has no sounds.</summary>
    public new IZandleAudioRepository? GetAudio() => GetAudio<IZandleAudioRepository>();

    protected override void OnCreateScene()
    {
        Navigator = ZandleNavigator.Instance;
        base.OnCreateScene();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        if (dialog is AdDialogScene ad)
            OnAdDialogResult(ad.Result);
    }

    /// <summary>Hears how the ad went that this scene has asked for.</summary>
    protected virtual void OnAdDialogResult(AdDialogResult result)
    {
    }
}
