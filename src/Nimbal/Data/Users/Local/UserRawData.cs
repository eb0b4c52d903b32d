using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>What a user shows to others, as it is created or pushed.</summary>
public readonly record struct UserRawData(string Id, string Name, string Avatar, string Country)
{
    public UserRawData(User user) : this(user.Id, user.Name, user.Avatar, user.Country)
    {
    }

    public bool Equals(UserRawData other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);

    public override string ToString() => $"'{Id}', '{Name}', '{Avatar}', '{Country}'";
}
