/*
 * Plays games through the game model and reads the tournament's total score table, first online
 * and then offline as the same player. Both games share one folder, which is deleted even if the
 * test fails.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Tests.Presentation;

namespace Kestrova.Zandle.Tests.Tournaments;

public sealed class PlayedGamesTests
{
    [Fact]
    public void A_finished_game_stands_in_the_tables_with_and_without_a_network()
    {
        var folder = Directory.CreateTempSubdirectory("zandle-game-").FullName;
        try
        {
            using (var game = new RunningGame(folder: folder, prepare: static game => game.Prefs.BestScore = 100))
                Assert.Equal([101], PlayAndRead(game));
            // The best score of 100 makes the first game 101 and the second 102, so the total
            // offline is 203.
            using (var game = new RunningGame(folder: folder, prepare: static game => game.Cloud.IsOffline = true))
                Assert.Equal([101 + 102], PlayAndRead(game));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Each game beats the one before by a point.</summary>
    private static IEnumerable<int> PlayAndRead(RunningGame running)
    {
        var factory = running.UntilSignedIn().Application.GetInteractorsFactory();
        using var tables = factory.CreateTournamentsModel();
        tables.Initialize();
        running.Host.Until(() => tables.Tournament.Get() is not null);

        using var game = factory.CreateGameModel();
        game.Initialize(GameProperties.Default, DailyChallengeGameProperties.None, null, null);
        game.StartGame();
        running.Host.Run(1);
        game.RequestFinishGame(successfully: true);
        running.Host.Until(() => tables.TournamentTotalScoreLeaderboard.Get()?.MyUser is not null);
        running.Host.Run(1);
        // Select is lazy: the rows are chosen here, but their scores are read by the assertion,
        // after both models are disposed.
        return tables.TournamentTotalScoreLeaderboard.Get()!.BestPlayers.Select(static row => row.Score);
    }
}
