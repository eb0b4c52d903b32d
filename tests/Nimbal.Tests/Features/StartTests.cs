using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Tests.Features;

public sealed class StartTests
{
    [Fact]
    public void The_first_start_fills_the_database_and_signs_the_player_in()
    {
        using var game = new NimbalGame();

        Assert.Contains("[NBLOG] Database initialized!", game.Log);
        Assert.Contains("[NBLOG] Game environment initialized;", game.Log);
        Assert.Contains("[NBLOG] Cloud initialized (successfuly - true);", game.Log);
        Assert.Equal(CloudAuthMethod.Anonymously, game.Nimbal.GetAuthorizationService().GetAuthToken()!.Value.AuthMethod);
        Assert.Equal(5, game.Lightbulbs);
        foreach (var language in new[] { "en", "de", "es", "fr", "it", "pt", "ru" })
            Assert.NotEmpty(game.Nimbal.GetCatalogService().GetCatalogItemInfo("journey-reward", language).Title);
    }

    [Fact]
    public void A_second_start_copies_nothing_and_finds_everything_again()
    {
        using var game = new NimbalGame();
        var player = game.Nimbal.GetAuthorizationService().GetClientUserId();
        game.Nimbal.GetGamesService().SaveGame("classic", "classic", "{ }");
        game.Nimbal.GetWalletsService().EditBalance("lightbulbs", 3);

        game.Restart();

        Assert.Equal(6, game.Log.Count(line => line.EndsWith("configuration asset is the same, ignore.", StringComparison.Ordinal)));
        Assert.Equal(player, game.Nimbal.GetAuthorizationService().GetClientUserId());
        Assert.Equal("{ }", game.Nimbal.GetGamesService().GetGameSave("classic")!.Value.Data);
        Assert.Equal(8, game.Lightbulbs);
    }
}
