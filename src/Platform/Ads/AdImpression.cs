namespace Kestrova.Platform.Ads;

/// <summary>What one ad earned by being seen once.</summary>
/// <param name="Currency">Its code, such as USD.</param>
/// <param name="RevenuePrecision">How the revenue was found out.</param>
public sealed record AdImpression(
    string NetworkName,
    string AdUnitName,
    string AdType,
    double Revenue,
    string Currency,
    string Placement,
    string RevenuePrecision);
