/*
 * Passes the pages to the view and turns its buttons into an answer: next only turns the page,
 * while complete and cancel close the dialog. Initialize needs an attached view, because it hands
 * the pages over at once and does not keep them.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using static Kestrova.Common.Presentation.Presenters.IllustrationsDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads through the pages, and tells whether the player read them to the end.</summary>
public sealed class IllustrationsDialogPresenter : IllustrationsDialogContract.IllustrationsDialogPresenter
{
    private IllustrationsDialogView? _view;
    private int _requestCode;

    public void AttachView(IllustrationsDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(IllustrationsDialogViewModel illustrations)
    {
        // Kept because Close has to return it with the answer.
        _requestCode = illustrations.RequestCode;
        _view?.SetIllustrations(illustrations);
    }

    public void OnBtnNextClick() => _view?.ShowNextIllustration();

    public void OnBtnCompleteClick() => Close(DialogResultVariant.Positive);

    /// <summary>
    /// Leaving early counts as Negative; this presenter does not answer None.
    /// </summary>
    public void OnBtnCancelClick() => Close(DialogResultVariant.Negative);

    private void Close(DialogResultVariant variant) => _view?.Close(new(variant, _requestCode));
}
