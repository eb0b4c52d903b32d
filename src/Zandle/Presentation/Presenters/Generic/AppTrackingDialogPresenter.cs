using Kestrova.Core.Localizations;
using static Kestrova.Zandle.Presentation.Presenters.IAppTrackingDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Shows what the player is about to be asked. The system itself keeps the answer.</summary>
public sealed class AppTrackingDialogPresenter : IAppTrackingDialogPresenter
{
    private IAppTrackingDialogView? _view;

    public void AttachView(IAppTrackingDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() => _view?.SetText(ConsentTexts.Read(StringId.AppTrackingDialogText, ("button", string.Empty)));

    public void OnButtonAcceptClick() => _view?.Close();

    public void OnButtonAllowClick() => _view?.Close();
}
