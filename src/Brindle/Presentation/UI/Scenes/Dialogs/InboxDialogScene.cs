/*
 * Plays inbox messages one at a time on a single card, as the presenter asks for them.
 * ShowIncomingMessage and HideActiveMessage are coroutines: they do nothing until they are stepped
 * through, and they end after their animation. Both work on the same view, so a message should be
 * hidden before the next is shown. Loading starts only in OnEnteredScene, after the view has been
 * attached in OnCreateScene.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Tells the player one message after the other, and what each brings.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class InboxDialogScene
    : BrindleScene<IInboxDialogContract.IInboxDialogPresenter, InboxDialogPresenter>, IInboxDialogContract.IInboxDialogView
{
    public const string Endpoint = "InboxDialog";

    private PrizesAdapter _prizesAdapter = null!;
    private bool _isFirstMessageShown;

    /// <summary>
    /// True while the card is on its way in or out, whichever of the three animations is running.
    /// </summary>
    private bool IsMessageAnimationPlaying =>
        _messageFirstEnterAnimation.IsPlaying || _messageEnterAnimation.IsPlaying || _messageExitAnimation.IsPlaying;

    public IEnumerator ShowIncomingMessage(InboxMessageViewModel message)
    {
        _messageView.Object.SetActive(true);
        // The texts and prizes are filled in before the animation begins, so the card doesn't
        // enter with the last message's content.
        Show(message);
        // The flag is read before it is set: the first call gets the first-enter animation, and
        // later calls in this scene get the other one.
        var animation = _isFirstMessageShown ? _messageEnterAnimation : _messageFirstEnterAnimation;
        _isFirstMessageShown = true;
        yield return animation.Begin();
    }

    public IEnumerator HideActiveMessage()
    {
        // Waits a frame at a time until a running animation is over, so that the exit doesn't
        // start in the middle of an entrance.
        while (IsMessageAnimationPlaying)
            yield return null;
        // With no message on the stage there is nothing to animate, and the coroutine ends at
        // once.
        if (_messageView.Object.IsActive)
            yield return _messageExitAnimation.Begin();
    }

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _prizesAdapter = new(_rewardViewRef, _messageView.PrizesContanier);
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _messageView.OnBtnContinueClickListener = _ => Presenter.OnBtnContinueClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        // Arguments that are missing or of another type don't match the pattern and count as
        // false.
        Presenter.LoadData(Args is SceneArgs { WithEmptyMessage: true });
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        Presenter.OnBtnCloseClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void Show(InboxMessageViewModel message)
    {
        _messageView.SetTitle(message.Title);
        _messageView.SetMessage(message.Message);
        _messageView.SetPrizesVisible(message.HasRewards);
        // The league result depends on ActiveLeague, while the header depends on MessageVariant,
        // so the two are set independently.
        _messageView.SetLeagueResultVisible(message.ActiveLeague is not null);
        _prizesAdapter.SetData(message.Rewards);
        // At most one flag is true. A new variant needs its own header here, or the card shows
        // none of the four.
        _messageView.SetHeader(
            messageHeader: message.MessageVariant == InboxMessageViewVariant.Notification,
            leaguesHeader: message.MessageVariant == InboxMessageViewVariant.League,
            tournamentHeader: message.MessageVariant == InboxMessageViewVariant.Tournament,
            missionHeader: message.MessageVariant == InboxMessageViewVariant.Mission);
        if (message.ActiveLeague is not { } league)
            return;

        // With no previous league the current one stands on both sides, so the view doesn't keep
        // the icon and tier of an earlier message.
        var previous = message.PrevLeague ?? league;
        _messageView.SetActiveLeague(league.DivisionIconPath, league.Tier);
        _messageView.SetPrevLeague(previous.DivisionIconPath, previous.Tier);
        _messageView.SetLeagueResult(message.LeagueResut);
    }

    /// <summary>Whether an empty inbox shows samples.</summary>
    public sealed class SceneArgs : Bundle
    {
        private const string Key = "";

        public SceneArgs(bool withEmptyMessage) => Set(Key, withEmptyMessage);

        public bool WithEmptyMessage => Get(Key, false);
    }
}
