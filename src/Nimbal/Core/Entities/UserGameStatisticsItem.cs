namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One statistic of one player in one game.</summary>
public readonly record struct UserGameStatisticsItem(string UserId, string GameId, GamePropertyValue GamePropertyValue)
{
    public bool Equals(UserGameStatisticsItem other) =>
        (UserId, GameId, GamePropertyValue.GamePropertyId)
        == (other.UserId, other.GameId, other.GamePropertyValue.GamePropertyId);

    public override int GetHashCode() => HashCode.Combine(UserId, GameId, GamePropertyValue.GamePropertyId);
}
