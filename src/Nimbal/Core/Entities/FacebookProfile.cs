namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What the social network tells about the player.</summary>
public readonly record struct FacebookProfile(string UserId, string Name, string Avatar)
{
    public bool Equals(FacebookProfile other) => UserId == other.UserId;

    public override int GetHashCode() => HashCode.Combine(UserId);
}
