/*
 * Makes a group of the server's functions on each call, through CloudServiceFactory.Instance,
 * which passes its own host provider to the new object. CloudServiceFactory.Create has to run
 * first, or each of these calls throws InvalidOperationException. The gateway keeps no state, so
 * it can be made earlier than the factory, as long as nobody calls it before then.
 */
namespace Kestrova.Core.Cloud;

/// <inheritdoc />
public sealed class CloudGateway : ICloudGateway
{
    public IHostApi Host() => CloudServiceFactory.Instance.Create<HostApi>();

    public IAuthApi Auth() => CloudServiceFactory.Instance.Create<AuthApi>();

    public IUsersApi Users() => CloudServiceFactory.Instance.Create<UsersApi>();

    public IPlayersApi Players() => CloudServiceFactory.Instance.Create<PlayersApi>();

    public IShopApi Shop() => CloudServiceFactory.Instance.Create<ShopApi>();

    public IInboxApi Inbox() => CloudServiceFactory.Instance.Create<InboxApi>();

    public ILeaguesApi Leagues() => CloudServiceFactory.Instance.Create<LeaguesApi>();

    public IWalletsApi Wallets() => CloudServiceFactory.Instance.Create<WalletsApi>();

    public IMiniGamesApi MiniGames() => CloudServiceFactory.Instance.Create<MiniGamesApi>();

    public IGameResultsApi GameResults() => CloudServiceFactory.Instance.Create<GameResultsApi>();

    public ILeaderboardApi Leaderboard() => CloudServiceFactory.Instance.Create<LeaderboardApi>();

    public IGroupedLeaderboardsApi GroupedLeaderboards() => CloudServiceFactory.Instance.Create<GroupedLeaderboardsApi>();
}
