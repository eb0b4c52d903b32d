/*
 * Starts the game for the first time and then again on the same data, and checks through the log
 * and the services what the first start sets up and the second leaves alone.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Tests.Features;

public sealed class StartTests
{
    [Fact]
    public void The_first_start_fills_the_database_and_signs_the_player_in()
    {
        using var home = Household.Playing();

        Assert.Contains("[NBLOG] Database initialized!", home.Log);
        Assert.Contains("[NBLOG] Game environment initialized;", home.Log);
        Assert.Contains("[NBLOG] Cloud initialized (successfuly - true);", home.Log);
        Assert.Equal(CloudAuthMethod.Anonymously, home.Game.GetAuthorizationService().GetAuthToken()!.Value.AuthMethod);
        // A new player begins with 5 lightbulbs, the base of the sums in other tests too.
        Assert.Equal(5, home.Lightbulbs());
        foreach (var language in new[] { "en", "de", "es", "fr", "it", "pt", "ru" })
            Assert.NotEmpty(home.Game.GetCatalogService().GetCatalogItemInfo("journey-reward", language).Title);
    }

    [Fact]
    public void A_second_start_copies_nothing_and_finds_everything_again()
    {
        using var home = Household.Playing();
        var player = home.UserId;
        home.Game.GetGamesService().SaveGame("classic", "classic", "{ }");
        home.Game.GetWalletsService().EditBalance("lightbulbs", 3);

        home.Restart();

        // Each of the six configuration assets must report itself unchanged; one that was copied
        // again would be missing from the count.
        Assert.Equal(6, home.Log.Count(line => line.EndsWith("configuration asset is the same, ignore.", StringComparison.Ordinal)));
        Assert.Equal(player, home.UserId);
        Assert.Equal("{ }", home.Game.GetGamesService().GetGameSave("classic")!.Value.Data);
        // The first 5 and the 3 added make 8, so the restart neither grants the opening balance
        // again nor resets it.
        Assert.Equal(8, home.Lightbulbs());
    }
}
