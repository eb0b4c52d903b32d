using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.Zandle;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

// Plays a few taps of the real game without a window, and saves what a player would see.
const string Board = """
     6  3  7 -1 -2  9  2  6  1
     9 -4  1 -2 -7  7  2  4  2
     9  7 -1 -2  4  1  7  1  4
     1  9 -3  5  7  3  9  2  5
     9  3 -2  4  6  2  9  2  1
     4  8 -9 -7  6  8  8  6  5
     4  3 -4 -2  5  9  8  6  8
     5  2  2  9  7  3  6  3  8
     7  1  2  9  6
    """;

var file = args.FirstOrDefault() ?? "docs/game.png";
var folder = Directory.CreateTempSubdirectory("zandle-picture-").FullName;
using (var host = new HeadlessHost(720, 1280, Path.Combine(folder, "phone")))
{
    CloudPlatform.Device = new LocalCloud(Path.Combine(folder, "cloud"), Path.Combine(folder, "account"));
    ZandleGame.Install();
    _ = new ZandlePlayerPrefsRepository { UserAgreementsAccepted = true, BestScore = 12480, BombHintsCount = 0 };
    host.Open(ApplicationScene.Endpoint);

    // A new player starts with the tutorial, and can go on to any game from there.
    host.Until(static () => SceneManager.Instance.GetTopNode()?.Endpoint == TutorialScene.Endpoint).Run(2);
    _ = ZandleNavigator.Instance.OpenGame(new GameViewModel(CreateSave(), DailyChallengeGameProperties.None, null), null);
    host.Until(static () => SceneManager.Instance.GetTopNode()?.Endpoint == GameScene.Endpoint).Run(3);

    var game = SceneManager.Instance.GetTopNode()!.Controller!.Object;
    host.Tap(game.GetInChildren<GameHintButton>().ElementAt(1)).Run(1);
    host.Tap(game.GetInChildren<GameBoardCellView>().First(static cell => (cell.Row, cell.Column) == (3, 5))).Run(1);
    host.SavePicture(file);
}

Directory.Delete(folder, recursive: true);
Console.WriteLine($"Saved {Path.GetFullPath(file)}");

static GameSave CreateSave()
{
    int[][] rows = [.. Board.Split('\n').Select(static row =>
        row.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static digit => int.Parse(digit, null)).ToArray())];
    List<GameBoardNumber> digits = [];
    for (var row = 0; row < rows.Length; row++)
    {
        for (var column = 0; column < rows[row].Length; column++)
            digits.Add(new(digits.Count, row, column, Math.Abs(rows[row][column]), dead: rows[row][column] < 0));
    }

    return new(2, digits, 3, 1284, 4, false, false, 0, 0, 0, 0, 0, 0, 0);
}
