using Kestrova.Core.Flow;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>What the shop needs to know of the player, kept up to date until it is disposed.</summary>
public interface IZandleShopModel : IDisposable
{
    IProperty<bool> IsUserHasActivePurchases { get; }

    void Initialize();
}
