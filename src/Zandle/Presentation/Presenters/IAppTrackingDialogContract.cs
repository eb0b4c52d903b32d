using Kestrova.Common.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Prepares the player for the system's question about tracking.</summary>
public interface IAppTrackingDialogContract
{
    interface IAppTrackingDialogView : IView
    {
        /// <param name="text">With a link.</param>
        void SetText(string text);

        void Close();
    }

    interface IAppTrackingDialogPresenter : IPresenter<IAppTrackingDialogView>
    {
        void OnCreateView();

        void OnButtonAcceptClick();

        void OnButtonAllowClick();
    }
}
