using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Common.Tests.Presentation.Table;

namespace Kestrova.TakePicture;

/// <summary>A game of the tile game in progress: the player holds a tile, and sees where it fits and what it scores there. The tiles are others each time.</summary>
internal static class BrindlePicture
{
    private const int TilesOnBoard = 8;
    private const int TilesInHand = 3;

    public static byte[] Take(string folder)
    {
        using var game = new RunningBrindle(folder, 720, 1280);
        var table = new TableGame(game, BrindleGameId.AllFives);
        PlayerDiceView? tile = null;
        table.Until(() => table.Find<BoardDiceView>().Count() >= TilesOnBoard && (tile = table.PlayableDices.FirstOrDefault(IsWorthSeeing)) is not null);
        game.Host.Run(1.5f).Press(tile!.Content!.Transform.WorldRect.Center).Run(0.5f);
        return game.Host.Picture();

        bool IsWorthSeeing(PlayerDiceView view) =>
            table.Find<PlayerDiceView>().Count(static view => view.Dice.IsVisible) >= TilesInHand
            && view.Dice.Dice.Connections is { Count: > 1 } places
            && places.Exists(static place => place.Score > 0 && place.Score % 5 == 0);
    }
}
