namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>A user as the cloud knows it, with the statistics that were asked for.</summary>
public readonly record struct RemoteUserProfile(
    RemoteUser RemoteUser, IReadOnlyList<RemoteUserGameStatisticsItem> GameStatistics)
{
    public bool Equals(RemoteUserProfile other) => RemoteUser == other.RemoteUser;

    public override int GetHashCode() => RemoteUser.GetHashCode();

    public override string ToString() => $"'{RemoteUser}', '{GameStatistics.Count}'";
}
