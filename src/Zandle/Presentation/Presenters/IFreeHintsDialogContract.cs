/*
 * Joins the offer of hints for an ad to its presenter. The view extends ILightbulbOfferView, so it
 * must also provide that interface's members, and the ad's outcome returns through
 * OnAdDialogResult.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the free-hints dialog and its presenter ask of each other.</summary>
public interface IFreeHintsDialogContract
{
    interface IFreeHintsDialogView : ILightbulbOfferView
    {
        void SetHintsAmount(int amount);

        void Close();
    }

    interface IFreeHintsDialogPresenter : IPresenter<IFreeHintsDialogView>
    {
        void OnCreateView();

        void OnButtonCloseClick();

        void OnButtonWatchClick();

        void OnAdDialogResult(AdDialogResult adDialogResult);
    }
}
