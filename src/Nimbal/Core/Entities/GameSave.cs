namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A saved game; the data is the game's own text.</summary>
public readonly record struct GameSave(
    string UserId, string SaveId, string GameId, string Data, long CreatedAt, long UpdatedAt)
{
    public bool Equals(GameSave other) => (UserId, SaveId) == (other.UserId, other.SaveId);

    public override int GetHashCode() => HashCode.Combine(UserId, SaveId);
}
