namespace Kestrova.Common.Domain.Interactors;

/// <summary>Reports what the ads earn: each impression at once, and the sum of a day in the player's first week.</summary>
public interface IAdRevenueTrackingModel : IDisposable
{
    /// <summary>Reports every ad that is seen from now on.</summary>
    void Initialize();

    /// <summary>Reports what was earned since the last report, if today's is due.</summary>
    void SendReceivedAdRevenue();
}
