/*
 * Tests saves, statistics and results of games as they are kept in the device's database. Most
 * tests play offline, write through the games service, alter rows by hand through the Household
 * and then check what the service still accepts. The last test checks that changes to games and
 * wallets made in one batch are kept or dropped together.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class GamesTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    /// <summary>
    /// Each case alters one column of the stored row. Data, game id, save id and the letter case of
    /// the token all count, so changing one makes the save read as null; CREATED_AT may change
    /// freely.
    /// </summary>
    [Theory]
    [InlineData("DATA = '{\"score\":9}'", false)]
    [InlineData("GAME_ID = 'summary'", false)]
    [InlineData("SAVE_ID = 'other'", false)]
    [InlineData("TOKEN = lower(TOKEN)", false)]
    [InlineData("CREATED_AT = 1", true)]
    public void A_game_save_changed_by_hand_reads_as_none(string change, bool isAccepted)
    {
        var games = _home.Play("phone", isOffline: true).GetGamesService();
        games.SaveGame("classic", "classic", "{}");
        _home.ChangeByHand($"UPDATE GAMES_SAVES SET {change};");

        Assert.Equal(isAccepted, games.GetGameSave("classic") is not null);
        Assert.Null(games.GetGameSave("other"));
        // Saving again must replace a rejected row too, so a spoilt save does not block its slot.
        games.SaveGame("classic", "classic", "[]");
        Assert.Equal("[]", games.GetGameSave("classic")!.Value.Data);
        games.DeleteGameSave("classic");
        Assert.Null(games.GetGameSave("classic"));
    }

    [Fact]
    public void A_save_that_the_database_refuses_is_an_error()
    {
        var games = _home.Play("phone", isOffline: true).GetGamesService();
        // Only the second argument, "chess", differs from the calls that succeed; the refusal must
        // surface as an exception and not be swallowed.
        Assert.Throws<DatabaseException>(() => games.SaveGame("classic", "chess", "{}"));
    }

    [Fact]
    public void Statistics_add_up_for_the_game_and_for_all_games()
    {
        var games = _home.Play("phone", isOffline: true).GetGamesService();
        _home.FinishGame(score: 70);
        _home.FinishGame(score: 50);
        // An unknown property and an empty list change nothing. The summary cannot be written
        // directly; it grows with the single games: total_games adds up to 1 + 1 = 2, max_score
        // keeps the higher of 70 and 50.
        games.SaveGameStatistics("classic", [new("unknown", new PropertyValue(1))]);
        games.SaveGameStatistics("classic", []);
        Assert.Throws<ArgumentException>(() => games.SaveGameStatistics("summary", [new("total_games", new PropertyValue(1))]));
        Assert.Equal([2, 70, 2, 70], Statistics());

        // Hits both rows of "classic" but not the summary. The next game therefore starts
        // "classic" afresh at 1 and 60, while the summary goes on to 2 + 1 = 3 and keeps 70.
        _home.ChangeByHand("UPDATE USERS_GAMES_STATISTICS SET GAME_PROPERTY_VALUE = '900' WHERE GAME_ID = 'classic';");
        _home.FinishGame(score: 60);
        Assert.Equal([1, 60, 3, 70], Statistics());

        games.ResetGameStatistics();
        Assert.Equal([0, 0, 0, 0], Statistics());
    }

    [Fact]
    public void Results_older_than_a_date_can_be_cleared_with_their_statistics()
    {
        var games = _home.Play("phone", isOffline: true).GetGamesService();
        games.SaveGameResult("classic", [new("total_games", new PropertyValue(1))]);
        games.SaveGameResult("classic", []);
        Assert.Throws<GamesSummaryEditException>(() => games.SaveGameResult("summary", []));
        _home.ChangeByHand("UPDATE GAMES_RESULTS SET UPDATED_AT = 1000;");

        // The limit is exclusive: rows stamped 1000 survive clearing at 1000 and go at 1001,
        // together with their statistics.
        games.ClearGameResults(UnixTime.GetDateTime(1000));
        Assert.Equal(2, _home.Count("GAMES_RESULTS"));
        games.ClearGameResults(UnixTime.GetDateTime(1001));
        Assert.Equal((0, 0), (_home.Count("GAMES_RESULTS"), _home.Count("GAMES_RESULTS_STATISTICS")));
    }

    /// <summary>
    /// The order is fixed, and the expected lists rely on it: games and best score of "classic",
    /// then the same two of the summary.
    /// </summary>
    private object[] Statistics() =>
    [
        _home.Statistic("classic", "total_games"), _home.Statistic("classic", "max_score"),
        _home.Statistic("summary", "total_games"), _home.Statistic("summary", "max_score"),
    ];

    [Fact]
    public void What_is_stored_together_is_stored_as_a_whole_but_for_a_part_that_fails()
    {
        _home.Play("phone");
        var games = _home.Game.GetGamesService();

        // The exception leaves the batch, so both the save and the +3 are undone, although they
        // were made through different services: no save, and still 5 lightbulbs.
        Assert.ThrowsAny<Exception>(() => games.StoreTogether(() =>
        {
            games.SaveGame("classic", "classic", "half");
            _home.Game.GetWalletsService().EditBalance("lightbulbs", 3);
            throw new InvalidOperationException("killed");
        }));
        Assert.Null(games.GetGameSave("classic"));
        Assert.Equal(5, _home.Lightbulbs());

        games.StoreTogether(() =>
        {
            games.SaveGame("classic", "classic", "whole");
            // The inner failure is caught inside the batch, so only the inner part is rolled back.
            // The save returns to "whole", and the batch goes on to 5 + 3 = 8.
            Assert.ThrowsAny<Exception>(() => _home.Database.InTransaction(() =>
            {
                games.SaveGame("classic", "classic", "failed");
                throw new InvalidOperationException("a part that failed");
            }));
            _home.Game.GetWalletsService().EditBalance("lightbulbs", 3);
        });
        Assert.Equal("whole", games.GetGameSave("classic")!.Value.Data);
        Assert.Equal(8, _home.Lightbulbs());
    }
}
