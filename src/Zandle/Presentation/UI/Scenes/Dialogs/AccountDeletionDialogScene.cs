/*
 * Covers the screen with a shade and a spinner while the presenter deals with the account's
 * deletion. The presenter is attached when the scene is created, but hears OnViewCreated only when
 * the scene starts. It ends the wait through Close, and whoever opened the dialog reads the
 * outcome from Result.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Covers the screen while the player's account is deleted, and closes by itself.</summary>
[SceneAttributes(Endpoint)]
public sealed class AccountDeletionDialogScene
    : ZandleScene<IAccountDeletionDialogContract.IAccountDeletionDialogPresenter, AccountDeletionDialogPresenter>,
    IAccountDeletionDialogContract.IAccountDeletionDialogView
{
    public const string Endpoint = "AccountDeletionDialog";

    /// <summary>Whether the account is gone.</summary>
    public bool Result => GetSceneResult(false);

    public static void Register() => SceneRegistry.Register<AccountDeletionDialogScene>(static scene =>
    {
        Kit.Shade(scene.Object);
        Kit.Spinner(scene.Object, 128);
        (scene.SceneTransitionIn, scene.SceneTransitionOut) = Kit.FadeTransition(scene.Object);
    });

    public void Close(bool result)
    {
        // Stored before closing, so that the opener finds it in Result. If nothing was stored,
        // Result is false and the account counts as not deleted.
        SetSceneResult(result);
        CloseScene();
    }

    protected override void BindView()
    {
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
    }

    protected override void OnStartScene()
    {
        base.OnStartScene();
        Presenter.OnViewCreated();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
