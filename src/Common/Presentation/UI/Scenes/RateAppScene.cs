using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Leads from the question whether the player would rate the game to the store. It shows nothing of its own.</summary>
public abstract class RateAppScene<TScenePresenter> : AppSceneController<IRateAppContract.IRateAppPresenter, TScenePresenter>, IRateAppContract.IRateAppView
    where TScenePresenter : IRateAppContract.IRateAppPresenter, new()
{
    public async Task<bool> OpenRateAppDialog() => await OpenRateAppDialog(this) is not null;

    public void Close() => CloseScene();

    /// <summary>Opens the question as a dialog of that scene.</summary>
    protected abstract Task<SceneController?> OpenRateAppDialog(SceneController instigator);

    protected override void BindView()
    {
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnViewReady();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        if (dialog is RateAppDialogScene rateApp)
            Presenter.OnRateAppDialogResult(rateApp.Result);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
