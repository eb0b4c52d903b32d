namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>What the sign-in providers tell about the player; two profiles are equal when their accounts are.</summary>
public readonly record struct AuthProfile(string UserId, string Name, string Avatar, string Email)
{
    public bool Equals(AuthProfile other) => UserId == other.UserId;

    public override int GetHashCode() => UserId?.GetHashCode(StringComparison.Ordinal) ?? 0;
}
