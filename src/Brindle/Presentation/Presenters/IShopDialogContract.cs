using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The shop over another screen, for a player who has too little for what he wants there.</summary>
public interface IShopDialogContract
{
    interface IShopDialogView : IShopFragmentContract.IShopFragmentView
    {
        void SetTitle(string title);
    }

    interface IShopDialogPresenter : IShopFragmentContract.IShopFragmentPresenter
    {
        /// <summary>Without a title of its own the dialog keeps the usual one.</summary>
        void Initialize(ShopDialogViewModel? shop);
    }
}
