/*
 * Closes the rating dialog with the answer that belongs to the pressed button; there is no request
 * code, and without an attached view a click does nothing.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using static Kestrova.Common.Presentation.Presenters.IRateAppDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Hands the player's answer back.</summary>
public sealed class RateAppDialogPresenter : IRateAppDialogPresenter
{
    private IRateAppDialogView? _view;

    public void AttachView(IRateAppDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnBtnRateClick() => _view?.Close(RateAppDialogResultVariant.Rate);

    public void OnBtnLaterClick() => _view?.Close(RateAppDialogResultVariant.Later);
}
