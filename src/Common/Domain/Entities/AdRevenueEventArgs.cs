namespace Kestrova.Common.Domain.Entities;

/// <summary>What one ad earned by being seen once.</summary>
public sealed record AdRevenueEventArgs(
    string AdPlatform,
    string NetworkName,
    string? AdUnitName,
    string AdUnitIdentifier,
    string AdType,
    double Revenue,
    string CurrencyCode,
    string CountryCode,
    string Placement,
    string NetworkPlacement,
    string RevenuePrecision,
    string DspName);
