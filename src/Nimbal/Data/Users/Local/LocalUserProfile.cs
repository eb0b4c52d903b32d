using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>A user that this device knows, with all statistics.</summary>
public readonly record struct LocalUserProfile(LocalUser LocalUser, IReadOnlyList<LocalUserGameStatisticsItem> GameStatistics)
{
    public UserProfile ToUserGameProfile() => new(LocalUser.User, [.. GameStatistics.Select(row => row.StatisticsItem)]);

    /// <summary>The statistics that may go to the cloud: those that nobody changed by hand.</summary>
    public IReadOnlyList<UserGameStatisticsItem> GetAuthenticStatistics()
    {
        var authentic = new List<UserGameStatisticsItem>();
        foreach (var row in GameStatistics)
        {
            if (LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row))
                authentic.Add(row.StatisticsItem);
            else
                NBLog.LogWarning($"Client game profile warning: {row} is not authentic!");
        }

        return authentic;
    }

    public bool Equals(LocalUserProfile other) => LocalUser == other.LocalUser;

    public override int GetHashCode() => LocalUser.GetHashCode();

    public override string ToString() => $"'{LocalUser}', '{GameStatistics.Count}'";
}
