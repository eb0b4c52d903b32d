using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users;

/// <summary>Which statistic ranks the users, for which player, and how many rows are wanted.</summary>
public readonly record struct GetLeaderboardArgs(
    string UserId, string GameTypeId, GameProperty GameProperty, bool DescendingOrder, int Limit);
