/*
 * Puts the shop's own navigation, help and open tracking on top of the mini-games presenter, which
 * attaches the view, loads the games and handles their cards. Page and dialog openings are tracked
 * separately, since ShopDialogPresenter derives from this class.
 */
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using static Kestrova.Common.Presentation.Presenters.IShopFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <inheritdoc cref="IShopFragmentContract"/>
public class ShopFragmentPresenter(IMiniGamesModel miniGamesModel) : MiniGamesPresenter<IShopFragmentView>(miniGamesModel), IShopFragmentPresenter
{
    private readonly BrindleApplicationInfoModel _applicationInfoModel = new();

    public ShopFragmentPresenter() : this(new MiniGamesModel())
    {
    }

    public void TrackShopFragmentOpen() => ShopFragmentOpenHandlerFunction.Default.Execute();

    public void TrackShopDialogOpen() => ShopDialogOpenHandlerFunction.Default.Execute();

    public void OnBtnBackClick() => View?.GoBack();

    public void OnBtnInfoClick() => View?.OpenHelp(_applicationInfoModel.GetShopInfo());
}
