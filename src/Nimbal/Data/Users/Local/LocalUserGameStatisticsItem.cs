using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>A statistic as this device keeps it: signed, and marked while the cloud lacks it.</summary>
public readonly record struct LocalUserGameStatisticsItem(UserGameStatisticsItem StatisticsItem, string Token, bool IsDirty)
{
    /// <summary>Signs a statistic that changed on this device.</summary>
    public static LocalUserGameStatisticsItem CreateChanged(UserGameStatisticsItem item) =>
        new(item, LocalUserGameStatisticsItemAuthenticator.CreateToken(item), IsDirty: true);

    /// <summary>True while nothing was recorded.</summary>
    public bool IsEmpty => Value == new PropertyValue(Value.Type);

    private PropertyValue Value => StatisticsItem.GamePropertyValue.PropertyValue;

    /// <summary>The same statistic as if nothing had been recorded yet.</summary>
    public LocalUserGameStatisticsItem CreateEmptied() => CreateChanged(StatisticsItem with
    {
        GamePropertyValue = new GamePropertyValue(StatisticsItem.GamePropertyValue.GamePropertyId, new PropertyValue(Value.Type)),
    });

    public bool Equals(LocalUserGameStatisticsItem other) => StatisticsItem == other.StatisticsItem;

    public override int GetHashCode() => StatisticsItem.GetHashCode();

    public override string ToString() => $"'{StatisticsItem}', '{IsDirty}'";
}
