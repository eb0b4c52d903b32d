namespace Kestrova.Common.Domain.Interactors;

/// <summary>The help texts of the screens, and the way to reach the game's makers.</summary>
public interface IBrindleApplicationInfoModel
{
    string GetBrindleRules();

    /// <summary>Opens a mail that already says which game, device and account it is about.</summary>
    string GetContactUsUrl();

    string GetLobbyInfo();

    string GetShopInfo();

    string GetLeaderboardInfo();

    string GetLeagueInfo();

    string GetProfileInfo();

    string GetAchievementsInfo();

    string GetInventoryInfo();

    string GetLeagueTurneyInfo();
}
