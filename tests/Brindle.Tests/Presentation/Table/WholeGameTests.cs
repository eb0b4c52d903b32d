using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Scenes;

namespace Kestrova.Common.Tests.Presentation.Table;

public class WholeGameTests
{
    [Theory]
    [InlineData(BrindleGameId.AllFives)]
    [InlineData(BrindleGameId.Draw)]
    [InlineData(BrindleGameId.Block)]
    public void A_game_can_be_played_to_its_end(BrindleGameId variant)
    {
        using var game = new TableGame(variant);

        game.Until(() => game.Game.Top == GameResultScene.Endpoint);

        Assert.Empty(game.Game.Faults);
    }
}
