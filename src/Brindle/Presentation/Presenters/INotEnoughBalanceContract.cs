/*
 * Lets a player who is short of chips watch an ad or go to the shop. The ad option has its own
 * show and hide methods, so it can come and go without touching the rest of the dialog.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Offers two ways to more chips.</summary>
public interface INotEnoughBalanceContract
{
    interface INotEnoughBalanceView : IView
    {
        void ShowWatchAdOption(MiniGameViewModel adMiniGame);

        void HideWatchAdOption();

        void ShowEarnChipsOptions();

        void ShowLoader();

        void OpenAdMiniGame();

        void OpenShop();

        void Close();
    }

    interface INotEnoughBalancePresenter : IPresenter<INotEnoughBalanceView>
    {
        void TrackNotEnoughBalanceDialogOpen();

        void LoadData();

        void OnBtnGoToShopClick();

        void OnBtnWatchAdClick();

        void OnBtnCloseClick();
    }
}
