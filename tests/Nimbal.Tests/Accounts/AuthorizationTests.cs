/*
 * Checks that players keep their identity, balance, statistics and saves through sign-in,
 * sign-out, deletion and loss of the cloud. A Household plays the same game on named devices that
 * share one cloud; playing under an earlier name goes back to that device's data. Several tests
 * fail the first cloud call, then the second and so on, until an attempt ends before the failing
 * call is reached, so that every call has been hit once. Expected balances start from the 5
 * lightbulbs of a new player.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class AuthorizationTests : IDisposable
{
    /// <summary>
    /// Registers a new account, while s_adaAgain enters it with the same email and password. A test
    /// has to register before it can enter.
    /// </summary>
    private static readonly RegisterIdentity s_ada = new("Ada", "ada@example.org", "secret");
    private static readonly EnterIdentity s_adaAgain = new("ada@example.org", "secret");

    /// <summary>
    /// xUnit creates the class anew for each test case, so no household is shared between cases,
    /// and Dispose ends each one.
    /// </summary>
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_first_start_without_the_cloud_gives_a_player_who_keeps_everything_when_it_comes_back()
    {
        // Offline, the player exists only on the device and has no token. The save, the 3 spent
        // lightbulbs and the score are what the later online start has to carry over.
        _home.Play("phone", isOffline: true).GetGamesService().SaveGame("classic", "classic", "{}");
        var localUser = _home.User;
        _home.AddLightbulbs(-3);
        _home.FinishGame(score: 500);
        Assert.Null(_home.Game.GetAuthorizationService().GetAuthToken());

        var phone = _home.Play("phone");
        var token = phone.GetAuthorizationService().GetAuthToken()!.Value;
        Assert.Equal(new CloudAuthToken(_home.UserId, CloudAuthMethod.Anonymously), token);
        // The id changes when the cloud gives the player an account, but the name and avatar must
        // survive the change.
        Assert.NotEqual(localUser.Id, _home.UserId);
        Assert.Equal((localUser.Name, localUser.Avatar), (_home.User.Name, _home.User.Avatar));
        Assert.NotNull(Resources.Load<Sprite>(localUser.Avatar));
        Assert.Equal("{}", phone.GetGamesService().GetGameSave("classic")!.Value.Data);
        // 5 at the start less 3 spent offline, read from the cloud to prove that the change was
        // pushed.
        Assert.Equal(2, _home.Lightbulbs(DataSource.Remote));
        Assert.Equal(500, _home.Statistic("classic", "max_score", DataSource.Remote));
    }

    [Fact]
    public void A_second_device_gets_the_account_with_its_balance_and_statistics()
    {
        _home.Play("phone");
        _home.SignInWithGoogle(s_ada);
        var account = _home.UserId;
        _home.AddLightbulbs(+40);
        _home.FinishGame(score: 900);

        _home.Play("tablet");
        // Before signing in, the tablet has a player of its own; the sign-in then has to replace
        // it with the account.
        Assert.NotEqual(account, _home.UserId);
        _home.SignInWithGoogle(s_adaAgain);

        Assert.Equal((account, "Ada"), (_home.UserId, _home.User.Name));
        // 5 plus 40. The tablet's own 5 lightbulbs are not added, or this would be 50.
        Assert.Equal(45, _home.Lightbulbs());
        Assert.Equal((900, 1), (_home.Statistic("summary", "max_score"), _home.Statistic("classic", "total_games")));
        _home.AddLightbulbs(-20);

        _home.Play("phone");
        // The tablet spent 20 of the 45, and the phone must see that after a new start.
        Assert.Equal(25, _home.Lightbulbs(DataSource.Remote));
    }

    /// <summary>
    /// The first flag chooses whether the failing call still does its work and only its answer is
    /// lost; the second, whether the tablet's guest was created while the cloud was out of reach.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void The_cloud_gone_at_any_moment_of_a_sign_in_neither_doubles_nor_loses_anything(bool isAnswerLost, bool isGuestUnknownToCloud)
    {
        _home.Play("phone");
        _home.SignInWithGoogle(s_ada);
        _home.AddLightbulbs(+40);

        var isReached = true;
        for (var call = 1; isReached; call++)
        {
            // A new tablet for every round, so that no round profits from what an earlier one has
            // stored.
            _home.Play($"tablet-{call}", isOffline: isGuestUnknownToCloud);
            _home.AddLightbulbs(+7);
            _home.Cloud.IsOffline = false;
            // Taken before the failure is set up, as the number the cloud's counter must reach for
            // the failure to have happened.
            var failingCall = _home.Cloud.Calls + call;
            _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);
            // The attempt may succeed or fail, and both are accepted; what counts is the state
            // afterwards. There must still be a player.
            Record.Exception(() => _home.SignInWithGoogle(s_adaAgain));
            _home.Settle();
            Assert.NotEmpty(_home.UserId);
            isReached = _home.Cloud.Calls >= failingCall;

            _home.Play($"tablet-{call}");
            _home.SignInWithGoogle(s_adaAgain);
            // The account keeps its 45 however the first attempt ended. The guest's 7 extra
            // lightbulbs must not be added, and the 40 must not be counted twice.
            Assert.Equal(45, _home.Lightbulbs(DataSource.Remote));
        }

        _home.Play("phone");
        Assert.Equal(45, _home.Lightbulbs(DataSource.Remote));
    }

    [Fact]
    public void A_first_sign_in_takes_everything_along_even_when_it_ends_up_in_a_new_account()
    {
        var isReached = true;
        for (var call = 1; isReached; call++)
        {
            // Each round uses its own email, so registering never meets an account left by an
            // earlier round.
            var (register, enter) = (s_ada with { Email = $"ada-{call}@example.org" }, s_adaAgain with { Email = $"ada-{call}@example.org" });
            _home.Play($"phone-{call}").GetInventoryService().AddItemToPlayerInventory("journey-reward", 1);
            _home.AddLightbulbs(+40);
            _home.FinishGame(score: 900);

            var failingCall = _home.Cloud.Calls + call;
            _home.Cloud.FailAtCall(call);
            // A failed registration is repeated once, and its second error is ignored: the first
            // attempt may already have created the account. In that case the next step enters it
            // instead.
            if (Record.Exception(() => _home.SignInWithGoogle(register)) is not null)
                Record.Exception(() => _home.SignInWithGoogle(register));
            if (_home.Game.GetAuthorizationService().GetAuthToken()!.Value.AuthMethod != CloudAuthMethod.Google)
                _home.SignInWithGoogle(enter);
            isReached = _home.Cloud.Calls >= failingCall;
            var account = _home.UserId;
            // Starts the phone once more and waits for its items from the cloud, so that what the
            // interrupted sign-in left behind has a chance to arrive before the tablet looks.
            _home.Play($"phone-{call}");
            _home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Remote));

            _home.Play($"tablet-{call}");
            _home.SignInWithGoogle(enter);
            Assert.Equal((account, 45), (_home.UserId, _home.Lightbulbs(DataSource.Remote)));
            Assert.Equal(900, _home.Statistic("classic", "max_score", DataSource.Remote));
            // The reward was given once, so repeated attempts must leave exactly one item, just as
            // the balance stays at 5 plus 40.
            Assert.Single(_home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Remote)));
        }
    }

    [Fact]
    public void Rows_changed_by_hand_are_emptied_and_come_back_from_the_cloud()
    {
        _home.Play("phone");
        _home.AddLightbulbs(+5);
        _home.FinishGame(score: 100);
        // Changes the balance and one statistic behind the game's back, leaving the other rows as
        // they were.
        _home.ChangeByHand(
            "UPDATE WALLETS SET BALANCE = 999999;",
            "UPDATE USERS_GAMES_STATISTICS SET GAME_PROPERTY_VALUE = '999' WHERE GAME_PROPERTY_ID = 'max_score';");

        _home.Play("phone", isOffline: true);
        // Without the cloud the changed rows count as 0, not as 999999 or 999. The number of games
        // was not touched and stays at 1.
        Assert.Equal(0, _home.Lightbulbs());
        Assert.Equal((0, 1), (_home.Statistic("classic", "max_score"), _home.Statistic("classic", "total_games")));

        _home.Play("phone");
        // The cloud still has the true values: 5 plus 5 lightbulbs and a score of 100.
        Assert.Equal(10, _home.Lightbulbs(DataSource.Remote));
        Assert.Equal(100, _home.Statistic("classic", "max_score", DataSource.Remote));
    }

    [Fact]
    public void What_the_configuration_adds_later_reaches_players_who_are_there_already()
    {
        _home.Play("phone");
        _home.FinishGame(score: 100);
        // Adds a statistic and a currency to the configuration of a player who already has rows
        // for the others.
        _home.ChangeByHand(
            "INSERT INTO GAMES_PROPERTIES VALUES('height', 'integer', 'sum');",
            "INSERT INTO CURRENCIES VALUES('coins', 7, 'made up');");

        var wallets = _home.Play("phone").GetWalletsService();
        Assert.Equal((0, 100), (_home.Statistic("classic", "height"), _home.Statistic("classic", "max_score")));
        // The player gets a wallet for the new currency with a balance of 0, although its
        // configuration row contains a 7. Single also proves that there is just one such wallet.
        Assert.Equal(0, _home.Wait(wallets.GetWallets(DataSource.Local)).Single(wallet => wallet.CurrencyId == "coins").Balance);
    }

    [Fact]
    public void What_is_played_before_an_account_is_found_again_comes_on_top_of_it_once()
    {
        _home.Play("phone");
        var account = _home.UserId;
        _home.AddLightbulbs(+40);
        _home.FinishGame(score: 900);
        // The path is read while the phone is being played, and the file is deleted only after the
        // switch to the tablet.
        var records = _home.DatabaseFile;
        _home.Play("tablet");
        File.Delete(records);

        // With its records gone and no cloud, the phone begins with another player, whose progress
        // has to be merged later.
        var phone = _home.Play("phone", isOffline: true);
        Assert.NotEqual(account, _home.UserId);
        phone.GetGamesService().SaveGame("classic", "classic", "{}");
        _home.AddLightbulbs(-2);
        _home.FinishGame(score: 100);

        // The second start proves that the merge is not repeated: adding the change again would
        // give 41 lightbulbs and 3 games.
        for (var start = 1; start <= 2; start++)
        {
            phone = _home.Play("phone");
            Assert.Equal((account, "{}"), (_home.UserId, phone.GetGamesService().GetGameSave("classic")?.Data));
            // The account's 45 less the 2 spent offline. The change is carried over, not the
            // offline balance of 3.
            Assert.Equal(43, _home.Lightbulbs(DataSource.Remote));
            Assert.Equal(
                (2, 2, 900),
                (_home.Statistic("classic", "total_games", DataSource.Remote), _home.Statistic("summary", "total_games"), _home.Statistic("classic", "max_score")));
        }
    }

    [Fact]
    public void Logging_out_starts_another_player_and_leaves_the_first_ones_rows()
    {
        _home.Play("phone").GetGamesService().SaveGame("classic", "classic", "{}");
        _home.SignInWithGoogle(s_ada);
        var ada = _home.UserId;
        _home.Game.GetAuthorizationService().LogOut();
        Assert.Empty(_home.UserId);

        // The next player on the same device must not see the first one's save, while signing in
        // again below must bring it back.
        Assert.Null(_home.Play("phone").GetGamesService().GetGameSave("classic"));
        Assert.NotEqual(ada, _home.UserId);

        _home.SignInWithGoogle(s_adaAgain);
        Assert.Equal(ada, _home.UserId);
        Assert.NotNull(_home.Game.GetGamesService().GetGameSave("classic"));
    }

    [Fact]
    public void What_is_on_its_way_while_the_player_signs_out_counts_once()
    {
        // These times are static and would reach other tests, so they are kept here and put back
        // in the finally block even when an assertion fails.
        var (timeout, pause) = (FirebaseContext.WriteTimeout, FirebaseContext.RepetitionPause);
        try
        {
            FirebaseContext.WriteTimeout = FirebaseContext.RepetitionPause = TimeSpan.FromMilliseconds(50);
            _home.Play("phone");
            _home.SignInWithGoogle(s_ada);
            _home.Cloud.Delay = TimeSpan.FromMilliseconds(20);
            // Two more calls must have reached the cloud before it goes offline, so the sign-out
            // comes while the change is being written.
            var written = _home.Cloud.Calls + 2;
            _home.Game.GetWalletsService().EditBalance("lightbulbs", +7);
            _home.Until(() => _home.Cloud.Calls >= written);
            _home.Cloud.IsOffline = true;
            _home.Settle().Game.GetAuthorizationService().LogOut();

            _home.Cloud.IsOffline = false;
            _home.Wait(_home.Game.GetAuthorizationService().Authorize());
            var guestSince = Environment.TickCount64; // whose game goes on repeating the push
            // 400 ms leave room for several of the 50 ms pauses, so a push that is still repeated
            // has time to do harm before the account is read.
            _home.Until(() => Environment.TickCount64 - guestSince > 400);

            _home.SignInWithGoogle(s_adaAgain);
            // 5 plus 7. A lost change would give 5 and a doubled one 19; the restart makes sure
            // that the value does not depend on what the running game remembers.
            Assert.Equal(12, _home.Restart().Lightbulbs(DataSource.Remote));
        }
        finally
        {
            (FirebaseContext.WriteTimeout, FirebaseContext.RepetitionPause) = (timeout, pause);
        }
    }

    [Fact]
    public void A_deleted_account_is_gone_everywhere_unless_the_cloud_could_not_be_told()
    {
        var authorization = _home.Play("phone").GetAuthorizationService();
        _home.SignInWithGoogle(s_ada);
        var ada = _home.UserId;
        // Prepares the answer to the sign-in that deleting a signed-in account asks for.
        _home.AnswerSignIn(s_adaAgain);
        _home.Cloud.IsOffline = true;
        Assert.ThrowsAny<Exception>(() => _home.Wait(authorization.DeleteAccount("web-client")));
        // When the cloud cannot be told, the deletion must fail as a whole and leave the player
        // signed in.
        Assert.Equal(ada, _home.UserId);

        _home.Cloud.IsOffline = false;
        _home.Wait(authorization.DeleteAccount("web-client"));
        Assert.Empty(_home.UserId);
        Assert.Equal((0, 0), (_home.Count("USERS"), _home.Count("WALLETS")));

        _home.Play("phone");
        // Registers instead of entering, with the email used before; a new id shows that the cloud
        // has let go of the old account too.
        _home.SignInWithGoogle(s_ada);
        Assert.NotEqual(ada, _home.UserId);
    }

    [Fact]
    public void A_player_deleted_on_another_device_begins_anew_on_this_one()
    {
        _home.Play("phone").GetGamesService().SaveGame("classic", "classic", "{}");
        _home.SignInWithGoogle(s_ada);
        _home.FinishGame(score: 900);
        _home.Play("tablet");
        _home.SignInWithGoogle(s_adaAgain);
        _home.AnswerSignIn(s_adaAgain);
        _home.Wait(_home.Game.GetAuthorizationService().DeleteAccount("web-client"));

        _home.Play("phone");
        // Checked twice because the first start has to notice the deletion, and the second must
        // not bring the old rows back.
        CheckIsNew(_home);
        CheckIsNew(_home.Restart());
    }

    [Fact]
    public void A_deletion_cut_off_by_the_end_of_the_game_leaves_all_or_nothing()
    {
        _home.Play("phone").GetGamesService().SaveGame("classic", "classic", "{}");
        _home.FinishGame(score: 900);
        var player = _home.UserId;
        // Every copy holds the data as it was at one write during the deletion, as if the game had
        // ended at that moment.
        var copies = _home.CopyAtEveryWrite(() => _home.Wait(_home.Game.GetAuthorizationService().DeleteAccount("web-client")));
        try
        {
            // Guards against a loop that checks too little: with few or no copies the test would
            // pass without proving anything.
            Assert.True(copies.Count > 2);
            foreach (var copy in copies)
            {
                using var phone = Household.Playing(copy);
                // The id decides which outcome is due. The old player must still have the score,
                // and any other player must be entirely new; a mixture fails.
                if (phone.UserId == player)
                    Assert.Equal(900, phone.Statistic("classic", "max_score"));
                else
                    CheckIsNew(phone);
            }
        }
        finally
        {
            foreach (var copy in copies)
                Directory.Delete(copy, recursive: true);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_deletion_whose_answer_was_lost_succeeds_when_it_is_tried_again(bool isGuest)
    {
        for (var (call, isReached) = (1, true); isReached; call++)
        {
            var authorization = _home.Play($"phone-{call}").GetAuthorizationService();
            if (!isGuest)
            {
                _home.SignInWithGoogle(s_ada with { Email = $"ada-{call}@example.org" });
                _home.AnswerSignIn(new EnterIdentity($"ada-{call}@example.org", "secret"));
            }

            // Lets earlier writes finish first, so that the counted calls belong to the deletion.
            _home.Settle();
            var failingCall = _home.Cloud.Calls + call;
            // The cloud carries out the call and only the answer is lost, so the retry meets an
            // account that may already be partly or wholly deleted.
            _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, afterwards: true);
            var error = Record.Exception(() => _home.Wait(authorization.DeleteAccount("web-client")));
            isReached = _home.Cloud.Calls >= failingCall;
            // Without an error there is nothing to retry. Continue still evaluates isReached, so
            // the loop ends once the deletion needs fewer calls than the failing one.
            if (error is null)
                continue;

            if (!isGuest)
                _home.AnswerSignIn(new EnterIdentity($"ada-{call}@example.org", "secret"));
            _home.Wait(authorization.DeleteAccount("web-client"));
            Assert.Empty(_home.UserId);
        }

        Assert.Equal(0, _home.Count("USERS"));
    }

    [Fact]
    public void Nobody_is_deleted_or_signed_out_while_the_cloud_has_not_started()
    {
        _home.Play("phone").GetGamesService().SaveGame("classic", "classic", "{}");
        var player = _home.UserId;
        var plugIn = RestartWithoutCloud();
        var authorization = _home.Game.GetAuthorizationService();

        // Both requests must be refused before anything local is touched, which the id and the
        // save below confirm.
        Assert.Throws<CloudNotInitializedException>(() => _home.Wait(authorization.DeleteAccount("web-client")));
        Assert.Throws<CloudNotInitializedException>(authorization.LogOut);
        Assert.Equal(player, _home.UserId);
        Assert.NotNull(_home.Game.GetGamesService().GetGameSave("classic"));

        plugIn();
        // The same service object works as soon as the cloud is back, without a restart.
        _home.Wait(authorization.DeleteAccount("web-client"));
        Assert.Empty(_home.UserId);
        Assert.Equal(0, _home.Count("USERS"));
    }

    [Fact]
    public void A_cloud_that_had_not_started_can_be_signed_in_to_once_it_is_there()
    {
        _home.Play("phone");
        var plugIn = RestartWithoutCloud();
        // The refused sign-in must leave nothing behind that blocks the second one, which runs in
        // the same game.
        Assert.Throws<CloudNotInitializedException>(() => _home.SignInWithGoogle(s_ada));

        plugIn();
        _home.SignInWithGoogle(s_ada);
        Assert.Equal(CloudAuthMethod.Google, _home.Game.GetAuthorizationService().GetAuthToken()!.Value.AuthMethod);
    }

    /// <summary>
    /// A new player has no save, a best score of 0 and the 5 lightbulbs to start with. Reading
    /// those from the cloud also shows that the new player is known there.
    /// </summary>
    private static void CheckIsNew(Household home)
    {
        Assert.Null(home.Game.GetGamesService().GetGameSave("classic"));
        Assert.Equal((0, 5), (home.Statistic("classic", "max_score"), home.Lightbulbs(DataSource.Remote)));
    }

    /// <summary>The cloud's folder is on a drive that is not there.</summary>
    /// <returns>Plugs the drive in again.</returns>
    private Action RestartWithoutCloud()
    {
        var cloud = Path.Combine(Path.GetDirectoryName(_home.DataFolder)!, "cloud");
        var elsewhere = cloud + "-elsewhere";
        // The folder is moved away within the restart. A file then takes its name, so the folder
        // cannot simply be created anew.
        _home.Restart(() =>
        {
            Directory.Move(cloud, elsewhere);
            File.WriteAllText(cloud, string.Empty);
        });
        return () =>
        {
            // The file has to go first, because a directory cannot be moved to a name that is
            // taken.
            File.Delete(cloud);
            Directory.Move(elsewhere, cloud);
        };
    }
}
