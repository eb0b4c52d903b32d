/*
 * Connects five switches to a presenter in both directions: a click is reported to it, and it sets
 * the shown state through the matching setter. No setting is stored here. The presenter is
 * attached before OnViewReady, where it can first set the switches.
 */
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

/// <summary>Switches for those who test the game, in their own language.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class InternalTestingDialogScene
    : ZandleScene<IInternalTestingDialogContract.IInternalTestingDialogPresenter, InternalTestingDialogPresenter>,
    IInternalTestingDialogContract.IInternalTestingDialogView
{
    public const string Endpoint = "InternalTestingDialog";

    public void SetAdsTestModeEnabled(bool enabled) => _switchAdsTestMode.SetSelected(enabled);

    public void SetLoggingEnabled(bool enabled) => _loggingSwitch.SetSelected(enabled);

    public void SetSandboxModeEnabled(bool enabled) => _switchSandboxMode.SetSelected(enabled);

    public void SetEasyModeEnabled(bool enabled) => _switchEasyMode.SetSelected(enabled);

    public void SetSandboxTournamentEnabled(bool enabled) => _switchSandboxTournament.SetSelected(enabled);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        // The handlers drop their argument and pass on just the fact of the click, so the
        // presenter has to work out the new state itself. A new switch needs a row, a handler here
        // and a setter.
        _switchAdsTestMode.OnClickListener = _ => Presenter.OnBtnAdsTestModeClick();
        _loggingSwitch.OnClickListener = _ => Presenter.OnBtnLoggingClick();
        _switchSandboxMode.OnClickListener = _ => Presenter.OnBtnSandboxModeClick();
        _switchEasyMode.OnClickListener = _ => Presenter.OnBtnEasyModeClick();
        _switchSandboxTournament.OnClickListener = _ => Presenter.OnBtnSandboxTournamentClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        Presenter.OnViewReady();
    }

    /// <summary>
    /// The back button takes the same path as the close button, so closing stays the presenter's
    /// decision.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }
}
