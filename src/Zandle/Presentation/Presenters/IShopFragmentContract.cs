/*
 * Pairs the shop page with its presenter. The view extends ILightbulbOfferView, so it can also
 * open the message box and the ad dialog, whose outcome returns through OnAdDialogResult.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the shop page and its presenter ask of each other.</summary>
public interface IShopFragmentContract
{
    interface IShopFragmentView : ILightbulbOfferView
    {
        void SetVisibleFreeLightbulbs(bool visible);

        void SetFreeLightbulbsBalance(int balance);

        void ShowReceivedLightbulbs(int count);
    }

    interface IShopFragmentPresenter : IPresenter<IShopFragmentView>
    {
        void OnCreateView();

        void OnFreeLightbulbsClick();

        void OnAdDialogResult(AdDialogResult adDialogResult);
    }
}
