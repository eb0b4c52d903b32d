/*
 * Asks a question with three buttons and leaves the answer as the scene's result, which
 * RateAppScene reads through Result once the dialog reports back. Taps go to the presenter, which
 * can end the dialog through Close. The presenter is attached when the scene is created and
 * detached when it exits.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Asks whether the player would rate the game, now or later.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class RateAppDialogScene
    : AppSceneController<IRateAppDialogContract.IRateAppDialogPresenter, RateAppDialogPresenter>, IRateAppDialogContract.IRateAppDialogView
{
    public const string Endpoint = "RateAppDialog";

    public RateAppDialogResultVariant Result => GetSceneResult(RateAppDialogResultVariant.Rate);

    public void Close(RateAppDialogResultVariant result)
    {
        // The result is stored before closing, so that it is in place when the opener asks for it.
        SetSceneResult(result);
        CloseScene();
    }

    protected override void BindView()
    {
        _btnRate.OnClickListener = _ => Presenter.OnBtnRateClick();
        _btnLater.OnClickListener = _ => Presenter.OnBtnLaterClick();
        // Closing the dialog counts as answering later.
        _btnClose.OnClickListener = _ => Presenter.OnBtnLaterClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
