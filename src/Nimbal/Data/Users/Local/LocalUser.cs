using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>A user that this device knows, and whether the cloud lacks something of it.</summary>
public readonly record struct LocalUser(User User, bool IsDirty)
{
    public bool Equals(LocalUser other) => User == other.User;

    public override int GetHashCode() => User.GetHashCode();

    public override string ToString() => $"'{User}', '{IsDirty}'";
}
