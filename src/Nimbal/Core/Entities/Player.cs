namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A user as a tournament shows them.</summary>
public readonly record struct Player(string UserId, string Name, string Avatar, string Country)
{
    public bool Equals(Player other) => UserId == other.UserId;

    public override int GetHashCode() => HashCode.Combine(UserId);
}
