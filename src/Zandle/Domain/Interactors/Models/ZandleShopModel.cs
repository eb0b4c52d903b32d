/*
 * Tells whether the player has active purchases. The status is loaded on Initialize and again
 * after each successful purchase, until Dispose ends the subscription.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Functions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleShopModel(
    IPurchasesRepository purchasesRepository, IGetUserSubscriptionStatusFunction getUserSubscriptionStatusFunction) : IZandleShopModel
{
    private readonly BehaviorProperty<bool> _isUserHasActivePurchases = new(false);
    private readonly CompositeDisposable _disposables = [];

    public IProperty<bool> IsUserHasActivePurchases => _isUserHasActivePurchases;

    public void Initialize()
    {
        // Drops an earlier subscription, so that repeated calls do not load the status several
        // times for one purchase.
        _disposables.Clear();
        _disposables.Add(purchasesRepository.OnPurchaseSuccess().Subscribe(LoadPurchases));
        LoadPurchases();
    }

    public void Dispose() => _disposables.Clear();

    private async void LoadPurchases()
    {
        // Nobody awaits this method, so an exception has to be caught here. The last known status
        // then stays.
        try
        {
            _isUserHasActivePurchases.Set(await getUserSubscriptionStatusFunction.Execute());
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
