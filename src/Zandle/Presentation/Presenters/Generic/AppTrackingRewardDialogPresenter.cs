/*
 * Reads the reward's balance from the app tracking repository and shows it as a whole number;
 * claiming only closes the dialog, and nothing is credited here.
 */
using static Kestrova.Zandle.Presentation.Presenters.IAppTrackingRewardDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Shows the reward, which the launcher then pays.</summary>
public sealed class AppTrackingRewardDialogPresenter : IAppTrackingRewardDialogPresenter
{
    private IAppTrackingRewardDialogView? _view;

    public void AttachView(IAppTrackingRewardDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() =>
        _view?.SetAmount((int)IZandleApplication.Impl.Instance!.GetRepositoriesFactory().CreateAppTrackingRepository().GetReward().Balance);

    public void OnButtonClaimClick() => _view?.Close();
}
