using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>Knows how the player is thanked for allowing tracking.</summary>
public interface IAppTrackingRepository
{
    ZandleWallet GetReward();
}
