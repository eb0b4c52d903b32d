/*
 * Records a player's tally for one month, identified by UserId and MonthTimestamp. MonthId takes
 * no part, so results with the same MonthId but other timestamps stay distinct, while a newer
 * tally of the same month equals the older one.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How many of a month's challenges a player has done.</summary>
public readonly record struct DcMonthResult(
    string UserId,
    long MonthTimestamp,
    int MonthId,
    DcMonthState State,
    int DaysTotal,
    int DaysCompleted,
    int DaysInProgress,
    long CreatedAt,
    long UpdatedAt)
{
    public bool Equals(DcMonthResult other) => (UserId, MonthTimestamp) == (other.UserId, other.MonthTimestamp);

    public override int GetHashCode() => HashCode.Combine(UserId, MonthTimestamp);

    public override string ToString() =>
        $"'{UserId}', '{MonthTimestamp}', '{MonthId}', '{State}', '{DaysTotal}', '{DaysCompleted}', "
        + $"'{DaysInProgress}', '{CreatedAt}', '{UpdatedAt}'";
}
