using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>A finished game that is about to be recorded.</summary>
public readonly record struct GameResultRawData(string UserId, string GameId, IReadOnlyList<GamePropertyValue> GameState)
{
    public bool Equals(GameResultRawData other) => (UserId, GameId) == (other.UserId, other.GameId);

    public override int GetHashCode() => HashCode.Combine(UserId, GameId);
}
