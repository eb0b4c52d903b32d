/*
 * Passes the introduction of a hint to the view and its taps back to it, keeping no page count.
 * The view must be attached before Initialize, or the content is lost, since it is not stored
 * here.
 */
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IHintUnlockedDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Leads through the pages that introduce a hint.</summary>
public sealed class HintUnlockedDialogPresenter : IHintUnlockedDialogPresenter
{
    private IHintUnlockedDialogView? _view;

    public void AttachView(IHintUnlockedDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(HintUnlockedDialogViewModel viewModel) => _view?.Initialize(viewModel);

    public void OnBtnNextClick() => _view?.ShowNext();

    public void OnBtnCompleteClick() => _view?.Close();
}
