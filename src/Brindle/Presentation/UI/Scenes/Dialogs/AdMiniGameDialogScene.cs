/*
 * Plays the round of ad, card choice and result as the presenter directs. The presenter runs the
 * Set...State routines; each brings the fading parts, buttons and cards into one state, starting
 * some fades alongside and waiting for others with yield return. Clicks, ad results and message
 * box answers go back to the presenter. The balance and the extra prize are kept in fields until
 * the result state shows them. Cards turn only through Turn, whose answer tells the routines
 * whether there is a movement to wait for.
 */
using System.Collections;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Shows an ad, then three cards of which the player turns one.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AdMiniGameDialogScene
    : BrindleScene<IAdMiniGameContract.IAdMiniGamePresenter, AdMiniGamePresenter>, IAdMiniGameContract.IAdMiniGameView
{
    public const string Endpoint = "AdMiniGameDialog";

    private const float SecondsBeforeLoading = 0.12f;
    private const float SecondsToTurn = 0.43f;
    private const float SecondsToReveal = 0.33f;
    private const float SecondsBetweenCards = 0.1f;

    private CompositeDisposable _adDisposables = null!;
    private long _chips;
    private bool _hasExtraPrize;

    /// <summary>What was won is counted once the balance is in sight.</summary>
    public void SetBalance(long balance)
    {
        // While the top bar is hidden the number is only stored. If 1000 was set for the choice
        // and 1200 arrives before the result, SetResultState counts from 1000 to 1200 in view of
        // the player.
        _chips = balance;
        if (_topBar.IsVisible)
            _balance.CountTo(balance);
    }

    public void SetAvatar(string avatar) => _avatar.SetImage(avatar);

    public void OpenRewardedAd(string placement)
    {
        // Disposes what is held for the previous ad before the next one is shown, so the two ads
        // do not both stay registered.
        _adDisposables.Clear();
        _adDisposables.Add(new RewardedVideoAd(placement).Show(new RewardedAdViewer(Presenter.OnWatchRewardedAd)));
    }

    public void OpenInterstitialAd(string placement)
    {
        _adDisposables.Clear();
        _adDisposables.Add(new InterstitialVideoAd(placement).Show(new InterstitialAdViewer(Presenter.OnWatchInterAd)));
    }

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void Close() => CloseScene();

    public void SetLostServerConnectionWarningVisible(bool visible)
    {
        _indicatorNoConnection.SetActive(visible);
        _indicatorWaiting.SetActive(!visible);
    }

    public void SetExtraPrize(string icon, long amount)
    {
        _extraPrizeIcon.SetImage(icon);
        _extraPrizeAmount.Text = $"+{amount.ToReadableNumber()}";
        _hasExtraPrize = true;
    }

    public IEnumerator SetInitializationState()
    {
        // Gives the scene a moment, then waits frame by frame until its entrance has finished, so
        // the fades below do not run into it.
        yield return new WaitSeconds(SecondsBeforeLoading);
        while (SceneTransitionIn is { IsPlaying: true })
            yield return null;
        // StartRoutine lets this fade run beside the next steps, whereas yield return holds the
        // routine until a step is done.
        StartRoutine(_topBar.SetVisible(false));
        StartRoutine(_content.SetVisible(false));
        _btnClose.Hide();
        _btnWatchAgain.Hide();
        yield return _loader.SetVisible(true);
        yield return HideCards();
    }

    public IEnumerator SetWaitingAdState()
    {
        StartRoutine(_topBar.SetVisible(false));
        StartRoutine(_light.SetVisible(false));
        _btnClose.Show();
        _btnWatchAgain.Hide();
        // The cards are turned back and the content faded out before the loader comes, so that
        // they do not overlap.
        yield return HideCards();
        yield return _content.SetVisible(false);
        yield return _loader.SetVisible(true);
    }

    public IEnumerator SetCardChoiceState()
    {
        _btnClose.Hide();
        _btnWatchAgain.Hide();
        StartRoutine(_topBar.SetVisible(false));
        // Sets the figure without counting, as the starting point for the count in SetResultState.
        _balance.SetBalance(_chips);
        yield return _loader.SetVisible(false);
        _title.SetActive(true);
        _extraPrize.SetActive(false);
        yield return _content.SetVisible(true);
        yield return HideCards();
    }

    public IEnumerator SetPickedState(int index)
    {
        // Brought to the front so that its neighbours do not cover it.
        _cards[index].Object.MoveToFront();
        _cards[index].SetSelected(true);
        // Makes the method an iterator: the lines above run when the routine is first advanced,
        // not when the method is called.
        yield break;
    }

    public IEnumerator SetResultState(List<AdGameCardViewModel> cards)
    {
        _title.SetActive(false);
        StartRoutine(_light.SetVisible(true));
        var hasTurned = false;
        // The |= always evaluates its right side, so ShowResult runs for every card even after one
        // has turned. A list shorter than the table gives null for the remaining cards.
        for (var i = 0; i < _cards.Length; i++)
            hasTurned |= ShowResult(_cards[i], cards.ElementAtOrDefault(i));
        GetAudio()?.PlayWinSfx();
        if (hasTurned)
            yield return new WaitSeconds(SecondsToTurn);

        yield return ShowAllCards();
        _extraPrize.SetActive(_hasExtraPrize);
        _btnWatchAgain.Show();
        _btnClose.Show();
        yield return _topBar.SetVisible(true);
        _balance.CountTo(_chips);
    }

    protected override void BindView()
    {
        _adDisposables = [];
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnCancel.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnWatchAgain.OnClickListener = _ => Presenter.OnBtnWatchAgainClick();
        // Each pass has its own index, so every card reports its own position.
        foreach (var (index, card) in _cards.Index())
            card.OnClickListener = _ => Presenter.OnCardClick(index);
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.Initialize();
        Presenter.TrackAdMiniGameOpen();
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnMessageBoxDialogResult(messageBox.Result);
    }

    /// <summary>Nobody leaves by mistake between an ad and its card.</summary>
    protected override void OnBackButtonPressed()
    {
        // Back is ignored while the cards are in sight without the close button, as during the
        // choice. With the content hidden or the close button shown, it acts like that button.
        if (!_content.IsVisible || _btnClose.IsVisible)
            Presenter.OnBtnCloseClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
        // Releases the ad's registration along with the scene.
        _adDisposables.Dispose();
    }

    /// <summary>Turns the player's card; the others wait.</summary>
    private bool ShowResult(AdPrizeCardView card, AdGameCardViewModel? result)
    {
        var isSelected = result is { IsSelected: true };
        // Cards that were not picked are kept or turned face down here; ShowAllCards reveals them
        // later. A missing result counts as not picked.
        var hasTurned = Turn(card, isSelected ? CardSide.Head : CardSide.Tails);
        card.SetSelected(isSelected);
        if (result is null)
            return hasTurned;

        card.SetPrize(result.PrizeAmount);
        card.SetContentSelected(isSelected);
        if (isSelected)
            card.Object.MoveToFront();
        return hasTurned;
    }

    private IEnumerator HideCards()
    {
        var hasTurned = false;
        foreach (var card in _cards)
        {
            hasTurned |= Turn(card, CardSide.Tails);
            card.SetSelected(false);
            card.SetContentSelected(false);
        }

        if (hasTurned)
            yield return new WaitSeconds(SecondsToTurn);
    }

    private IEnumerator ShowAllCards()
    {
        // ToList fixes the cards and their numbers before any turn changes TargetSide. With one
        // card already open, the other two start at 0 and 0.1 seconds.
        foreach (var (turn, card) in _cards.Where(static card => card.TargetSide != CardSide.Head).Index().ToList())
            PostDelay(() => Turn(card, CardSide.Head), turn * SecondsBetweenCards);
        yield return new WaitSeconds(SecondsToReveal);
    }

    private bool Turn(AdPrizeCardView card, CardSide side)
    {
        // A card already headed for that side is left alone, without animation or sound, and false
        // lets the caller skip its wait.
        if (card.TargetSide == side)
            return false;

        card.SetSide(side, animate: true, withScaleAnimation: true);
        GetAudio<IBrindleAudioRepository>()?.PlayDrawDiceSfx();
        return true;
    }
}
