/*
 * Translates the device's impressions into revenue events between Connect and Disconnect.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Platform.Ads;

namespace Kestrova.Common.Data.Ads;

/// <summary>Passes on what each ad has earned, on the thread that the device tells it on.</summary>
public sealed class AppodealAdRevenueListener(IAdDevice device)
{
    public const string AdPlatform = "Appodeal";

    public event EventHandler<AdRevenueEventArgs>? OnAdRevenueReceived;

    /// <summary>
    /// Call once per Disconnect: a second subscription would report each impression twice.
    /// </summary>
    public void Connect() => device.Seen += NotifyRevenueReceived;

    public void Disconnect() => device.Seen -= NotifyRevenueReceived;

    /// <summary>
    /// An impression has one ad unit name and one placement, so each fills two fields. Country and
    /// DspName are left empty.
    /// </summary>
    private void NotifyRevenueReceived(AdImpression impression) => OnAdRevenueReceived?.Invoke(this, new(
        AdPlatform,
        impression.NetworkName,
        impression.AdUnitName,
        AdUnitIdentifier: impression.AdUnitName,
        impression.AdType,
        impression.Revenue,
        impression.Currency,
        CountryCode: string.Empty,
        impression.Placement,
        NetworkPlacement: impression.Placement,
        impression.RevenuePrecision,
        DspName: string.Empty));
}
