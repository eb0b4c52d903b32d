using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class GamesTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Theory]
    [InlineData("DATA = '{\"score\":9}'", false)]
    [InlineData("GAME_ID = 'summary'", false)]
    [InlineData("SAVE_ID = 'other'", false)]
    [InlineData("TOKEN = lower(TOKEN)", false)]
    [InlineData("CREATED_AT = 1", true)]
    public void A_game_save_changed_by_hand_reads_as_none(string change, bool isAccepted)
    {
        var player = _home.Play("phone", isOffline: true);
        player.Games.SaveGame("classic", "classic", "{}");
        player.Database.Execute($"UPDATE GAMES_SAVES SET {change};");

        Assert.Equal(isAccepted, player.Games.GetGameSave("classic") is not null);
        Assert.Null(player.Games.GetGameSave("other"));
        player.Games.SaveGame("classic", "classic", "[]");
        Assert.Equal("[]", player.Games.GetGameSave("classic")!.Value.Data);
        player.Games.DeleteGameSave("classic");
        Assert.Null(player.Games.GetGameSave("classic"));
    }

    [Fact]
    public void A_save_that_the_database_refuses_is_an_error()
    {
        var games = _home.Play("phone", isOffline: true).Games;
        Assert.Throws<DatabaseException>(() => games.SaveGame("classic", "chess", "{}"));
    }

    [Fact]
    public void Statistics_add_up_for_the_game_and_for_all_games()
    {
        var games = _home.Play("phone", isOffline: true).Games;
        _home.FinishGame(score: 70);
        _home.FinishGame(score: 50);
        games.SaveGameStatistics("classic", [new("unknown", new PropertyValue(1)), new("note", new PropertyValue("x"))]);
        games.SaveGameStatistics("classic", []);
        Assert.Throws<ArgumentException>(() => games.SaveGameStatistics("summary", [new("total_games", new PropertyValue(1))]));
        foreach (var game in new[] { "classic", "summary" })
            Assert.Equal((2, 70L), (_home.Statistic(game, "total_games"), _home.Statistic(game, "max_score")));

        _home.Player.Database.Execute("UPDATE USERS_GAMES_STATISTICS SET GAME_PROPERTY_VALUE = '900' WHERE GAME_ID = 'classic';");
        _home.FinishGame(score: 60);
        Assert.Equal((1, 60L, 3), (_home.Statistic("classic", "total_games"), _home.Statistic("classic", "max_score"), _home.Statistic("summary", "total_games")));

        games.ResetGameStatistics();
        Assert.Equal((0, 0L), (_home.Statistic("classic", "total_games"), _home.Statistic("summary", "max_score")));
    }

    [Fact]
    public void Results_older_than_a_day_can_be_cleared_with_their_statistics()
    {
        var player = _home.Play("phone", isOffline: true);
        player.Games.SaveGameResult("classic", [new("total_games", new PropertyValue(1))]);
        player.Games.SaveGameResult("classic", []);
        Assert.Throws<GamesSummaryEditException>(() => player.Games.SaveGameResult("summary", []));
        player.Database.Execute("UPDATE GAMES_RESULTS SET UPDATED_AT = 1000;");

        player.Games.ClearGameResults(UnixTime.GetDateTime(1000));
        Assert.Equal(2, Count(player, "GAMES_RESULTS"));
        player.Games.ClearGameResults(UnixTime.GetDateTime(1001));
        Assert.Equal((0, 0), (Count(player, "GAMES_RESULTS"), Count(player, "GAMES_RESULTS_STATISTICS")));
    }

    private static int Count(Player player, string table) =>
        player.Database.Fetch($"SELECT COUNT(*) AS N FROM {table};", new ColumnValueMapper<int>("N"))[0];
}
