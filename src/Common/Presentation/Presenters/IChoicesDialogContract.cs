/*
 * Splits a pick-one dialog into a view that draws and a presenter that takes the clicks. The
 * choices come in through the presenter's Initialize, and the outcome leaves through the view's
 * Close as a ChoicesDialogResult.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>A list from which the player chooses one.</summary>
public interface IChoicesDialogContract
{
    interface IChoicesDialogView : IView
    {
        void SetTitle(string title);

        void SetChoices(List<ChoiceViewModel> choices);

        void SetSelectedChoice(ChoiceViewModel item);

        void Close(ChoicesDialogResult result);
    }

    interface IChoicesDialogPresenter : IPresenter<IChoicesDialogView>
    {
        void Initialize(ChoicesDialogViewModel choices);

        void OnChoiceClick(ChoiceViewModel choice);

        void OnConfirmButtonClick();

        void OnCancelButtonClick();
    }
}
