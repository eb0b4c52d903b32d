/*
 * Runs the score wheel scene as a passive view: clicks go to the presenter, which answers by
 * calling the public methods here. OnCreateScene attaches the view and hands over the game from
 * the scene's arguments. The presenter then offers one kind of spin, or the start of the game,
 * along with a way out. A spin goes through StartRouletteSpin, which locks the spin buttons, and
 * one of the EndRouletteSpin overloads, which unlocks them. OnExitScene releases the ads and the
 * presenter.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Where the player may spin for a multiple of his score before the game starts.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameScoreMultiplierScene
    : BrindleScene<IGameScoreMultiplierContract.IGameScoreMultiplierPresenter, GameScoreMultiplierPresenter>, IGameScoreMultiplierContract.IGameScoreMultiplierView
{
    public const string Endpoint = "GameScoreMultiplier";

    /// <summary>
    /// Collects what showing an ad returns. OnExitScene clears it before it destroys the presenter,
    /// which the ad viewers call back.
    /// </summary>
    private readonly CompositeDisposable _disposables = [];

    public void ShowBtnFreeSpin() => ShowSpinButton(_btnFreeSpin);

    public void ShowBtnPaidSpin() => ShowSpinButton(_btnPaidSpin);

    public void ShowBtnAdSpin() => ShowSpinButton(_btnAdSpin);

    /// <summary>
    /// Null for the spin reveals the start button and stops the wheel from taking input; null for
    /// the way out hides both close and skip.
    /// </summary>
    public void ShowBtnStartGame()
    {
        ShowSpinButton(null);
        ShowWayOut(null);
    }

    public void ShowBtnSkip() => ShowWayOut(_btnsSkip);

    public void ShowBtnClose() => ShowWayOut(_btnsClose);

    public void ShowRouletteInfo(RouletteViewModel roulette)
    {
        _rouletteView.SetRoulette(roulette);
        // With no prize won yet the title and subtitle keep the texts they have.
        if (roulette.ActivePrize.IsNone)
            return;

        _title.SetLocalizedText(StringId.ScoreWheelWonTitle.ToText().Replace("{n}", roulette.ActivePrize.Multiplier.ToReadableFraction()));
        _subtitle.SetLocalizedText(StringId.ScoreWheelWonText);
    }

    /// <summary>
    /// Ends a spin without a prize and at once, where the overload that takes a prize waits for the
    /// wheel.
    /// </summary>
    public void EndRouletteSpin()
    {
        _rouletteView.EndSpin();
        ShowSpinEnd();
    }

    public void OpenSpinRouletteErrorDialog(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    /// <summary>
    /// As an iterator it does nothing until it is run. The buttons are locked first, so that they
    /// cannot ask for a second spin, and the closing zoom is stopped before the opening one scales
    /// the same wheel. The wait then holds the caller for a third of a second while the spin gets
    /// going.
    /// </summary>
    public IEnumerator StartRouletteSpin()
    {
        SetSpinButtonsInteractable(false);
        _rouletteView.StartSpin();
        _spinEndAnimation.StopIfPlaying();
        _spinStartAnimation.PlayIfNotStarted();
        yield return new WaitSeconds(0.33f);
    }

    /// <summary>
    /// Waits until the wheel has finished with the prize, so the buttons stay locked and the wheel
    /// enlarged up to then.
    /// </summary>
    public IEnumerator EndRouletteSpin(RoulettePrizeViewModel roulettePrize)
    {
        yield return _rouletteView.EndSpin(roulettePrize);
        ShowSpinEnd();
    }

    public void SetAdLoaderVisible(bool visible)
    {
        _loader.SetActive(visible);
        _footer.SetActive(!visible);
    }

    /// <summary>
    /// Both kinds of ad report to the same presenter method, which is not told here which kind was
    /// shown.
    /// </summary>
    public void OpenInterstitialAd(string placement) =>
        _disposables.Add(new InterstitialVideoAd(placement).Show(new InterstitialAdViewer(Presenter.OnWatchAdResult)));

    public void OpenRewardedAd(string placement) =>
        _disposables.Add(new RewardedVideoAd(placement).Show(new RewardedAdViewer(Presenter.OnWatchAdResult)));

    public void OpenShowAdErrorDialog(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenGameMatchmaking(BrindleGameViewModel brindleGame) => Navigator.OpenMatchmaking(brindleGame);

    public void OpenShopDialog(ShopDialogViewModel shopDialog) => Navigator.OpenShopDialog(shopDialog);

    public void SetPlayerChipsBalance(long balance) => _balanceView.SetBalance(balance);

    public void SetPlayerAvatar(string avatar) => _avatarView.SetImage(avatar);

    public void SetPaidSpinPrice(long price) => _paidSpinPrice.Text = price.ToReadableNumber();

    protected override void BindView()
    {
        _rouletteView.Initialize();
        // The wheel and the three spin buttons make the same call without saying which was used,
        // so the presenter has to know by itself which spin is on offer.
        _rouletteView.OnRequestSpin = _ => Presenter.OnRequestSpin();
        foreach (var spin in SpinButtons)
            spin.OnClickListener = _ => Presenter.OnRequestSpin();
        _btnStartGame.OnClickListener = _ => Presenter.OnBtnStartGameClick();
        _balanceView.OnClickListener = _ => Presenter.OnBalanceClick();
        _avatarView.OnClickListener = _ => Presenter.OnAvatarClick();
        foreach (var close in _btnsClose)
            close.OnClickListener = _ => Presenter.OnBtnCloseClick();
        foreach (var skip in _btnsSkip)
            skip.OnClickListener = _ => Presenter.OnBtnSkipClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached before Initialize so that the presenter has something to show its
        // state on. Missing arguments become BrindleGameViewModel.None instead of null.
        Presenter.AttachView(this);
        Presenter.Initialize(SceneArgs<BrindleGameViewModel>.Read(Args) ?? BrindleGameViewModel.None);
        Presenter.TrackGameScoreMultiplierRouletteOpen();
    }

    /// <summary>As all ways out of here, it leads on to the game.</summary>
    protected override void OnBackButtonPressed()
    {
        // ShowWayOut gives all close buttons the same visibility, so the first speaks for them.
        // When neither way out is shown, as after ShowBtnStartGame, back counts as a skip.
        if (_btnsClose[0].IsVisible)
            Presenter.OnBtnCloseClick();
        else
            Presenter.OnBtnSkipClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        _disposables.Clear();
        Presenter.Destroy();
        Presenter.DetachView();
    }

    private AbstractButton[] SpinButtons => [_btnFreeSpin, _btnPaidSpin, _btnAdSpin];

    /// <param name="spin">None when there is nothing better left to win.</param>
    private void ShowSpinButton(AbstractButton? spin)
    {
        // A null spin equals none of the buttons, so all three are hidden and the start button
        // takes their place.
        foreach (var button in SpinButtons)
            button.SetVisible(button == spin);
        _btnStartGame.SetVisible(spin is null);
        _rouletteView.SetInteractable(spin is not null);
        // A new offer also lifts the lock that StartRouletteSpin may have left on the buttons.
        SetSpinButtonsInteractable(true);
    }

    private void ShowWayOut(AbstractButton[]? shown)
    {
        // Compares references, not contents: pass one of the two fields itself or null, since a
        // copy would hide everything.
        foreach (var close in _btnsClose)
            close.SetVisible(shown == _btnsClose);
        foreach (var skip in _btnsSkip)
            skip.SetVisible(shown == _btnsSkip);
    }

    private void SetSpinButtonsInteractable(bool interactable)
    {
        foreach (var button in SpinButtons)
            button.SetInteractable(interactable);
    }

    /// <summary>
    /// Undoes StartRouletteSpin for both ways of ending; the opening zoom stops before the closing
    /// one takes over the wheel's scale.
    /// </summary>
    private void ShowSpinEnd()
    {
        SetSpinButtonsInteractable(true);
        _spinStartAnimation.StopIfPlaying();
        _spinEndAnimation.PlayIfNotStarted();
    }

    /// <summary>The game to be started.</summary>
    public sealed class OpenSceneArgs(BrindleGameViewModel? data) : SceneArgs<BrindleGameViewModel>(data);
}
