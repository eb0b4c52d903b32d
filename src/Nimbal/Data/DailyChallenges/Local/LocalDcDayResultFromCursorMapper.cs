/*
 * Turns one joined row into a LocalDcDayResult, keeping the stored token as it is rather than
 * signing anew.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads a day's result; HAS_GAME_SAVE is the row id of its saved game, or -1.</summary>
public sealed class LocalDcDayResultFromCursorMapper : IMapper<ICursor, LocalDcDayResult>
{
    /// <summary>
    /// HAS_GAME_SAVE is an alias made by the query, not a scheme column, so a plain SELECT * on the
    /// table can't feed this mapper. A value of -1 gives false, and 7 gives true.
    /// </summary>
    public LocalDcDayResult Map(ICursor input) => new(
        new(
            input.GetString(DailyChallengesDaysResultsScheme.UserId),
            input.GetLong(DailyChallengesDaysResultsScheme.DayTimestamp),
            input.GetInt(DailyChallengesDaysResultsScheme.Progress),
            input.GetInt("HAS_GAME_SAVE") != -1,
            input.GetLong(DailyChallengesDaysResultsScheme.CreatedAt),
            input.GetLong(DailyChallengesDaysResultsScheme.UpdatedAt)),
        input.GetString(DailyChallengesDaysResultsScheme.Token),
        input.GetBool(DailyChallengesDaysResultsScheme.IsDirty));
}
