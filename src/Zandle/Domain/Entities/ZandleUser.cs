/*
 * Adds game statistics to the common user, whose identity and dates go straight to the base
 * constructor; the statistics reference can't be replaced afterwards.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A player with the statistics of this game.</summary>
public sealed class ZandleUser(
    string id,
    string name,
    string avatar,
    DateTime updatedAt,
    DateTime createdAt,
    ZandleUserStatistics gameStatistics) : NimbalUser(id, name, avatar, updatedAt, createdAt)
{
    public ZandleUserStatistics GameStatistics { get; } = gameStatistics;
}
