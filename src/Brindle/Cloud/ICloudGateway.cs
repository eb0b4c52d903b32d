namespace Kestrova.Core.Cloud;

/// <summary>The way to all groups of the server's functions; each call gives a new object.</summary>
public interface ICloudGateway
{
    IHostApi Host();

    IAuthApi Auth();

    IUsersApi Users();

    IPlayersApi Players();

    IShopApi Shop();

    IInboxApi Inbox();

    ILeaguesApi Leagues();

    IWalletsApi Wallets();

    IMiniGamesApi MiniGames();

    IGameResultsApi GameResults();

    ILeaderboardApi Leaderboard();

    IGroupedLeaderboardsApi GroupedLeaderboards();
}
