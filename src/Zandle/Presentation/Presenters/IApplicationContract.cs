using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The game's very first screen, which leads on to the consents or to the launcher.</summary>
public interface IApplicationContract
{
    interface IApplicationView : IView
    {
        void OpenLauncher(LauncherViewModel data);

        void OpenAppTrackingFlow();
    }

    interface IApplicationPresenter : IPresenter<IApplicationView>
    {
        void OnCreateView();

        void OnViewReady();
    }
}
