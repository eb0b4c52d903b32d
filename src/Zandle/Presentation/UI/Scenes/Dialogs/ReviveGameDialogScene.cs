/*
 * Runs the offer to continue a lost game until the player answers or the time is up. The presenter
 * gets the clicks, the outcome of the ad dialog and the expiry of the timer. It starts the
 * countdown through SetTimer and ends the dialog through Close, which stores the answer that
 * Result reads.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Offers, for some seconds, to go on with a lost game.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ReviveGameDialogScene
    : ZandleScene<IReviveGameDialogContract.IReviveGameDialogPresenter, ReviveGameDialogPresenter>, IReviveGameDialogContract.IReviveGameDialogView
{
    public const string Endpoint = "ReviveGameDialog";

    /// <summary>Whether the game goes on.</summary>
    public bool Result => GetSceneResult(false);

    public void SetTimer(int duration) => StartRoutine(CountDown(duration));

    public void OpenAdDialog(AdDialogViewModel adDialog) => Navigator.OpenAdDialog(this, adDialog);

    public void Close(bool success)
    {
        // The result is stored before the scene closes, so it is in place for whoever reads it
        // then. Without one, Result is false.
        SetSceneResult(success);
        CloseScene();
    }

    protected override void BindView()
    {
        _btnPositive.OnClickListener = _ => Presenter.OnBtnPositiveClick();
        _btnNegative.OnClickListener = _ => Presenter.OnBtnNegativeClick();
        _btnCancel.OnClickListener = _ => Presenter.OnBtnCancelClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without readable arguments the presenter stays attached, but its OnCreateView is
        // skipped.
        if (OpenSceneArgs.Read(Args) is { } data)
            Presenter.OnCreateView(data);
    }

    protected override void OnAdDialogResult(AdDialogResult result) => Presenter.OnAdDialogResult(result);

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>
    /// Advances once a frame by the time that has passed. The duration arrives as an int and is
    /// widened to float, so the share of time left is not cut to whole numbers.
    /// </summary>
    private IEnumerator CountDown(float duration)
    {
        for (var remaining = duration; remaining > 0;)
        {
            remaining -= Clock.DeltaTime;
            // Rounding up keeps a second on display until it is used up: 4.2 left shows 5, 0.3
            // shows 1, and 0 appears only when the time has run out.
            _countdownTimer.SetTimerDuration((int)MathF.Ceiling(remaining));
            _countdownTimer.SetTimerProgress(remaining / duration);
            yield return null;
        }

        // Reached one frame after the last update, or at once if the duration is zero or less, as
        // the loop is then skipped.
        Presenter.OnTimerExpire();
    }

    /// <summary>How long the offer stands.</summary>
    public sealed class OpenSceneArgs(ReviveGameDialogViewModel data) : SceneArgs<ReviveGameDialogViewModel>(data);
}
