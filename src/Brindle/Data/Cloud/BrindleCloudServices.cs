/*
 * Gives the repositories one static place to reach each group of server functions. Create sets up
 * the cloud services and puts a gateway into its slot. Each API property then gets its value from
 * a holder whose factory asks that gateway for the API. Create therefore has to run before any of
 * these properties is read.
 */
using Kestrova.Core.Cloud;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>The functions of the server, for the repositories.</summary>
public static class BrindleCloudServices
{
    /// <summary>The most records that one request asks for.</summary>
    public const int MaxAllowedLimit = 100;

    private static readonly GameSlot<ICloudGateway> s_gateway = new();
    /// <summary>
    /// The factory goes through Gateway and not through the slot, so an API asked for too early
    /// fails with that property's message and not with a null reference. It is a lambda so that
    /// loading this class needs no gateway yet.
    /// </summary>
    private static readonly PerGame<IHostApi> s_host = new(static () => Gateway.Host());
    private static readonly PerGame<IUsersApi> s_users = new(static () => Gateway.Users());
    private static readonly PerGame<IShopApi> s_shop = new(static () => Gateway.Shop());
    private static readonly PerGame<IInboxApi> s_inbox = new(static () => Gateway.Inbox());
    private static readonly PerGame<ILeaguesApi> s_leagues = new(static () => Gateway.Leagues());
    private static readonly PerGame<IPlayersApi> s_players = new(static () => Gateway.Players());
    private static readonly PerGame<IWalletsApi> s_wallets = new(static () => Gateway.Wallets());
    private static readonly PerGame<IMiniGamesApi> s_miniGames = new(static () => Gateway.MiniGames());
    private static readonly PerGame<IGameResultsApi> s_gameResults = new(static () => Gateway.GameResults());
    private static readonly PerGame<ILeaderboardApi> s_leaderboard = new(static () => Gateway.Leaderboard());
    private static readonly PerGame<IGroupedLeaderboardsApi> s_groupedLeaderboards = new(static () => Gateway.GroupedLeaderboards());

    /// <summary>
    /// Throws until Create has filled the slot; callers never get null.
    /// </summary>
    public static ICloudGateway Gateway => s_gateway.Value ?? throw new InvalidOperationException("The cloud services are not created yet.");

    public static IHostApi Host => s_host.Value;

    public static IUsersApi Users => s_users.Value;

    public static IShopApi Shop => s_shop.Value;

    public static IInboxApi Inbox => s_inbox.Value;

    public static ILeaguesApi Leagues => s_leagues.Value;

    public static IPlayersApi Players => s_players.Value;

    public static IWalletsApi Wallets => s_wallets.Value;

    public static IMiniGamesApi MiniGames => s_miniGames.Value;

    public static IGameResultsApi GameResultsApi => s_gameResults.Value;

    public static ILeaderboardApi Leaderboard => s_leaderboard.Value;

    public static IGroupedLeaderboardsApi GroupedLeaderboards => s_groupedLeaderboards.Value;

    public static void Create(IHostProvider hostProvider, IAuthPassportProvider passportProvider)
    {
        CloudServiceFactory.Create(hostProvider, passportProvider);
        // Filled last: if the factory call above throws, the slot keeps what it had, and no
        // half-made set-up shows through Gateway.
        s_gateway.Value = new CloudGateway();
    }
}
