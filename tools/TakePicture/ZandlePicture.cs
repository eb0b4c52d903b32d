/*
 * Sets up a game of the puzzle on a fixed board, without a window, and returns a picture of it as
 * encoded bytes. Take prepares folders, cloud and preferences first, since the application reads
 * them when it starts, then passes through the main menu into a saved game built by CreateSave.
 * There it uses a hint and picks a digit before the picture is taken.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.Zandle;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.TakePicture;

/// <summary>A game of the puzzle in progress: a digit is picked, and a hint shows a pair.</summary>
internal static class ZandlePicture
{
    /// <summary>
    /// One line for each row of the board. A negative number is a dead digit: -4 in the second line
    /// is a 4 that is already used up. The last row may be shorter.
    /// </summary>
    private const string Board = """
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

    public static byte[] Take(string folder)
    {
        using var host = new HeadlessHost(720, 1280, Path.Combine(folder, "phone"));
        // The configuration must lie in the folder before the application starts and asks the
        // cloud for it.
        var cloud = Directory.CreateDirectory(Path.Combine(folder, "cloud")).FullName;
        File.WriteAllText(Path.Combine(cloud, "remote_config.json"), """{ "seasonal_content_settings": {"data":[]} }"""); // the same look all year round
        CloudPlatform.Device = new LocalCloud(cloud, Path.Combine(folder, "account"));
        ZandleGame.Install();
        ((HouseAds)AdPlatform.Device).HasAds = false;
        // Setting the properties stores them, so the object itself is not kept. Accepted
        // agreements and a completed tutorial let the start lead straight to the main menu.
        _ = new ZandlePlayerPrefsRepository { UserAgreementsAccepted = true, TutorialCompleted = true, BombHintsCount = 0 };
        host.Open(ApplicationScene.Endpoint);
        UntilOpen(MainMenuScene.Endpoint).Run(1);

        // A finished game is put on record before the new one opens, so that the player does not
        // appear without any history.
        IZandleApplication.Impl.Instance!.GetRepositoriesFactory().CreateZandleGameRepository()
            .SaveGameStatistics(new(12480, 12480, 9, 9, 120, 900, 40, 12, 5400, GameOver: true));
        _ = ZandleNavigator.Instance.OpenGame(new GameViewModel(CreateSave(), DailyChallengeGameProperties.None, null), null);
        UntilOpen(GameScene.Endpoint).Run(3);
        var game = SceneManager.Instance.GetTopNode()!.Controller!.Object;
        host.Tap(game.GetInChildren<GameHintButton>().ElementAt(1)).Run(1);
        // Row and column count from 0, so this is the live 3 in the fourth line of the board.
        host.Tap(game.GetInChildren<GameBoardCellView>().First(static cell => (cell.Row, cell.Column) == (3, 5))).Run(1);
        return host.Picture();

        HeadlessHost UntilOpen(string scene) => host.Until(() =>
        {
            // At a player's pace: the start loses patience by the host's clock, but reads its records by the real one.
            Thread.Sleep(16);
            return SceneManager.Instance.GetTopNode()?.Endpoint == scene;
        });
    }

    /// <summary>
    /// Turns the text of the board into a saved game.
    /// </summary>
    private static GameSave CreateSave()
    {
        int[][] rows = [.. Board.Split('\n').Select(static row =>
            row.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static digit => int.Parse(digit, null)).ToArray())];
        List<GameBoardNumber> digits = [];
        for (var row = 0; row < rows.Length; row++)
        {
            // The id is the count of digits so far, so ids follow the reading order from 0. The -4
            // in row 1, column 1 comes after ten others and becomes id 10 with value 4, marked
            // dead.
            for (var column = 0; column < rows[row].Length; column++)
                digits.Add(new(digits.Count, row, column, Math.Abs(rows[row][column]), dead: rows[row][column] < 0));
        }

        return new(2, digits, 3, 1284, 4, false, false, 0, 0, 0, 0, 0, 0, 0);
    }
}
