namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A player as others see them.</summary>
public readonly record struct User(
    string Id, string Name, string Avatar, string Country, long CreatedAt, long UpdatedAt)
{
    public bool Equals(User other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);
}
