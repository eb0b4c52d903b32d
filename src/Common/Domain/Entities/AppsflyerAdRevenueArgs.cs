namespace Kestrova.Common.Domain.Entities;

/// <summary>What one ad earned, as the attribution service wants to know it.</summary>
public readonly record struct AppsflyerAdRevenueArgs(
    AppsflyerAdRevenueMediationNetworkType MediationNetwork,
    string NetworkName,
    double Revenue,
    string CurrencyCode,
    string CountryCode,
    string AdUnitIdentifier,
    string Placement,
    string AdType,
    string RevenuePrecision,
    string NetworkPlacement,
    string DspName);
