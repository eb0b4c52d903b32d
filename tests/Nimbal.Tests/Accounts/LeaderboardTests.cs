using Kestrova.Nimbal.Core.Entities;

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

        Assert.Equal([(1000L, 1), (300L, 2), (200L, 3)], Rank(limit: 3));

        var ranked = Rank(limit: 2);
        Assert.Equal([(1000L, 1), (300L, 2)], ranked[..2]);
        Assert.Equal(200L, ranked[2].Score);
        Assert.InRange(ranked[2].Position, 12, 800);

        Assert.Throws<ArgumentException>(() => _home.Wait(
            _home.Player.Users.GetLeaderboard(new LeaderboardSettings("classic", "height", true, 3), DataSource.Remote)));
    }

    private List<(object Score, int Position)> Rank(int limit) =>
    [
        .. _home.Wait(_home.Player.Users.GetLeaderboard(
                new LeaderboardSettings("classic", "max_score", true, limit), DataSource.Remote))
            .Select(row => (row.Score.PropertyValue.Value, row.Position)),
    ];
}
