using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Asks for a rating, and leads on to the store.</summary>
public interface IRateAppContract
{
    interface IRateAppView : IView
    {
        /// <returns>Whether the question is on the screen.</returns>
        Task<bool> OpenRateAppDialog();

        void Close();
    }

    interface IRateAppPresenter : IPresenter<IRateAppView>
    {
        void OnViewReady();

        void OnRateAppDialogResult(RateAppDialogResultVariant result);
    }
}
