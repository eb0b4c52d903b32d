/*
 * Tests the leaderboard that the cloud builds from the scores of several players. Each device that
 * has not signed in plays as its own guest, so starting devices in turn fills the list. Rank then
 * asks from the point of view of the device started last.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class LeaderboardTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Players_of_other_devices_are_ranked_and_a_weaker_player_follows_below_the_list()
    {
        foreach (var (device, score) in new[] { ("a", 300), ("b", 1000), ("c", 200) })
        {
            _home.Play(device);
            _home.FinishGame(score);
        }

        // The loop ends on "c", so the player asking is the one with 200.
        Assert.Equal([(1000, 1), (300, 2), (200, 3)], Rank("max_score", limit: 3));

        // With room for two, the asking player comes as an extra third row. Its position is
        // checked only against a range, as it is not the exact rank 3.
        var best = Rank("max_score", limit: 2);
        Assert.Equal([(1000, 1), (300, 2)], best[..2]);
        Assert.Equal(200, best[2].Score);
        Assert.InRange(best[2].Position, 12, 800);

        _home.Play("d");
        // A player who has not finished a game is still listed, with score 0 behind the three
        // others.
        Assert.Equal((0, 4), Rank("max_score", limit: 4)[3]);
        Assert.Throws<ArgumentException>(() => Rank("height", limit: 3));
    }

    [Fact]
    public void A_deleted_player_leaves_the_leaderboard_of_everybody()
    {
        foreach (var (device, score) in new[] { ("a", 300), ("b", 1000), ("c", 200) })
        {
            _home.Play(device);
            _home.FinishGame(score);
        }

        Assert.Equal([(1000, 1), (300, 2), (200, 3)], Rank("max_score", limit: 3));
        _home.Wait(_home.Play("b").GetAuthorizationService().DeleteAccount("web-client"));

        // The deleted player's game cannot be used for asking, so another device takes over; the
        // ranks below 1000 must move up by one.
        _home.Play("c");
        Assert.Equal([(300, 1), (200, 2)], Rank("max_score", limit: 2));
    }

    [Fact]
    public void A_guest_who_looks_at_the_leaderboard_loses_nothing_of_who_played_before()
    {
        _home.Play("phone");
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _home.FinishGame(score: 100);
        // Makes the next cloud call fail, so the second game meets a failed push before the player
        // logs out. After the guest's look at the list, signing in again must still give both
        // games and the 200.
        _home.Cloud.FailAtCall(1);
        _home.FinishGame(score: 200);
        _home.Game.GetAuthorizationService().LogOut();
        _home.Wait(_home.Game.GetAuthorizationService().Authorize());
        Rank("max_score", limit: 1);

        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        Assert.Equal((2, 200), (_home.Statistic("classic", "total_games"), _home.Statistic("classic", "max_score")));
    }

    /// <summary>
    /// Reads from the cloud, highest score first, and keeps the order of the rows as delivered, so
    /// tests can compare by index.
    /// </summary>
    private List<(object Score, int Position)> Rank(string propertyId, int limit)
    {
        var settings = new LeaderboardSettings("classic", propertyId, DescendingOrder: true, limit);
        var rows = _home.Wait(_home.Game.GetUsersService().GetLeaderboard(settings, DataSource.Remote));
        return [.. rows.Select(row => (row.Score.PropertyValue.Value, row.Position))];
    }
}
