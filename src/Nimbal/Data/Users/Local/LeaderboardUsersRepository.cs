/*
 * Builds a leaderboard in two steps. The database returns the best rows up to the limit, and if
 * the player is not among them a row for the player is added at the end. That row's position is
 * exact while the list is not full; otherwise it is estimated from the player's score and two
 * random bounds, so it can differ between calls with the same data.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Lets the database rank the users, and guesses where a player below the list stands.</summary>
public sealed class LeaderboardUsersRepository(
    IDatabase database,
    ILocalUsersRepository localUsersRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository,
    IMapper<ICursor, LeaderboardUser> mapper) : ILeaderboardUsersRepository
{
    public IReadOnlyList<LeaderboardUser> GetLeaderboard(GetLeaderboardArgs args)
    {
        var rows = GetBestUsers(args);
        // The result can hold one row more than the limit, because the player's row is added after
        // the query has applied it.
        return rows.Exists(row => row.User.Id == args.UserId) ? rows : [.. rows, GetApproximateRow(args, rows)];
    }

    // The fixed width of the stored values makes their text order the order of the numbers.
    private List<LeaderboardUser> GetBestUsers(GetLeaderboardArgs args) => database.Fetch(
        $"""
        SELECT USERS.ID AS ID, NAME, AVATAR, COUNTRY, CREATED_AT, UPDATED_AT,
            GAME_ID, GAME_PROPERTY_ID, GAME_PROPERTY_VALUE, GAME_PROPERTY_TYPE_ID
        FROM USERS_GAMES_STATISTICS
        INNER JOIN USERS ON USERS.ID = USER_ID
        INNER JOIN GAMES_PROPERTIES ON GAMES_PROPERTIES.ID = GAME_PROPERTY_ID
        WHERE GAME_ID = ? AND GAME_PROPERTY_ID = ?
        ORDER BY GAME_PROPERTY_VALUE {(args.DescendingOrder ? "DESC" : "ASC")}
        LIMIT ?;
        """,
        mapper,
        args.GameTypeId,
        args.GameProperty.Id,
        args.Limit);

    private LeaderboardUser GetApproximateRow(GetLeaderboardArgs args, List<LeaderboardUser> rows)
    {
        // Reached only for a player outside the list. The row cannot be built without a user, so
        // an unknown id throws.
        if (localUsersRepository.GetLocalUser(args.UserId) is not { } localUser)
            throw new InvalidOperationException($"user with id '{args.UserId}' is not exists!");

        var value = GetPlayerValue(args);
        // With a limit of 10 and 4 rows the player gets place 5, which fits only if the mapper's
        // positions start at 1.
        if (rows.Count < args.Limit) // nobody is missing from the list, so the place after it is the very one
            return CreateRow(rows.Count + 1);

        // The nearer the player's value is to the last listed one, the closer the coefficient is
        // to 1. A limit of 0 leaves no last row and gives 0.
        var coefficient = rows is [.., var last] ? GetApproximatePositionCoefficient(value, last.Score.PropertyValue) : 0f;
        // The upper bound of Next is exclusive, so this adds 10 to 49 to the limit, and the
        // farthest place is 700 to 799.
        float nearest = args.Limit + Random.Shared.Next(10, 50);
        float farthest = Random.Shared.Next(700, 800);
        // Coefficient 1 gives the nearest place and 0 the farthest. With nearest 120, farthest 750
        // and scores of 30 against 60, the coefficient is 0.5 and the place 750 - 315 = 435.
        var position = farthest + Math.Clamp(coefficient, 0f, 1f) * (nearest - farthest);
        return CreateRow((int)position);

        LeaderboardUser CreateRow(int place) => new(localUser.User, new GamePropertyValue(args.GameProperty.Id, value), place);
    }

    private PropertyValue GetPlayerValue(GetLeaderboardArgs args)
    {
        var statistics = localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId, args.GameTypeId);
        foreach (var (item, _, _) in statistics)
        {
            if (item.GamePropertyValue.GamePropertyId == args.GameProperty.Id)
                return item.GamePropertyValue.PropertyValue;
        }

        // A player with no record of this property is ranked with the blank value of its type.
        return new PropertyValue(args.GameProperty.Type);
    }

    private static float GetApproximatePositionCoefficient(PropertyValue value, PropertyValue reference)
    {
        try
        {
            var quotient = PropertyValueEditor.Div(value, reference);
            // Math.Clamp lets NaN through, and the cast to int would then give a meaningless
            // place, so NaN becomes 0 here.
            return float.IsNaN(quotient) ? 0f : quotient;
        }
        catch (Exception exception)
        {
            // A failed division costs only precision: the player lands at the farthest place and
            // the leaderboard is still returned.
            NBLog.LogWarning($"Get approximate position coefficient warning: {exception}!");
            return 0f;
        }
    }
}
