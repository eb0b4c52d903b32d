/*
 * Takes one save through the service of a signed-in game: it is written, found under its own name
 * only, deleted and then read as null, with Faults checked last for errors that the calls did not
 * throw themselves.
 */
using Kestrova.Common.Data.Saves;
using Kestrova.Nimbal;
using Kestrova.Zandle.Tests.Presentation;

namespace Kestrova.Zandle.Tests.Data;

public class GameSaveServiceTests
{
    [Fact]
    public void A_save_is_kept_until_it_is_deleted()
    {
        using var game = new RunningGame();
        game.UntilSignedIn();
        var saves = new GameSaveService<Save>(NimbalApplication.GetInstance());

        saves.SaveGame("classic", new() { Moves = ["e4", "e5"] });
        Assert.Equal(["e4", "e5"], saves.GetGameSave("classic")!.Moves);
        Assert.Null(saves.GetGameSave("other"));

        saves.DeleteGameSave("classic");
        Assert.Null(saves.GetGameSave("classic"));
        Assert.Empty(game.Faults);
    }

    private sealed class Save : JsonObject
    {
        public List<string> Moves = [];
    }
}
