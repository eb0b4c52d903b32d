namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Which statistic ranks the players, in which order, and how many rows are wanted.</summary>
public readonly record struct LeaderboardSettings(string GameId, string GamePropertyId, bool DescendingOrder, int Limit);
