/*
 * Hosts the consent steps of a new player: it draws a background and the wordmark, and opens each
 * step as a dialog on top. The presenter decides what comes next. It calls the Open methods, and
 * when a dialog closes, OnDialogResult tells it which one that was. The flow leaves this scene
 * through OpenLauncher. The presenter is attached while the scene is created and detached when it
 * exits.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The ground on which a new player is asked for consent.</summary>
[SceneAttributes(Endpoint)]
public sealed class AppTrackingFlowScene
    : ZandleScene<IAppTrackingFlowContract.IAppTrackingFlowPresenter, AppTrackingFlowPresenter>, IAppTrackingFlowContract.IAppTrackingFlowView
{
    public const string Endpoint = "AppTrackingFlow";

    public static void Register() => SceneRegistry.Register<AppTrackingFlowScene>(static scene =>
    {
        Kit.Background(scene.Object);
        Wordmark.Build(scene.Object);
    });

    public void OpenLauncher(LauncherViewModel data) => Navigator.OpenLauncher(data);

    public void OpenUserAgreementsDialog() => Navigator.OpenUserAgreementsDialog(this);

    public void OpenAppTrackingDialog() => Navigator.OpenAppTrackingDialog(this);

    public void OpenAppTrackingRewardDialog() => Navigator.OpenAppTrackingRewardDialog(this);

    protected override void BindView()
    {
    }

    protected override void OnCreateScene()
    {
        // The base sets Navigator, so it has to run before the presenter is attached and can ask
        // for a dialog.
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        // The type of the closed dialog picks the presenter's callback, and no result is read from
        // it. A dialog of another type is passed over.
        switch (dialog)
        {
            case UserAgreementsDialogScene:
                Presenter.OnUserAgreementsDialogClosed();
                break;
            case AppTrackingDialogScene:
                Presenter.OnAppTrackingDialogClosed();
                break;
            case AppTrackingRewardDialogScene:
                Presenter.OnAppTrackingRewardDialogClosed();
                break;
        }
    }

    protected override void OnSceneFocus(bool focus) => Presenter.OnViewFocus(focus);

    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
