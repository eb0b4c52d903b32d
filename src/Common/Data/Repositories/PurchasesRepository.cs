using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Data.Repositories;

/// <summary>There is no store on this device, so nobody holds a purchase.</summary>
public sealed class PurchasesRepository : IPurchasesRepository
{
    private static readonly EventsSource s_purchaseSuccess = new();

    public ISource OnPurchaseSuccess() => s_purchaseSuccess;

    public bool HasActivePurchases() => false;
}
