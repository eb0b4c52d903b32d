/*
 * Supplies each screen's help as a finished string.
 */
namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The help texts of the screens.</summary>
public interface IApplicationInfoRepository
{
    /// <summary>
    /// Three ints in a row: all fives, draw, block. A swapped pair still compiles.
    /// </summary>
    string GetBrindleRules(int allFiveWinScore, int drawWinScore, int blockWinScore);

    string GetLobbyInfo();

    string GetShopInfo();

    string GetLeaderboardInfo();

    string GetLeagueInfo();

    string GetProfileInfo();

    string GetAchievementsInfo();

    string GetInventoryInfo();

    string GetLeagueTurneyInfo();
}
