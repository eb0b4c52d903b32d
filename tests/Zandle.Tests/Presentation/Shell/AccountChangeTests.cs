/*
 * Checks that a change of player hands nothing of one player to the next, and that cut-off or
 * offline changes are made good later. Two identities are compared throughout: the id that the
 * game keeps locally and the current account of the platform, and a player counts as signed in
 * when they agree. Most tests sign in or wait for a guest, store a game of 501 points, change the
 * player and run CheckGuest. The helpers step the game's host while they wait, and OpenSettings
 * needs an open game. The folder holds the device data and the cloud, so one test can start
 * several devices in it.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Platform.Cloud;
using Kestrova.SQLite;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Tests.Domain;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

/// <summary>The player of the device changes, while a game runs or somebody looks at home.</summary>
public sealed class AccountChangeTests : IDisposable
{
    /// <summary>
    /// The first row begins with two neighbouring pairs: cells 0 and 1 are fives, cells 2 and 3 are
    /// fours. Removing a pair here gives one point, so a game stored with 500 goes to 501 and then
    /// to 502.
    /// </summary>
    private const string Board = """
        5 5 4 4 3 3 2 2 1
        1 2 3 4 5 4 3 2 2
        """;

    /// <summary>
    /// Email and password are the same that the tests register Ada with, so signing in with them
    /// must lead back to her account.
    /// </summary>
    private static readonly EnterIdentity s_ada = new("ada@example.org", "secret");

    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the players of another. The
    /// folder is deleted after the test method has disposed of its games.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-accounts-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("calm")]
    [InlineData("slow")]
    [InlineData("offline")]
    public void Who_signs_out_in_a_game_finds_it_again_and_the_guest_begins_afresh(string weather)
    {
        using var home = new HomeOnScreen(_folder);
        var ada = SignIn(home, new RegisterIdentity("Ada", s_ada.Email, s_ada.Password));
        PlayAPair(home, score: 500);
        var settings = OpenSettings(home);
        // The leaderboard holds the one point won in play, not the 500 the save began with.
        // Waiting for it before the weather changes makes sure that the point has reached the
        // cloud.
        home.Game.Host.Until(() => ReadTournament(home).SequenceEqual([1]));
        home.Game.Cloud.IsOffline = weather == "offline";
        home.Game.Cloud.Delay = TimeSpan.FromSeconds(weather == "slow" ? 1 : 0);

        settings.OnBtnLogoutClick();
        LeaveSettings(home);

        // The first check runs while the cloud may still be slow or away, so home must be cleared
        // without its help. The second comes a second after the guest is signed in, when late
        // answers could have brought Ada's game back.
        CheckGuest(home, ada);
        home.Game.Cloud.IsOffline = false;
        home.Game.Cloud.Delay = TimeSpan.Zero;
        home.Game.Host.Until(() => IsSignedIn(home));
        home.Game.Host.Run(1);
        CheckGuest(home, ada);
        Assert.Equal([1], ReadTournament(home));

        // The same id as at the registration shows that she has her old account again, not a new
        // one.
        Assert.Equal(ada, SignIn(home, s_ada));
        home.Game.Host.Until(() => home.Shows(StringId.ContinueGameButton));
        Assert.Equal(501, home.Games.GetGameSave()!.GameScore);
        home.Tap(StringId.ContinueGameButton).UntilPlaying();
        home.Game.Host.Run(2);
        OpenSettings(home);
        // Opening the game and its settings once more must not count the point a second time.
        Assert.Equal([1], ReadTournament(home));
    }

    [Fact]
    public void Who_cannot_be_signed_out_goes_on_with_the_game()
    {
        using var home = new HomeOnScreen(_folder);
        var ada = SignIn(home, new RegisterIdentity("Ada", s_ada.Email, s_ada.Password));
        PlayAPair(home, score: 500);
        using (var database = OpenDatabase())
        {
            // SQLite allows one writer at a time, and this transaction stays open until the
            // connection is disposed of at the end of the block. Until then the game's own writes
            // are refused, so the logout cannot be stored.
            database.Execute("BEGIN IMMEDIATE;"); // As on a full disk, the game can store nothing.
            var settings = OpenSettings(home);
            settings.OnBtnLogoutClick();
            home.Game.Host.Run(1);
            settings.OnBtnCloseClick();
        }

        home.Game.UntilOpen(GameScene.Endpoint).Host.Run(1);
        Assert.Equal(ada, UserId(home));

        // Cells 2 and 3 are the pair of fours. The score of 502 shows that the same game went on
        // and that it can be stored again.
        home.Game.Scene<GameScene>().Presenter.OnGameBoardCellClick(2);
        home.Game.Scene<GameScene>().Presenter.OnGameBoardCellClick(3);
        home.Game.Scene<GameScene>().Presenter.OnBtnCloseClick();
        home.Game.UntilHome();
        Assert.Equal(502, home.Games.GetGameSave()!.GameScore);
    }

    [Fact]
    public void A_guest_for_whom_the_disk_has_no_room_comes_as_soon_as_it_has()
    {
        using var home = new HomeOnScreen(_folder);
        SignIn(home, new RegisterIdentity("Ada", s_ada.Email, s_ada.Password));
        using var database = OpenDatabase();
        // The smallest 64-bit integer has no positive counterpart, so abs() raises an overflow
        // error in SQLite. The trigger thereby makes each insert into USERS fail, while other
        // tables can still be written.
        database.Execute("CREATE TRIGGER NO_ROOM BEFORE INSERT ON USERS BEGIN SELECT abs(-9223372036854775807 - 1); END;");

        var guest = home.Game.Application.GetRepositoriesFactory().CreateNimbalAuthRepository().Logout();
        // IsCompleted is also true for a failed task, so the wait ends however the logout went.
        // What counts is the empty id after it: nobody plays.
        home.Game.Host.Until(() => guest.IsCompleted);
        Assert.Empty(UserId(home));

        database.Execute("DROP TRIGGER NO_ROOM;");
        // Nothing here asks for a guest again; with the trigger gone the game has to try once more
        // by itself.
        home.Game.Host.Until(() => IsSignedIn(home));
        Assert.NotEmpty(UserId(home));
    }

    [Fact]
    public void Home_offers_nothing_of_the_player_who_left_while_the_cloud_is_silent()
    {
        using var home = new HomeOnScreen(_folder);
        var ada = SignIn(home, new RegisterIdentity("Ada", s_ada.Email, s_ada.Password));
        home.Games.SaveGameStatistics(new(501, 501, 1, 1, 0, 2, 0, 0, 60, GameOver: false));
        home.Keep(TestGame.Save(Boards.Cells(Board), score: 501));
        // A day never passes within the test, so the cloud does not answer the logout. Home has to
        // be cleared from what the device knows alone.
        home.Game.Cloud.Delay = TimeSpan.FromDays(1);

        // No game scene is open here, so the settings are opened from the scene on top instead of
        // through OpenSettings.
        ZandleNavigator.Instance.OpenSettings(SceneManager.Instance.GetTopNode()!.Controller!, new(SettingsPage.Account, closeGameAvailable: false));
        home.Game.UntilOpen(SettingsScene.Endpoint);
        home.Game.Scene<SettingsScene>().Presenter.OnBtnLogoutClick();
        LeaveSettings(home);

        Assert.False(IsSignedIn(home));
        CheckGuest(home, ada);
    }

    [Fact]
    public void A_sign_in_that_breaks_off_is_finished_by_itself_and_takes_the_player_home()
    {
        // The phone only registers Ada in the shared cloud. The tablet started next has a guest of
        // its own, who is the one to be replaced.
        using (var phone = new HomeOnScreen(_folder))
            SignIn(phone, new RegisterIdentity("Ada", s_ada.Email, s_ada.Password));

        using var home = new HomeOnScreen(_folder, device: "tablet");
        home.Game.Host.Until(() => IsSignedIn(home));
        var guest = UserId(home);
        PlayAPair(home, score: 500);
        // Calls left over from the guest's game could otherwise be the one that is made to fail
        // below.
        home.Game.Host.Until(() => !CloudCalls.AreRunning);
        CloudPlatform.Device.IdentityDialog = new AnsweringDialog { Answer = _ => s_ada };
        var signIn = home.Game.Application.GetRepositoriesFactory().CreateNimbalAuthRepository().SignInWithGoogle("web-client");
        // The ids part as soon as one side has changed players and the other has not. The failure
        // is planted at that moment, so it strikes in the middle of the change and not before it.
        home.Game.Host.Until(() => !IsSignedIn(home));
        home.Game.Cloud.FailAtCall(1);
        home.Game.Host.Until(() => signIn.IsCompleted);

        home.Game.UntilHome().Host.Until(() => IsSignedIn(home));
        home.Game.Host.Run(0.5f);
        // The new player is Ada and no guest, but she has no game either. CheckGuest asks only
        // that the player differs from the former one and that nothing of his is left.
        CheckGuest(home, guest);
    }

    [Fact]
    public void A_deleted_player_leaves_neither_game_nor_score_to_the_next()
    {
        using var home = new HomeOnScreen(_folder);
        home.Game.Host.Until(() => IsSignedIn(home));
        var player = UserId(home);
        PlayAPair(home, score: 500);

        var settings = OpenSettings(home);
        settings.OnBtnDeleteAccountClick();
        home.Game.UntilOpen(MessageBoxDialogScene.Endpoint);
        home.Tap(StringId.DeleteButton);
        home.Game.Host.Until(() => home.Shows(StringId.DeleteAccountCompletedMessage));
        home.Game.Host.Run(0.5f);
        home.Tap(StringId.CompletedButton);
        home.Game.UntilOpen(SettingsScene.Endpoint);
        LeaveSettings(home);

        // Checked once right after the deletion and again when the next guest has been signed in
        // for a second, in case the cloud brings something back.
        CheckGuest(home, player);
        home.Game.Host.Until(() => IsSignedIn(home));
        home.Game.Host.Run(1);
        CheckGuest(home, player);
        Assert.Empty(ReadTournament(home));
    }

    [Fact]
    public void A_first_start_without_a_network_goes_on_with_the_cloud_as_soon_as_there_is_one()
    {
        // Prepare runs before the first scene opens, so even the first call to the cloud finds no
        // network.
        using var home = new HomeOnScreen(_folder, prepare: static game => game.Cloud.IsOffline = true);
        PlayAPair(home, score: 500);
        home.Game.Host.Run(5);
        Assert.False(IsSignedIn(home));
        // The first five seconds leave room for the attempts at the start. In the next thirty the
        // count of calls must stand still, so the game does not keep asking while it is offline.
        var calls = home.Game.Cloud.Calls;
        home.Game.Host.Run(30);
        Assert.Equal(calls, home.Game.Cloud.Calls);

        home.Game.Cloud.IsOffline = false;
        home.Game.Host.Until(() => IsSignedIn(home));
        // Here the sign-in must not take the player home: he keeps the running game, and its 501
        // points become the signed-in player's.
        Assert.Equal(GameScene.Endpoint, home.Game.Top);
        home.Game.Scene<GameScene>().Presenter.OnBtnCloseClick();
        home.Game.UntilHome();
        Assert.Equal(501, home.Games.GetGameSave()!.GameScore);
        home.Game.Host.Until(() => home.Shows("Monthly Tournament"));
    }

    [Fact]
    public void Home_gets_its_tournament_as_soon_as_there_is_a_network()
    {
        using var home = new HomeOnScreen(_folder, prepare: static game => game.Cloud.IsOffline = true);
        Assert.False(home.Shows("Monthly Tournament"));
        home.Game.Cloud.IsOffline = false;
        home.Game.Host.Until(() => home.Shows("Monthly Tournament"), maxSeconds: 10);
    }

    private SQLiteConnection OpenDatabase()
    {
        // Single() throws unless the folder holds exactly one database, so this suits tests with
        // one device that has already started.
        var database = new SQLiteConnection(Directory.GetFiles(_folder, "NimbalSqlDatabase.bytes", SearchOption.AllDirectories).Single(), isTraceEnabled: false);
        database.Open();
        return database;
    }

    /// <summary>
    /// The id kept by the game itself; it is empty when nobody plays.
    /// </summary>
    private static string UserId(HomeOnScreen home) => home.Game.Application.GetRepositoriesFactory().CreateConfigRepository().GetClientUserId();

    /// <summary>
    /// Without a current account the left side is null, which does not equal an empty id, so nobody
    /// playing does not pass for signed in.
    /// </summary>
    private static bool IsSignedIn(HomeOnScreen home) => CloudPlatform.Device.Accounts.Current?.Id == UserId(home);

    /// <summary>
    /// Goes through the Google sign-in with a dialog that answers at once. If the device already
    /// knows an identity, the first known one is chosen and the argument is not used. A failed
    /// sign-in throws when Result is read.
    /// </summary>
    private static string SignIn(HomeOnScreen home, IdentityAnswer who)
    {
        CloudPlatform.Device.IdentityDialog = new AnsweringDialog
        {
            Answer = question => question.Known.Count > 0 ? new RememberedIdentity(question.Known[0].Id) : who,
        };
        var user = home.Game.Application.GetRepositoriesFactory().CreateNimbalAuthRepository().SignInWithGoogle("web-client");
        home.Game.Host.Until(() => user.IsCompleted);
        return user.Result.Id;
    }

    private static IZandleSettingsContract.IZandleSettingsPresenter OpenSettings(HomeOnScreen home)
    {
        home.Game.Scene<GameScene>().Presenter.OnBtnSettingsClick();
        home.Game.UntilOpen(SettingsScene.Endpoint).Host.Run(0.5f);
        return home.Game.Scene<SettingsScene>().Presenter;
    }

    private static void LeaveSettings(HomeOnScreen home)
    {
        home.Game.Scene<SettingsScene>().Presenter.OnBtnCloseClick();
        home.Game.UntilHome().Host.Run(0.2f);
    }

    /// <summary>
    /// Relies on the former player having left a game of exactly 501 points, as PlayAPair does;
    /// another score on the screen would go unnoticed. The id, the save, the buttons and the best
    /// score are looked at separately, since they may be cleared by different steps.
    /// </summary>
    private static void CheckGuest(HomeOnScreen home, string former)
    {
        Assert.NotEqual(former, UserId(home));
        Assert.Null(home.Games.GetGameSave());
        Assert.Equal((true, false), (home.Shows(StringId.StartGameButton), home.Shows(StringId.ContinueGameButton)));
        Assert.False(home.Shows("501"));
        Assert.Equal(0, home.Game.Prefs.BestScore);
    }

    /// <summary>The points of everybody in the running season.</summary>
    private static IEnumerable<int> ReadTournament(HomeOnScreen home)
    {
        // Both requests ask for remote data and the tournament is taken to be there, so this needs
        // a reachable cloud and a running season.
        var tournaments = home.Game.Application.GetRepositoriesFactory().CreateTournamentsRepository();
        var tournament = Wait(tournaments.GetAvailableTournament(LoadingMode.Remote)).Tournament!;
        return Wait(tournaments.GetTournamentLeaderboard(
            new(tournament.Id, tournament.ActiveSeason!.Id, "classic", ZandleTournamentLeaderboardId.TotalScore), LoadingMode.Remote))
            .Leaderboard!.BestPlayers.Select(static row => row.Score);

        // Steps the game until the task is done, so that Result does not block the thread that has
        // to move the game on.
        T Wait<T>(Task<T> task)
        {
            home.Game.Host.Until(() => task.IsCompleted);
            return task.Result;
        }
    }

    /// <summary>
    /// Opens a prepared save over whatever is on top and removes the two fives, which leaves score
    /// plus one. The seconds before and after let the scene take clicks and the move be finished.
    /// </summary>
    private static void PlayAPair(HomeOnScreen home, int score)
    {
        ZandleNavigator.Instance.OpenGame(new(TestGame.Save(Boards.Cells(Board), score: score), DailyChallengeGameProperties.None, null), null);
        home.Game.UntilOpen(GameScene.Endpoint).Host.Run(2);
        var game = home.Game.Scene<GameScene>().Presenter;
        game.OnGameBoardCellClick(0);
        game.OnGameBoardCellClick(1);
        home.Game.Host.Run(2);
    }
}
