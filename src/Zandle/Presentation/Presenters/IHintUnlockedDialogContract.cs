/*
 * Pairs a dialog with its presenter: both sides take a HintUnlockedDialogViewModel through
 * Initialize, the two buttons report to the presenter, and the view moves on or closes only when
 * it is told to.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the hint-unlocked dialog and its presenter ask of each other.</summary>
public interface IHintUnlockedDialogContract
{
    interface IHintUnlockedDialogView : IView
    {
        void Initialize(HintUnlockedDialogViewModel viewModel);

        void ShowNext();

        void Close();
    }

    interface IHintUnlockedDialogPresenter : IPresenter<IHintUnlockedDialogView>
    {
        void Initialize(HintUnlockedDialogViewModel viewModel);

        void OnBtnNextClick();

        void OnBtnCompleteClick();
    }
}
