/*
 * Translates a DcMonthState into the entry id that the months' results table stores in its state
 * column.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>Writes a month's state into the local database.</summary>
public sealed class MonthStateEntryIdFromDcMonthStateMapper : IMapper<DcMonthState, string>
{
    /// <summary>
    /// A state added to DcMonthState needs its own arm here, or storing a month in that state
    /// throws.
    /// </summary>
    public string Map(DcMonthState input) => input switch
    {
        DcMonthState.None => DailyChallengesMonthsStatesScheme.Ids.NoneId,
        DcMonthState.InProgress => DailyChallengesMonthsStatesScheme.Ids.InProgressId,
        DcMonthState.Completed => DailyChallengesMonthsStatesScheme.Ids.CompletedId,
        _ => throw new NotImplementedException($"{(int)input} is not supported!"),
    };
}
