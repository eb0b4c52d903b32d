namespace Kestrova.Zandle.Domain.Entities;

/// <summary>How the best of all time are ranked.</summary>
public sealed record ZandleLeaderboardProperties(bool DescendingSorting);
