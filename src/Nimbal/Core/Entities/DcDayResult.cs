namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How far a player got in the challenge of one day; a progress of 100 means completed.</summary>
public readonly record struct DcDayResult(
    string UserId, long DayTimestamp, int Progress, bool HasGameSave, long CreatedAt, long UpdatedAt)
{
    public const int FullProgress = 100;

    public bool IsCompleted => Progress == FullProgress;

    public bool Equals(DcDayResult other) => (UserId, DayTimestamp) == (other.UserId, other.DayTimestamp);

    public override int GetHashCode() => HashCode.Combine(UserId, DayTimestamp);

    public override string ToString() =>
        $"'{UserId}', '{DayTimestamp}', '{Progress}', '{HasGameSave}', '{CreatedAt}', '{UpdatedAt}'";
}
