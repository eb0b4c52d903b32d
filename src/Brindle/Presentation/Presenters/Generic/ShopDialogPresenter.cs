/*
 * Makes the shop page usable as a dialog by adding a title; loading and clicks come from the base
 * presenters.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using static Kestrova.Common.Presentation.Presenters.IShopDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <inheritdoc cref="IShopDialogContract"/>
public sealed class ShopDialogPresenter(IMiniGamesModel miniGamesModel) : ShopFragmentPresenter(miniGamesModel), IShopDialogPresenter
{
    public ShopDialogPresenter() : this(new MiniGamesModel())
    {
    }

    public void Initialize(ShopDialogViewModel? shop)
    {
        // A missing or empty title leaves the view's own. The cast is needed because the base
        // class knows the view only as IShopFragmentView.
        if (shop?.Title is { Length: > 0 } title)
            (View as IShopDialogView)?.SetTitle(title);
    }
}
