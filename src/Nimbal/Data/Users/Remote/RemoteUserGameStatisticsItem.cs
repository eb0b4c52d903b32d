using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>A statistic as the cloud knows it; dirty when the cloud does not vouch for it.</summary>
public readonly record struct RemoteUserGameStatisticsItem(UserGameStatisticsItem StatisticsItem, bool IsDirty)
{
    public bool Equals(RemoteUserGameStatisticsItem other) => StatisticsItem == other.StatisticsItem;

    public override int GetHashCode() => StatisticsItem.GetHashCode();
}
