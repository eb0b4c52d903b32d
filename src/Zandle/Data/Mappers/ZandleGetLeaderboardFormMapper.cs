/*
 * Builds the request for the classic game's leaderboard, ranked by max_score and limited to 100
 * entries; only the sorting direction comes from the caller.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Asks for the best scores of the classic game.</summary>
public sealed class ZandleGetLeaderboardFormMapper : INimbalGetLeaderboardFormMapper<ZandleLeaderboardProperties>
{
    private const int Length = 100;

    public LeaderboardSettings Map(ZandleLeaderboardProperties properties) =>
        new("classic", GamePropertyId.MaxScore, properties.DescendingSorting, Length);
}
