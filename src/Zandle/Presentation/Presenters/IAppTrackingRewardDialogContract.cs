/*
 * Connects a dialog that shows a reward amount with a presenter that hears when it is created and
 * when the claim button is clicked.
 */
using Kestrova.Common.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Thanks the player for allowing tracking.</summary>
public interface IAppTrackingRewardDialogContract
{
    interface IAppTrackingRewardDialogView : IView
    {
        void SetAmount(int amount);

        void Close();
    }

    interface IAppTrackingRewardDialogPresenter : IPresenter<IAppTrackingRewardDialogView>
    {
        void OnCreateView();

        void OnButtonClaimClick();
    }
}
