/*
 * Lets one player win games and checks which achievements appear in the inventory, both for
 * herself and for another player who asks. The wins go through the running server, and the
 * Achievements helper turns the answer into short texts such as "Ten wins 2".
 */
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Brindle.Server.Tests;

public class AchievementTests
{
    [Fact]
    public async Task Who_plays_well_earns_awards_which_everybody_can_see()
    {
        await using var server = await RunningServer.Start();
        var (ada, bob) = (await server.Welcome(), await server.Welcome());
        Assert.Empty(await Achievements(ada, of: null));

        foreach (var game in new[] { "draw", "block" })
            await ada.Win(10, game);
        // Two wins in two variants are still short of the all-rounder.
        Assert.Equal(["First win 1"], await Achievements(ada, of: null));

        for (var games = 0; games < 18; games++)
            await ada.Win(10, "all_fives");

        // With 18 more there are 20 wins in three variants, so "Ten wins" has been earned twice.
        string[] earned = ["First win 1", "All-rounder 1", "Ten wins 2"];
        Assert.Equal(earned, await Achievements(ada, of: null));
        Assert.Equal(earned, await Achievements(bob, of: ada.Id));
        Assert.Empty(await Achievements(bob, of: null));
    }

    /// <summary>
    /// With null the server answers for the player who asks, so Bob's own list stays empty.
    /// </summary>
    private static async Task<IEnumerable<string>> Achievements(Player player, string? of) =>
        (await player.Call("users-getInventory", new GetUserDataForm(of), CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserInventoryResponse))
            .Result!.Inventory!.Where(item => item.ItemType == "achievement").Select(item => $"{item.Name} {item.Amount}");
}
