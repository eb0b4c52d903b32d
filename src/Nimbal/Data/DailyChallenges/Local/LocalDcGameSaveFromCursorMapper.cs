/*
 * Turns one row of the saved games table into a LocalDcGameSave, taking the token as stored and
 * leaving its check to LocalDcGameSaveAuthenticator.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads a day's saved game.</summary>
public sealed class LocalDcGameSaveFromCursorMapper : IMapper<ICursor, LocalDcGameSave>
{
    /// <summary>
    /// Arguments go by position, and neighbours such as GameId and Data are read with the same
    /// getter, so swapping them would still compile.
    /// </summary>
    public LocalDcGameSave Map(ICursor input) => new(
        new(
            input.GetString(DailyChallengesGamesSavesScheme.DailyChallengeDayResultUserId),
            input.GetLong(DailyChallengesGamesSavesScheme.DailyChallengeDayResultDayTimestamp),
            input.GetString(DailyChallengesGamesSavesScheme.GameId),
            input.GetString(DailyChallengesGamesSavesScheme.Data),
            input.GetLong(DailyChallengesGamesSavesScheme.CreatedAt),
            input.GetLong(DailyChallengesGamesSavesScheme.UpdatedAt)),
        input.GetString(DailyChallengesGamesSavesScheme.Token),
        input.GetBool(DailyChallengesGamesSavesScheme.IsDirty));
}
