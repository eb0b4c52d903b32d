/*
 * Records each finished game as a row in GAMES_RESULTS and each of its property values as a row in
 * GAMES_RESULTS_STATISTICS, tied together by a new result id. It also deletes a user's results,
 * all of them or those older than a limit.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>Writes GAMES_RESULTS and the statistics of each result.</summary>
public sealed class GamesResultsRepository(IDatabase database, IPropertyValueSerializer<string> valueSerializer)
    : IGamesResultsRepository
{
    public string CreateGameResult(GameResultRawData result)
    {
        var resultId = Identifier.CreateId();
        var now = UnixTime.GetUnixTimestamp();
        // One transaction keeps a failed insert from leaving a result with half its statistics.
        // The result goes first, as the statistics refer to its id; an empty game state stores
        // that row alone.
        database.InTransaction(() =>
        {
            database.Execute(
                "INSERT INTO GAMES_RESULTS(USER_ID, RESULT_ID, GAME_ID, CREATED_AT, UPDATED_AT) VALUES(?, ?, ?, ?, ?);",
                result.UserId, resultId, result.GameId, now, now);
            foreach (var value in result.GameState)
                AddStatistics(result.UserId, resultId, value);
        });
        return resultId;
    }

    public void DeleteGameResults(string userId) =>
        database.Execute("DELETE FROM GAMES_RESULTS WHERE USER_ID = ?;", userId);

    /// <summary>
    /// The limit itself is not included: with a limit of 1000, a result updated at 999 goes and one
    /// at 1000 stays.
    /// </summary>
    public void DeleteGameResults(string userId, DateTime deprecationDate) => database.Execute(
        "DELETE FROM GAMES_RESULTS WHERE USER_ID = ? AND UPDATED_AT < ?;",
        userId, UnixTime.GetUnixTimestamp(deprecationDate));

    private void AddStatistics(string userId, string resultId, GamePropertyValue value) => database.Execute(
        """
        INSERT INTO GAMES_RESULTS_STATISTICS(USER_ID, GAME_RESULT_ID, GAME_PROPERTY_ID, GAME_PROPERTY_VALUE)
        VALUES(?, ?, ?, ?);
        """,
        userId, resultId, value.GamePropertyId, valueSerializer.Serialize(value.PropertyValue));
}
