/*
 * Shows the outcome of a round for both players and leaves when the player continues or the wait
 * runs out. OnCreateScene attaches the view and hands the result to the presenter, which fills the
 * labels through SetRoundResult; that call also starts the countdown. The countdown has two
 * halves, a progress animation and a delayed routine, started together and ended together in
 * Close.
 */
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>What a round brought both players. It closes by itself after a while.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class RoundResultDialogScene
    : BrindleScene<IRoundResultDialogContract.IRoundResultDialogPresenter, RoundResultDialogPresenter>, IRoundResultDialogContract.IRoundResultDialogView
{
    public const string Endpoint = "RoundResultDialog";

    /// <summary>
    /// The pending countdown, or null when none is pending; StartCloseTimer and StopCloseTimer are
    /// what write it.
    /// </summary>
    private Routine? _timerRoutine;

    public void ShowMrecAd(string placement) => _mrecView.ShowMrec(placement);

    public void CloseMrecAd() => _mrecView.CloseMrec();

    public void SetRoundResult(RoundResultViewModel roundResult)
    {
        // TimeSpan is turned into seconds as a float, so 7.5 seconds stays 7.5. Expiry goes to the
        // presenter and does not close the scene directly.
        StartCloseTimer((float)roundResult.WaitTimerDuration.TotalSeconds, Presenter.OnTimerExpire);
        _mainPlayer.Bind(roundResult.MainPlayer.Player);
        _opponentPlayer.Bind(roundResult.OpponentPlayer.Player);
        _title.SetLocalizedText(roundResult.Title);
        _winScoreGoal.SetLocalizedText(roundResult.WinCondition);
        var (main, opponent) = (roundResult.MainPlayer, roundResult.OpponentPlayer);
        _roundResult.LeftPlayer.SetValues(main.HandScore, main.RoundScore, main.TotalScore);
        _roundResult.RightPlayer.SetValues(opponent.HandScore, opponent.RoundScore, opponent.TotalScore);
    }

    public void Close()
    {
        _progressAnimation.StopIfPlaying();
        // The routine is stopped before the scene goes, or it could still report an expiry to the
        // presenter after the player has continued.
        StopCloseTimer();
        CloseScene();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view goes first, because the presenter answers through it as soon as it has the
        // round.
        Presenter.AttachView(this);
        Presenter.Initialize(SceneArgs<RoundResultViewModel>.Read(Args));
    }

    protected override void BindView()
    {
        _mrecView.Initialize();
        _btnContinue.OnClickListener = _ => Presenter.OnBtnContinueClick();
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    private void StartCloseTimer(float seconds, Action onExpire)
    {
        // A second result must not leave the earlier routine running, or the dialog would expire
        // on the old time.
        StopCloseTimer();
        // Speed is the inverse of the wait: 8 seconds gives 0.125, so an animation one second long
        // at speed 1 ends along with the routine.
        _progressAnimation.AnimationSpeed = 1 / seconds;
        _progressAnimation.Restart();
        _timerRoutine = PostDelay(onExpire, seconds);
    }

    private void StopCloseTimer()
    {
        StopRoutine(_timerRoutine);
        _timerRoutine = null;
    }

    /// <summary>Which round.</summary>
    public sealed class OpenSceneArgs(RoundResultViewModel? data) : SceneArgs<RoundResultViewModel>(data);
}
