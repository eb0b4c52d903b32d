/*
 * Keeps the free-lightbulb offer in step with the player's purchases and shows the amount on
 * offer. The base class brings the view, the amount and the ad flow: a click goes to its WatchAd,
 * and OnReceived shows what was gained.
 */
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Interactors.Models;
using static Kestrova.Zandle.Presentation.Presenters.IShopFragmentContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Offers lightbulbs for an ad to players without a purchase, as often as they like.</summary>
public sealed class ShopFragmentPresenter : LightbulbOfferPresenter<IShopFragmentView>, IShopFragmentPresenter
{
    private readonly IZandleShopModel _shopModel = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateShopModel();
    private readonly CompositeDisposable _disposables = [];

    public override void AttachView(IShopFragmentView view)
    {
        base.AttachView(view);
        _disposables.Clear();
        // The flag is inverted: an active purchase hides the offer. Later changes arrive here too,
        // so the offer can vanish while the shop is open.
        _disposables.Add(_shopModel.IsUserHasActivePurchases.Subscribe(hasPurchases => View?.SetVisibleFreeLightbulbs(!hasPurchases)));
    }

    public override void DetachView()
    {
        base.DetachView();
        _disposables.Clear();
        _shopModel.Dispose();
    }

    public void OnCreateView()
    {
        _shopModel.Initialize();
        View?.SetFreeLightbulbsBalance(LightbulbsCount);
    }

    public void OnFreeLightbulbsClick() => WatchAd();

    protected override void OnReceived() => View?.ShowReceivedLightbulbs(LightbulbsCount);
}
