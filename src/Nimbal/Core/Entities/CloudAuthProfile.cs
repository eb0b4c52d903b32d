/*
 * Carries the account's data and treats null and empty texts alike as missing. Profiles are equal
 * when their UserId is, so a comparison does not show a changed name or avatar.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What the signed-in cloud account tells about its owner.</summary>
public readonly record struct CloudAuthProfile(string UserId, string Name, string Avatar, string Email)
{
    public bool HasAvatar() => !string.IsNullOrEmpty(Avatar);

    public bool HasName() => !string.IsNullOrEmpty(Name);

    public bool HasEmail() => !string.IsNullOrEmpty(Email);

    public bool Equals(CloudAuthProfile other) => UserId == other.UserId;

    public override int GetHashCode() => HashCode.Combine(UserId);
}
