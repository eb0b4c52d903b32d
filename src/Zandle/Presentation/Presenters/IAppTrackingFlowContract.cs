/*
 * Splits the way to the launcher into dialogs that the view opens and reports closed. Each of the
 * three dialogs has its own closing callback, which lets the presenter choose the next step, and
 * OpenLauncher is the way out.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Asks for one consent after the other, and leads on to the launcher.</summary>
public interface IAppTrackingFlowContract
{
    interface IAppTrackingFlowView : IView
    {
        void OpenLauncher(LauncherViewModel data);

        void OpenUserAgreementsDialog();

        void OpenAppTrackingDialog();

        void OpenAppTrackingRewardDialog();
    }

    interface IAppTrackingFlowPresenter : IPresenter<IAppTrackingFlowView>
    {
        void OnCreateView();

        void OnViewFocus(bool focus);

        void OnUserAgreementsDialogClosed();

        void OnAppTrackingDialogClosed();

        void OnAppTrackingRewardDialogClosed();
    }
}
