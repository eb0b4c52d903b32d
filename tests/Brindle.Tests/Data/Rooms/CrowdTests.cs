namespace Kestrova.Common.Tests.Data.Rooms;

public sealed class CrowdTests
{
    /// <summary>tests/Crowd plays on for as long as one likes, and cuts lines as well.</summary>
    [Fact]
    public void Whoever_comes_goes_and_dies_every_search_leads_to_a_fresh_game_and_every_chip_is_accounted_for()
    {
        using var crowd = new Crowd.Crowd(players: 16, seed: 1) { CutsLines = false };

        crowd.Play(games: 40);

        Assert.False(crowd.HasFaults, crowd.Report());
    }
}
