/*
 * Connects the settings controls to a presenter that holds the logic. Clicks go out through
 * BindView without any state, and the presenter answers through the setters, which change what a
 * row shows. Choices and messages open as further dialogs with this scene as their owner, and
 * their results return through OnDialogResult. OnCreateScene attaches the view before it passes
 * the arguments on, and OnExitScene detaches it.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>The switches of the game and of the table, which take effect at once, and the links to what there is to read.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class SettingsDialogScene
    : BrindleScene<IBrindleSettingsContract.IBrindleSettingsDialogPresenter, BrindleSettingsDialogPresenter>,
        IBrindleSettingsContract.IBrindleSettingsDialogView
{
    /// <summary>
    /// A constant because the attribute on the class takes it, and attribute arguments must be
    /// known at compile time.
    /// </summary>
    public const string Endpoint = "SettingsDialog";

    /// <summary>
    /// Shows a state and stores nothing. The presenter has to call this or its sibling setters for
    /// the state to appear, both at the start and after a change.
    /// </summary>
    public void SetEcoModeEnabled(bool enabled) => _btnEcoMode.SetSelected(enabled);

    public void SetMusicEnabled(bool enabled) => _btnMusic.SetSelected(enabled);

    public void SetSoundsEnabled(bool enabled) => _btnSounds.SetSelected(enabled);

    public void SetVibrationEnabled(bool enabled) => _btnVibration.SetSelected(enabled);

    /// <summary>
    /// Switches the whole row object off, not just its control, for when the presenter has no use
    /// for a vibration setting.
    /// </summary>
    public void SetBtnVibrationVisible(bool visible) => _btnVibration.Object.SetActive(visible);

    public void SetMatchingTilesEnabled(bool enabled) => _btnShowMatchingTiles.SetSelected(enabled);

    public void SetScoringHintsEnabled(bool enabled) => _btnShowScoringHints.SetSelected(enabled);

    public void SetActionHintsEnabled(bool enabled) => _btnShowActionHints.SetSelected(enabled);

    public void SetPinsEnabled(bool enabled) => _btnShowPins.SetSelected(enabled);

    public void SetHighlightSpinnerEnabled(bool enabled) => _btnHighlightSpinner.SetSelected(enabled);

    public void SetBoneyardCounterEnabled(bool enabled) => _btnShowBoneyardCount.SetSelected(enabled);

    public void SetRoundNumberEnabled(bool enabled) => _btnShowRoundNumber.SetSelected(enabled);

    public void SetGameNameEnabled(bool enabled) => _btnShowGameName.SetSelected(enabled);

    public void SetGameMode(string gameMode) => _btnGameMode.SetValue(gameMode);

    public void SetLanguage(string language) => _btnLanguage.SetValue(language);

    /// <summary>
    /// The warning is a note on the language row itself, so it stays beside the value it concerns;
    /// a null note takes it away again.
    /// </summary>
    public void ShowLanguageRestartApplication(string warning) => _btnLanguage.SetNote(warning);

    public void HideLanguageRestartApplication() => _btnLanguage.SetNote(null);

    public void OpenRules(string rules) => Navigator.OpenInfoDialg(rules);

    public void OpenAbout() => Navigator.OpenAboutDialog();

    /// <summary>
    /// Passing this scene as the owner is what lets the answer come back to OnDialogResult. The
    /// rules and about dialogs are opened without an owner, as nothing is expected from them.
    /// </summary>
    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void SetBtnCloseGameVisible(bool visible) => _btnCloseGame.SetVisible(visible);

    public void OpenChoicesDialog(ChoicesDialogViewModel choices) => Navigator.OpenChoicesDialog(this, choices);

    /// <summary>
    /// Leaves the settings only; CloseGame below asks the navigator to end the game.
    /// </summary>
    public void Close() => CloseScene();

    public void CloseGame() => Navigator.CloseGame();

    protected override void BindView()
    {
        // Touching the shade, clicking the close button and pressing back all end in the same
        // presenter call, so whatever the presenter does on closing happens on each of these ways
        // out.
        _closeArea.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        // Listeners ignore the argument and send no on or off value. The presenter must know the
        // present state itself: a click on music while it is on is just a click.
        _btnEcoMode.OnClickListener = _ => Presenter.OnBtnEcoModeClick();
        _btnMusic.OnClickListener = _ => Presenter.OnBtnMusicClick();
        _btnSounds.OnClickListener = _ => Presenter.OnBtnSoundsClick();
        _btnVibration.OnClickListener = _ => Presenter.OnBtnVibrationClick();

        _btnShowMatchingTiles.OnClickListener = _ => Presenter.OnBtnShowMatchingTilesClick();
        _btnShowScoringHints.OnClickListener = _ => Presenter.OnBtnShowScoringHintsClick();
        _btnShowActionHints.OnClickListener = _ => Presenter.OnBtnShowActionHintsClick();
        _btnShowPins.OnClickListener = _ => Presenter.OnBtnShowPinsClick();
        _btnHighlightSpinner.OnClickListener = _ => Presenter.OnBtnHighlightSpinnerClick();
        _btnShowBoneyardCount.OnClickListener = _ => Presenter.OnBtnShowBoneyardCountClick();
        _btnShowRoundNumber.OnClickListener = _ => Presenter.OnBtnShowRoundNumberClick();
        _btnShowGameName.OnClickListener = _ => Presenter.OnBtnShowGameNameClick();

        // Game mode and language do not change on the click itself. The presenter can offer a list
        // through OpenChoicesDialog, and the pick arrives later in OnDialogResult.
        _btnGameMode.OnClickListener = _ => Presenter.OnBtnGameModeClick();
        _btnLanguage.OnClickListener = _ => Presenter.OnBtnLanguageClick();
        _btnRules.OnClickListener = _ => Presenter.OnBtnRulesClick();
        _btnContactUs.OnClickListener = _ => Presenter.OnBtnContactUsClick();
        _btnMenuAbout.OnClickListener = _ => Presenter.OnBtnAboutClick();
        _btnTermsOfUse.OnClickListener = _ => Presenter.OnBtnTermsOfUseClick();
        _btnPrivacyPolicy.OnClickListener = _ => Presenter.OnBtnPrivacyPolicyClick();
        _btnCloseGame.OnClickListener = _ => Presenter.OnBtnCloseGameClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // Attached before OnCreateView, which needs a view to show the current settings on.
        Presenter.AttachView(this);
        Presenter.OnCreateView(SceneArgs<SettingsDialogViewModel>.Read(Args));
    }

    /// <summary>
    /// Routed through the presenter like the close button, after the base class has had its turn.
    /// </summary>
    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        Presenter.OnBtnCloseClick();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // The type of the closed dialog tells which question was answered. A dialog of another
        // type falls through without effect, so a new kind of dialog with a result needs its own
        // case.
        switch (dialog)
        {
            case ChoicesDialogScene choices:
                Presenter.OnChoicesDialogResult(choices.Result);
                break;
            case MessageBoxDialogScene messageBox:
                Presenter.OnMessageBoxDialogResult(messageBox.Result);
                break;
        }
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // Ends the presenter's hold on this view once the base class has dealt with the exit; it
        // pairs with AttachView in OnCreateScene.
        Presenter.DetachView();
    }

    /// <summary>How to open the settings.</summary>
    public sealed class OpenSceneArgs(SettingsDialogViewModel data) : SceneArgs<SettingsDialogViewModel>(data);
}
