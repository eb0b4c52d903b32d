/*
 * Splits the inventory's frame, with its tabs, between view and presenter. NavigateTo sends the
 * view to a page, OnOpenInventoryPage reports the page that has come, and SetActiveInventoryPage
 * marks its tab.
 */
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface IInventoryFragmentContract
{
    interface IInventoryFragmentView : IView
    {
        void GoBack();

        void OpenHelp(string info);

        void NavigateTo(InventoryPage page);

        void SetActiveInventoryPage(InventoryPage page);
    }

    interface IInventoryFragmentPresenter : IPresenter<IInventoryFragmentView>
    {
        void TrackInventoryFragmentOpen();

        void OnBtnBackClick();

        void OnBtnInfoClick();

        void OnBrindleTabClick();

        void OnApplicationTabClick();

        /// <summary>Hears which tab has come.</summary>
        void OnOpenInventoryPage(InventoryPage page);

        void OpenStartInventoryPage();
    }
}
