/*
 * Shows a list of choices and returns the one the player settles on, with the decisions left to
 * the presenter. OnCreateScene attaches the view and hands the presenter the choices from the
 * scene arguments. The presenter answers through SetTitle, SetChoices, SetSelectedChoice and
 * Close, while clicks go back to it through the listeners set in BindView. OnExitScene detaches
 * the view again.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Lets the player choose one of several things. Escape and a tap beside it choose nothing.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class ChoicesDialogScene
    : AppSceneController<IChoicesDialogContract.IChoicesDialogPresenter, ChoicesDialogPresenter>, IChoicesDialogContract.IChoicesDialogView
{
    public const string Endpoint = "ChoicesDialog";

    private ChoicesAdapter _adapter = null!;

    /// <summary>
    /// Reads as the default value until Close has stored a result.
    /// </summary>
    public ChoicesDialogResult Result => GetSceneResult(default(ChoicesDialogResult));

    public void SetTitle(string title) => _title.SetLocalizedText(title);

    public void SetChoices(List<ChoiceViewModel> choices)
    {
        FitList(choices.Count);
        // One choice with a warning is enough to reserve the space; if none has one, the card does
        // without it.
        _warningPlace.SetActive(choices.Exists(static choice => !string.IsNullOrEmpty(choice.WarningMessage)));
        _adapter.SetData(choices);
    }

    public void SetSelectedChoice(ChoiceViewModel item)
    {
        _adapter.SetSelected(item.Id);
        _warning.Text = item.WarningMessage ?? string.Empty;
        // Hides the coloured surface for a choice without a warning, but leaves its place standing
        // so that the buttons stay where they are.
        _warningArea.SetActive(!string.IsNullOrEmpty(item.WarningMessage));
    }

    public void Close(ChoicesDialogResult result)
    {
        // The result is stored before closing, so that it is there for whoever reads Result once
        // the scene is gone.
        SetSceneResult(result);
        CloseScene();
    }

    protected override void BindView()
    {
        // The adapter is made here, so this has to run before the presenter calls SetChoices or
        // SetSelectedChoice.
        _adapter = new ChoicesAdapter(s_item) { OnClickListener = choice => Presenter.OnChoiceClick(choice) };
        _list.SetAdapter(_adapter);
        _btnConfirm.OnClickListener = _ => Presenter.OnConfirmButtonClick();
        _btnCancel.OnClickListener = _ => Presenter.OnCancelButtonClick();
        // A tap on the shade takes the same path as the cancel button, so the presenter handles
        // both alike.
        _closeArea.OnTouchListener = _ => Presenter.OnCancelButtonClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        if (OpenSceneArgs.Read(Args) is { } choices)
            Presenter.Initialize(choices);
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        Presenter.OnCancelButtonClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>What to choose from.</summary>
    public sealed class OpenSceneArgs(ChoicesDialogViewModel? choices) : SceneArgs<ChoicesDialogViewModel>(choices)
    {
        public ChoicesDialogViewModel? Choices => Data;
    }
}
