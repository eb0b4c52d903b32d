namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A month as the player sees it: its reward, and their result if there is one.</summary>
public readonly record struct DcMonthSummary(
    string UserId, long MonthTimestamp, CatalogItem RewardCatalogItem, bool IsRewardTaken, DcMonthResult? Result)
{
    public bool IsRewardAvailable() => Result is { State: DcMonthState.Completed } && !IsRewardTaken;

    public bool Equals(DcMonthSummary other) => (UserId, MonthTimestamp) == (other.UserId, other.MonthTimestamp);

    public override int GetHashCode() => HashCode.Combine(UserId, MonthTimestamp);

    public override string ToString() =>
        $"'{UserId}', '{MonthTimestamp}', '{Result}', '{RewardCatalogItem}', '{IsRewardTaken}'";
}
