/*
 * Holds one statistic of a result, keyed by user, result and property id. The value is left out of
 * the key, so a hash set keeps one item per property of a result.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One statistic of a finished game.</summary>
public readonly record struct GameResultStatisticsItem(
    string UserId, string ResultId, GamePropertyValue GamePropertyValue)
{
    public bool Equals(GameResultStatisticsItem other) =>
        (UserId, ResultId, GamePropertyValue.GamePropertyId)
        == (other.UserId, other.ResultId, other.GamePropertyValue.GamePropertyId);

    public override int GetHashCode() => HashCode.Combine(UserId, ResultId, GamePropertyValue.GamePropertyId);
}
