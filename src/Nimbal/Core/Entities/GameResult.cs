/*
 * Describes a finished game, identified by UserId and ResultId together; GameId and the timestamps
 * play no part in equality.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A finished game.</summary>
public readonly record struct GameResult(string UserId, string ResultId, string GameId, long CreatedAt, long UpdatedAt)
{
    public bool Equals(GameResult other) => (UserId, ResultId) == (other.UserId, other.ResultId);

    public override int GetHashCode() => HashCode.Combine(UserId, ResultId);
}
