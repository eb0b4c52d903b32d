/*
 * Does the reverse of DcMonthStateFromDocumentValueMapper, so the two need matching arms for a
 * state to survive a round trip. A state without an arm throws, and the message shows its number,
 * not its name.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.Values;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges;

/// <summary>Writes a month's state into a cloud document.</summary>
public sealed class DocumentValueFromDcMonthStateMapper : IMapper<DcMonthState, string>
{
    public string Map(DcMonthState input) => input switch
    {
        DcMonthState.None => DailyChallengesMonthSummaryStatuses.None,
        DcMonthState.InProgress => DailyChallengesMonthSummaryStatuses.InProgress,
        DcMonthState.Completed => DailyChallengesMonthSummaryStatuses.Completed,
        _ => throw new NotImplementedException($"'{(int)input}' is not supported!"),
    };
}
