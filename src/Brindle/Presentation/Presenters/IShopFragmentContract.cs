/*
 * Adds going back, help and tracking to the shared view and presenter of the small games.
 */
namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The shop as a page of the main menu.</summary>
public interface IShopFragmentContract
{
    interface IShopFragmentView : IMiniGamesView
    {
        void GoBack();

        void OpenHelp(string info);
    }

    interface IShopFragmentPresenter : IMiniGamesPresenter<IShopFragmentView>
    {
        void TrackShopFragmentOpen();

        /// <summary>
        /// Sits here because the shop dialog's presenter extends this interface.
        /// </summary>
        void TrackShopDialogOpen();

        void OnBtnBackClick();

        void OnBtnInfoClick();
    }
}
