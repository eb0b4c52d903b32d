namespace Kestrova.Common.Domain.Entities;

/// <summary>What the ads have earned in one currency.</summary>
public readonly record struct ReceivedAdRevenue(string Currency, double Revenue);
