/*
 * Matches a stored state id against the ids in DailyChallengesMonthsStatesScheme, a separate set
 * of constants from the cloud's statuses. An id without an arm throws NotImplementedException, so
 * reading such a row fails instead of yielding None.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>Reads a month's state from the local database.</summary>
public sealed class DcMonthStateFromEntryIdMapper : IMapper<string, DcMonthState>
{
    public DcMonthState Map(string input) => input switch
    {
        DailyChallengesMonthsStatesScheme.Ids.NoneId => DcMonthState.None,
        DailyChallengesMonthsStatesScheme.Ids.InProgressId => DcMonthState.InProgress,
        DailyChallengesMonthsStatesScheme.Ids.CompletedId => DcMonthState.Completed,
        _ => throw new NotImplementedException($"'{input}' is not supported!"),
    };
}
