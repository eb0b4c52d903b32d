/*
 * Shows what leaving costs and returns the player's choice as the scene's result. OnCreateScene
 * attaches the view and passes the cost data to the presenter, and the presenter is told that the
 * view is ready once the scene has been entered. The stay, close and back buttons all count as
 * staying. The ad is initialised in BindView and shown or closed on the presenter's request.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Asks whether to leave the game, and says what that costs. Whatever closes it without an answer means to stay.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class QuitGameDialogScene
    : BrindleScene<IQuitGameDialogContract.IQuitGameDialogPresenter, QuitGameDialogPresenter>, IQuitGameDialogContract.IQuitGameDialogView
{
    public const string Endpoint = "QuitGameDialog";

    /// <summary>True leaves the game.</summary>
    public bool Result => GetSceneResult(false);

    public void SetQuitGameInfo(QuitGameInfoViewModel quitGameInfo)
    {
        // One of the two texts is shown, never both. The amount is judged separately: a cost of
        // 500 shows the row, while 0 hides it, whichever text is up.
        _freeToLeaveContent.SetActive(quitGameInfo.IsFreeToLeave);
        _punishmentToLeaveContent.SetActive(!quitGameInfo.IsFreeToLeave);
        _lostCurrencyAmountContent.SetActive(quitGameInfo.LostCurrencyAmount > 0);
        _lostCurrencyAmountValue.Text = quitGameInfo.LostCurrencyAmount.ToReadableNumber();
    }

    public void CloseWithResult(bool leaveCurrentGame)
    {
        // The result is stored before closing, so that whoever opened the dialog can read it
        // afterwards.
        SetSceneResult(leaveCurrentGame);
        CloseScene();
    }

    public void ShowMrec(string placement) => _mrecAd.ShowMrec(placement);

    public void HideMrec() => _mrecAd.CloseMrec();

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without data the presenter is not initialised, but the opening is tracked all the same.
        // AttachView comes first, as Initialize works through the view.
        if (SceneArgs<QuitGameInfoViewModel>.Read(Args) is { } info)
            Presenter.Initialize(info);
        Presenter.TrackQuitGameDialogOpen();
    }

    protected override void BindView()
    {
        // Prepares the ad widget before ShowMrec or HideMrec can be asked of it.
        _mrecAd.Initialize();
        _btnStay.OnClickListener = _ => Presenter.OnBtnStayClick();
        _btnClose.OnClickListener = _ => Presenter.OnBtnStayClick();
        _btnLeave.OnClickListener = _ => Presenter.OnBtnLeaveClick();
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        // Kept apart from OnCreateScene: this runs once the scene has been entered, not while it
        // is being set up.
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        Presenter.OnBtnStayClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>What leaving costs.</summary>
    public sealed class OpenSceneArgs(QuitGameInfoViewModel? data) : SceneArgs<QuitGameInfoViewModel>(data);
}
