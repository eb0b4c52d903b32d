/*
 * Runs a dialog with rows: Initialize fills the view and marks the preselected row, clicks move
 * the mark, and confirming or cancelling closes the view with the opener's request code. Calls to
 * the view are dropped while none is attached, so AttachView has to come before Initialize.
 */
using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IChoicesDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Marks what the player picks, and hands it back once it is confirmed.</summary>
public sealed class ChoicesDialogPresenter : IChoicesDialogPresenter
{
    private IChoicesDialogView? _view;
    private ChoicesDialogViewModel _request = new(string.Empty, [], 0, 0);
    private ChoiceViewModel _selected = ChoiceViewModel.None;

    public void AttachView(IChoicesDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(ChoicesDialogViewModel choices)
    {
        _request = choices;
        _view?.SetTitle(choices.Title);
        _view?.SetChoices(choices.Choices);
        // With no row of that id nothing is marked, and _selected keeps its value.
        if (choices.Choices.Find(choice => choice.Id == choices.SelectedItemId) is { } selected)
            Select(selected);
    }

    public void OnChoiceClick(ChoiceViewModel choice)
    {
        Select(choice);
        if (_request.AutoCloseChoicesDialogOnItemPick)
            Close(choice);
    }

    public void OnConfirmButtonClick() => Close(_selected);

    /// <summary>
    /// A null choice makes the result's IsNone true.
    /// </summary>
    public void OnCancelButtonClick() => Close(null);

    private void Select(ChoiceViewModel choice)
    {
        _selected = choice;
        _view?.SetSelectedChoice(choice);
    }

    private void Close(ChoiceViewModel? choice) => _view?.Close(new(choice, _request.ReqestCode));
}
