/*
 * Shows the jackpot screen and plays its rounds as a passive view: clicks and the slot the token
 * enters go to the presenter, which answers through the setters and the coroutines. Each coroutine
 * stages one phase, from loading over the ready board and the falling token to the shown prize,
 * and the last one reports back so that the presenter can go on. The phases share the token, the
 * lit prize slots, the stage that the camera movement scales, and a flag that lets a touch cut the
 * result short. The presenter has to be attached before it is initialized.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Jackpot;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The jackpot: the player buys a drop, and watches the token find its slot.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class JackpotScene : BrindleScene<IJackpotContract.IJackpotPresenter, JackpotPresenter>, IJackpotContract.IJackpotView
{
    public const string Endpoint = "Jackpot";

    private const float SecondsBeforeLoading = 0.12f;
    private const float SecondsBeforeResult = 1.14f;
    private const float ResultSeconds = 2.34f;

    private bool _isResultRead;

    public void SetChipsBalance(long balance) => _result.SetBalance(balance);

    public void SetTicketsBalance(long balance) => _ticketsBalance.SetBalance(balance);

    public void SetAvatar(string avatar)
    {
        _avatar.SetImage(avatar);
        _result.SetAvatar(avatar);
    }

    public void SetPrizes(List<JackpotPrizeViewModel> prizeViewStates)
    {
        // Zip pairs slots and prizes by position and stops at the shorter side: with fewer prizes
        // than slots, the remaining slots keep their former text.
        foreach (var (slot, prize) in _prizes.Zip(prizeViewStates))
            slot.SetPrizeValue(prize.IsJackpot ? "JACKPOT" : prize.Amount.ToReadableNumber());
    }

    public void SetGamePrice(long price) => _gamePrice.Text = price.ToReadableNumber();

    public void Close() => Navigator.GoBackOrDefault();

    public void OpenMessageBox(MessageBoxDialogViewModel messageBoxInfo) => Navigator.OpenMessageBoxDialog(this, messageBoxInfo);

    public void OpenShopDialog(ShopDialogViewModel shopDialogInfo) => Navigator.OpenShopDialog(shopDialogInfo);

    public void SetLostServerConnectionWarningVisible(bool visible)
    {
        // Warning and loader are opposites here, so hiding the warning also turns the loader on.
        _indicatorNoConnection.SetVisible(visible);
        _loader.SetVisible(!visible);
    }

    public IEnumerator SetInitializationState()
    {
        yield return new WaitSeconds(SecondsBeforeLoading);
        // The pattern fails on null as well, so a scene opened without a transition goes on at
        // once.
        while (SceneTransitionIn is { IsPlaying: true })
            yield return null;
        // Board and game UI are hidden alongside; only the loading view is waited for.
        StartRoutine(_board.SetVisible(false));
        StartRoutine(_gameUI.SetVisible(false));
        yield return _loading.SetVisible(true);
    }

    public IEnumerator SetReadyState()
    {
        yield return _loading.SetVisible(false);
        // The token goes back to the start before the board is shown, so that the new round does
        // not open with it in the last slot.
        _jackpotToken.Freeze(JackpotBoard.Start);
        SetPrizesSelected(true);
        StartRoutine(MoveCamera(isReset: true)); // a drop that was refused has brought the board nearer
        yield return _board.SetVisible(true);
        yield return _gameUI.SetVisible(true);
        _result.KeepBalance();
    }

    public IEnumerator Play()
    {
        // The ready board has all its slots lit. They go dark here so that the winning slot can
        // stand out when SetCompletedState lights it.
        SetPrizesSelected(false);
        _jackpotToken.Freeze(JackpotBoard.Start);
        // The camera is started and not waited for, so the phase ends as soon as the game UI is
        // hidden, even if the board is still moving.
        StartRoutine(MoveCamera(isReset: false));
        yield return _gameUI.SetVisible(false);
    }

    /// <summary>
    /// Only starts the fall and ends at once. The landing is reported separately, through
    /// OnSlotEntered to the presenter's OnTokenDrop.
    /// </summary>
    public IEnumerator DropToken(int sectionIndex)
    {
        _jackpotToken.Drop(TokenFall.Into(sectionIndex, Random.Shared));
        yield break;
    }

    public IEnumerator SetCompletedState(JackpotPrizeViewModel resultPrize)
    {
        // A negative index means that no slot is to be lit; the amount is still set and the sound
        // still played. Any other index has to lie within the slots.
        if (resultPrize.Index >= 0)
            _prizes[resultPrize.Index].SetSelected(true);
        _result.SetPrize(resultPrize.Amount, resultPrize.IsJackpot);
        GetAudio()?.PlayWinSfx();
        // A jackpot asks for the same sound a second time.
        if (resultPrize.IsJackpot)
            GetAudio()?.PlayWinSfx();
        yield break;
    }

    public IEnumerator SetResultState(JackpotPrizeViewModel resultPrize)
    {
        yield return new WaitSeconds(SecondsBeforeResult);
        StartRoutine(MoveCamera(isReset: true));
        // Cleared before the prize appears, or the touch that ended the last result would skip
        // this one. A touch while the prize is still appearing counts too, and the loop below then
        // ends without waiting.
        _isResultRead = false;
        yield return _prizeUI.SetVisible(true);
        _result.CountBalance();
        // Adds up frame times until 2.34 seconds have passed or the result is touched; at 0.02
        // seconds a frame that is about 117 frames.
        for (var time = 0f; time < ResultSeconds && !_isResultRead; time += Clock.DeltaTime)
            yield return null;
        yield return _prizeUI.SetVisible(false);
        // Sent by the scene itself once the prize is hidden, whether time ran out or the player
        // touched the result.
        Presenter.OnBtnContinueClick();
    }

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnPlay.OnClickListener = _ => Presenter.OnBtnPlayClick();
        _ticketsBalance.OnClickListener = _ => Presenter.OnBtnBalanceClick();
        _avatar.OnClickListener = _ => Presenter.OnAvatarClick();
        _jackpotToken.OnSlotEntered = slot => Presenter.OnTokenDrop(slot);
        _result.OnTouchListener = () => _isResultRead = true;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Attached first, so that the presenter has a view to call while it initializes.
        Presenter.AttachView(this);
        Presenter.Initialize();
        Presenter.TrackJackpotOpen();
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Only a message box has an answer for the presenter; results of other dialogs, such as
        // the shop, go no further than the base class.
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnMessageBoxDialogResult(messageBox.Result);
    }

    /// <summary>
    /// Takes the same way as the close button, so the presenter treats both alike.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void SetPrizesSelected(bool selected) => _prizes.ForEach(prize => prize.SetSelected(selected));

    /// <summary>The board comes nearer while the token falls.</summary>
    private IEnumerator MoveCamera(bool isReset)
    {
        var stage = _stage.Transform;
        // This method has no yield of its own, so size and place are read at the call. The
        // movement starts from wherever the stage stands, and turning back halfway causes no jump.
        // X alone is enough, since the scale is set equally on X and Y.
        var (size, place) = (stage.LocalScale.X, stage.AnchoredPosition);
        var (endSize, endPlace) = isReset ? (1, s_restPosition) : (DropScale, s_dropPosition);
        return View.ContinuesIEnumerator(Curve.Ease(CameraSeconds), 0, progress =>
        {
            var scale = float.Lerp(size, endSize, progress);
            stage.LocalScale = new(scale, scale, 1);
            stage.AnchoredPosition = Vector2.Lerp(place, endPlace, progress);
        });
    }
}
