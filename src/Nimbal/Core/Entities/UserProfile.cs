namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A player with their statistics.</summary>
public readonly record struct UserProfile(User User, IReadOnlyList<UserGameStatisticsItem> UserGameStatistics)
{
    public bool Equals(UserProfile other) => User == other.User;

    public override int GetHashCode() => User.GetHashCode();
}
