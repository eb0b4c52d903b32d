namespace Kestrova.Common.Presentation.Models.Navigation;

/// <summary>The rankings of the leaderboard screen.</summary>
public enum LeaderboardPage
{
    Daily = 0,
    Monthly = 1,
    General = 2,
}
