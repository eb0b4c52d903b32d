using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The player's purchases.</summary>
public interface IPurchasesRepository
{
    /// <summary>Fires after the purchases changed.</summary>
    ISource OnPurchaseSuccess();

    /// <summary>Whether the player holds at least one purchase that counts now.</summary>
    bool HasActivePurchases();
}
