using Kestrova.Engine;

namespace Kestrova.Common.Domain.Entities;

/// <summary>The present season of a player's league.</summary>
/// <param name="groupId">The players who compete with one another.</param>
/// <param name="upZone">How much of the group rises.</param>
/// <param name="downZone">How much of the group falls.</param>
public sealed class LeagueInfo(
    string id, string groupId, int index, int tier, DivisionType division, DateTime seasonStart, DateTime seasonEnd, int season, int groupQuantity,
    float upZone, float downZone, bool playerParticipating, List<Award> awards)
    : BaseLeagueInfo(id, index, tier, division)
{
    /// <summary>Shown while the player has no league yet: it ends with the day after tomorrow's beginning.</summary>
    public static LeagueInfo Default
    {
        get
        {
            var now = WallClock.UtcNow;
            return new("", "", 0, 3, DivisionType.Gold, now, now.Date.AddDays(2), 0, 0, 0.3f, 0, false, []);
        }
    }

    public string GroupId { get; } = groupId;

    public DateTime SeasonStart { get; } = seasonStart;

    public DateTime SeasonEnd { get; } = seasonEnd;

    public int Season { get; } = season;

    public int GroupQuantity { get; } = groupQuantity;

    public float UpZone { get; } = upZone;

    public float DownZone { get; } = downZone;

    public bool PlayerParticipating { get; } = playerParticipating;

    /// <summary>The prizes by place.</summary>
    public List<Award> Awards { get; } = awards;
}
