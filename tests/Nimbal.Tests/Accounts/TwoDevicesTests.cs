/*
 * Tests that one account played on two devices ends up with the same games, best score and
 * lightbulbs on both, whatever fails in between. PlayOnBothDevices signs both devices in to one
 * account; the tests then break calls, delay them or go offline, and compare the cloud's totals
 * with the games played. Expected balances start from 5 lightbulbs.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class TwoDevicesTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whatever_fails_on_one_device_the_other_and_the_first_again_have_everything(bool isAnswerLost)
    {
        PlayOnBothDevices();
        var isReached = true;
        // Breaks a different call in each round: round 0 is offline, round n fails the nth call.
        // The loop ends after the first round whose failing call was never reached. If a game
        // makes 4 calls, round 5 runs undisturbed and is the last.
        for (var (call, games) = (0, 0); isReached; call++)
        {
            _home.Play("phone");
            // Taken after the start of the phone, so calls made while starting do not count. In
            // round 0 it equals the current count, which keeps the loop going.
            var failingCall = _home.Cloud.Calls + call;
            if (call == 0)
                _home.Cloud.IsOffline = true;
            else
                _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);
            PlayGame(score: 100);
            isReached = _home.Cloud.Calls >= failingCall;

            _home.Play("tablet");
            PlayGame(score: 200);
            _home.Play("phone");
            PlayGame(score: 50);
            // Each round plays three games, each worth one lightbulb, and the best is the tablet's
            // 200. After two rounds the record is 6 games, 200 and 5 + 6 = 11.
            games += 3;
            AssertRecord(games);
            _home.Play("tablet");
            AssertRecord(games);
        }

        void PlayGame(int score)
        {
            _home.FinishGame(score);
            _home.AddLightbulbs(+1);
        }

        // The remote total is read first, so the local best score is looked up after a pull.
        void AssertRecord(int games) => Assert.Equal(
            (games, 200, 5 + games),
            (_home.Statistic("classic", "total_games", DataSource.Remote),
                _home.Statistic("classic", "max_score"),
                _home.Lightbulbs(DataSource.Remote)));
    }

    [Fact]
    public void What_failed_is_sent_as_soon_as_the_cloud_is_back()
    {
        PlayOnBothDevices();
        // The tablet is in hand here; its 300 and 5 - 2 = 3 must be what the phone later gets from
        // the cloud.
        _home.Cloud.IsOffline = true;
        _home.FinishGame(score: 300);
        _home.AddLightbulbs(-2);
        _home.GoOnline();

        _home.Play("phone");
        Assert.Equal((300, 3), (_home.Statistic("summary", "max_score", DataSource.Remote), _home.Lightbulbs(DataSource.Remote)));
    }

    [Fact]
    public void A_pull_keeps_a_balance_that_was_not_sent_yet()
    {
        _home.Play("phone");
        _home.Cloud.FailAtCall(1);
        _home.AddLightbulbs(+5);
        // The push has failed, and now the first call of the read fails as well. The unsent 10
        // must not be replaced by the cloud's older 5.
        _home.Cloud.FailAtCall(1);
        Assert.Equal(10, _home.Lightbulbs(DataSource.Remote));
        Assert.Equal(10, _home.Settle().Lightbulbs(DataSource.Remote));
    }

    [Fact]
    public void A_push_marks_only_the_balance_that_it_sent()
    {
        _home.Play("phone");
        _home.Cloud.Delay = TimeSpan.FromMilliseconds(20);
        var wallets = _home.Game.GetWalletsService();
        // Has to be counted before the edit. Waiting for two more calls places the +1 while the
        // delayed push of the +5 is under way; were it marked as sent too, the cloud would stay at
        // 10 instead of 11.
        var written = _home.Cloud.Calls + 2;
        wallets.EditBalance("lightbulbs", +5);
        _home.Until(() => _home.Cloud.Calls >= written);
        wallets.EditBalance("lightbulbs", +1);
        _home.Settle();

        _home.Restart(() => _home.ChangeByHand("UPDATE WALLETS SET BALANCE = 0;"));
        Assert.Equal(11, _home.Lightbulbs(DataSource.Remote));
    }

    [Fact]
    public void Records_moved_to_another_computer_go_on_from_what_the_cloud_has()
    {
        _home.Play("phone");
        _home.FinishGame(score: 900);
        _home.AddLightbulbs(+40);

        _home.MoveTo("laptop");
        // The weaker game adds to the count but must not lower the 900; the balance goes on as 5 +
        // 40 + 1 = 46.
        _home.FinishGame(score: 100);
        _home.AddLightbulbs(+1);
        Assert.Equal(
            (2, 900, 46),
            (_home.Statistic("classic", "total_games", DataSource.Remote), _home.Statistic("classic", "max_score"), _home.Lightbulbs(DataSource.Remote)));
    }

    /// <summary>
    /// The phone registers the account first, since the tablet enters with the same credentials.
    /// The tablet remains the device in hand.
    /// </summary>
    private void PlayOnBothDevices()
    {
        _home.Play("phone");
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
    }
}
