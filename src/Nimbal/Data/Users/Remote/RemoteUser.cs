using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>A user as the cloud knows it; dirty while the server has not confirmed the document.</summary>
public readonly record struct RemoteUser(User User, string ActiveDeviceId, long LastLoggedAt, bool IsDirty)
{
    public bool IsDeleted { get; init; }

    public DocumentRevision Revision { get; init; }

    public bool Equals(RemoteUser other) => User == other.User;

    public override int GetHashCode() => User.GetHashCode();

    public override string ToString() => $"'{User}', '{ActiveDeviceId}', '{LastLoggedAt}', '{IsDirty}'";
}
