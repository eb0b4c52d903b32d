using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class AuthorizationTests : IDisposable
{
    private static readonly RegisterIdentity s_ada = new("Ada", "ada@example.org", "secret");
    private static readonly EnterIdentity s_adaAgain = new("ada@example.org", "secret");

    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_first_start_without_the_cloud_gives_a_player_who_keeps_everything_when_it_comes_back()
    {
        var phone = _home.Play("phone", isOffline: true);
        var localId = phone.Authorization.GetClientUserId();
        phone.Games.SaveGame("classic", "classic", "{}");
        _home.EditBalance(-3);
        _home.FinishGame(score: 500);
        Assert.Null(phone.Authorization.GetAuthToken());

        phone = _home.Play("phone");
        var user = _home.Wait(phone.Users.GetMyUserProfile(DataSource.Local))!.Value.User;
        Assert.Equal(("Avatars/owl", "ch", phone.Authorization.GetAuthToken()!.Value.UserId), (user.Avatar, user.Country, user.Id));
        Assert.StartsWith("Calm O", user.Name);
        Assert.NotEqual(localId, user.Id);
        Assert.Equal(CloudAuthMethod.Anonymously, phone.Authorization.GetAuthToken()!.Value.AuthMethod);
        Assert.Equal("{}", phone.Games.GetGameSave("classic")!.Value.Data);
        Assert.Equal((7L, 500L), (_home.Balance(DataSource.Remote), _home.Statistic("classic", "max_score", DataSource.Remote)));
    }

    [Fact]
    public void A_second_device_gets_the_account_with_its_balance_and_statistics()
    {
        _home.Play("phone");
        var account = _home.SignInWithGoogle(s_ada).Authorization.GetClientUserId();
        _home.EditBalance(+40);
        _home.FinishGame(score: 900);

        _home.Play("tablet").Games.SaveGame("classic", "classic", "{}");
        var tablet = _home.SignInWithGoogle(s_adaAgain);

        Assert.Equal(account, tablet.Authorization.GetClientUserId());
        Assert.Equal("Ada", _home.Wait(tablet.Users.GetMyUserProfile(DataSource.Local))!.Value.User.Name);
        Assert.Equal((50L, 900L, 1), (_home.Balance(), _home.Statistic("summary", "max_score"), _home.Statistic("classic", "total_games")));
        _home.EditBalance(-20);

        _home.Play("phone");
        Assert.Equal(30, _home.Balance(DataSource.Remote));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_cloud_gone_at_any_moment_of_a_sign_in_neither_doubles_nor_loses_anything(bool isAnswerLost)
    {
        _home.Play("phone");
        _home.SignInWithGoogle(s_ada);
        _home.EditBalance(+40);

        var isReached = true;
        for (var call = 1; isReached; call++)
        {
            var tablet = _home.Play($"tablet-{call}");
            var lastCall = _home.Cloud.Calls + call;
            _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);
            if (Record.Exception(() => _home.SignInWithGoogle(s_adaAgain)) is not null)
                Assert.NotEmpty(tablet.Authorization.GetClientUserId());
            _home.Settle();
            isReached = _home.Cloud.Calls >= lastCall;

            _home.Play($"tablet-{call}");
            _home.SignInWithGoogle(s_adaAgain);
            Assert.Equal(50, _home.Balance(DataSource.Remote));
        }

        _home.Play("phone");
        Assert.Equal(50, _home.Balance(DataSource.Remote));
    }

    [Fact]
    public void Rows_changed_by_hand_are_emptied_and_come_back_from_the_cloud()
    {
        _home.Play("phone");
        _home.EditBalance(+5);
        _home.FinishGame(score: 100);
        _home.Player.Database.Execute("UPDATE WALLETS SET BALANCE = 999999;");
        _home.Player.Database.Execute("UPDATE USERS_GAMES_STATISTICS SET GAME_PROPERTY_VALUE = '999' WHERE GAME_PROPERTY_ID = 'max_score';");

        _home.Play("phone", isOffline: true);
        Assert.Equal((0L, 0L, 1), (_home.Balance(), _home.Statistic("classic", "max_score"), _home.Statistic("classic", "total_games")));

        _home.Play("phone");
        Assert.Equal((15L, 100L), (_home.Balance(DataSource.Remote), _home.Statistic("classic", "max_score", DataSource.Remote)));
    }

    [Fact]
    public void What_the_configuration_adds_later_reaches_players_who_are_there_already()
    {
        _home.Play("phone");
        _home.FinishGame(score: 100);
        _home.Player.Database.Execute("INSERT INTO GAMES_PROPERTIES VALUES('rows', 'integer', 'sum');");
        _home.Player.Database.Execute("INSERT INTO CURRENCIES VALUES('coins', 7, 'made up');");

        var phone = _home.Play("phone");
        Assert.Equal((0, 100L), (_home.Statistic("classic", "rows"), _home.Statistic("classic", "max_score")));
        Assert.Equal(0, _home.Wait(phone.Wallets.GetWallets(DataSource.Local)).Single(wallet => wallet.CurrencyId == "coins").Balance);
    }

    [Fact]
    public void Logging_out_starts_another_player_and_leaves_the_first_ones_rows()
    {
        _home.Play("phone");
        var ada = _home.SignInWithGoogle(s_ada).Authorization.GetClientUserId();
        _home.Player.Games.SaveGame("classic", "classic", "{}");
        _home.Player.Authorization.LogOut();
        Assert.Empty(_home.Player.Authorization.GetClientUserId());

        Assert.NotEqual(ada, _home.Play("phone").Authorization.GetClientUserId());
        Assert.Null(_home.Player.Games.GetGameSave("classic"));

        Assert.Equal(ada, _home.SignInWithGoogle(s_adaAgain).Authorization.GetClientUserId());
        Assert.NotNull(_home.Player.Games.GetGameSave("classic"));
    }

    [Fact]
    public void A_deleted_account_is_gone_everywhere_unless_the_cloud_could_not_be_told()
    {
        _home.Play("phone");
        var ada = _home.SignInWithGoogle(s_ada).Authorization.GetClientUserId();
        _home.Cloud.IsOffline = true;
        Assert.ThrowsAny<Exception>(() => _home.Wait(_home.Player.Authorization.DeleteAccount("web-client")));
        Assert.Equal(ada, _home.Player.Authorization.GetClientUserId());

        _home.Cloud.IsOffline = false;
        _home.AnswerSignIn(s_adaAgain);
        _home.Wait(_home.Player.Authorization.DeleteAccount("web-client"));
        Assert.Empty(_home.Player.Authorization.GetClientUserId());
        Assert.Empty(_home.Player.Database.Fetch("SELECT ID FROM USERS;", new ColumnValueMapper<string>("ID")));

        Assert.NotEqual(ada, _home.Play("phone").Authorization.GetClientUserId());
        Assert.NotEqual(ada, _home.SignInWithGoogle(s_adaAgain).Authorization.GetClientUserId());
    }
}
