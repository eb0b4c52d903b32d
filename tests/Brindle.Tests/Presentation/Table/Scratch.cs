/*
 * Plays one game against a bot and leaves a log of each change at the table, with a picture of the
 * end, for a person to read.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views.Game;

namespace Kestrova.Common.Tests.Presentation.Table;

public class Scratch
{
    [Fact]
    public void Look()
    {
        using var game = new TableGame(BrindleGameId.AllFives);
        List<string> log = [];
        var last = "";
        // Ends after 700 rounds at the latest, even if no result appears; rounds spent waiting for
        // another scene count too.
        for (var i = 0; i < 700 && game.Game.Top != GameResultScene.Endpoint; i++)
        {
            if (game.Game.Top != GameScene.Endpoint && game.Game.Top != "RoundResultDialog") { log.Add("top " + game.Game.Top); game.Host.Run(0.5f); continue; }
            game.Go();
            // In the log, i marks a usable tile, p one that fits and c a connectable place: a
            // usable 6-4 that fits reads 64ip, followed by its selection state.
            var s = game.Game.Top + " hand " + string.Join(" ", game.Find<PlayerDiceView>().Select(v => $"{v.Dice.Dice.SideA}{v.Dice.Dice.SideB}{(v.Dice.IsInteractable ? "i" : "")}{(v.Dice.CanBePlacedOnBoard ? "p" : "")}{v.Dice.SelectionState}"))
             + " bone " + game.Find<BoneyardDiceView>().Count(v => !v.BoneyardDice.IsLocked && !v.BoneyardDice.IsEmpty) + " board " + string.Join(" ", game.Find<BoardDiceView>().Select(v => $"{v.BoardDice.Dice.SideA}{v.BoardDice.Dice.SideB}{(v.BoardDice.IsConnectable ? "c" : "")}{v.BoardDice.SelectionState}"));
            // Unchanged states are skipped, so gaps in the numbers show how long nothing happened.
            if (s != last) log.Add($"{i} {s}");
            last = s;
        }
        log.AddRange(game.Game.Faults);
        // The folder must exist beforehand, as WriteAllLines creates no directories.
        File.WriteAllLines("/tmp/table/log.txt", log);
        game.Host.SavePicture("/tmp/table/end.png");
    }
}
