/*
 * Ties a saved game to a player and a day, which together are its key. Saves with different Data
 * still compare equal, and ToString includes the whole Data.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The saved game of one day's challenge.</summary>
public readonly record struct DcGameSave(
    string UserId, long DayTimestamp, string GameId, string Data, long CreatedAt, long UpdatedAt)
{
    public bool Equals(DcGameSave other) => (UserId, DayTimestamp) == (other.UserId, other.DayTimestamp);

    public override int GetHashCode() => HashCode.Combine(UserId, DayTimestamp);

    public override string ToString() =>
        $"'{UserId}', '{DayTimestamp}', '{GameId}', '{Data}', '{CreatedAt}', '{UpdatedAt}'";
}
