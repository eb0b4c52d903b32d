/*
 * Matches the text of a cloud document exactly against the known statuses. Other text, including
 * null or a different letter case, throws NotImplementedException, so a new status needs an arm
 * here and in DocumentValueFromDcMonthStateMapper.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.Values;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>Reads a month's state from a cloud document.</summary>
public sealed class DcMonthStateFromDocumentValueMapper : IMapper<string, DcMonthState>
{
    public DcMonthState Map(string input) => input switch
    {
        DailyChallengesMonthSummaryStatuses.None => DcMonthState.None,
        DailyChallengesMonthSummaryStatuses.InProgress => DcMonthState.InProgress,
        DailyChallengesMonthSummaryStatuses.Completed => DcMonthState.Completed,
        _ => throw new NotImplementedException($"'{input}' is not supported!"),
    };
}
