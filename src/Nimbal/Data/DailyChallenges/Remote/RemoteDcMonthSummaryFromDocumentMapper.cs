/*
 * Turns a month's cloud document into a summary. The month is parsed from the document's id first,
 * since the timestamp, the month number and the fallback for the total days all derive from it.
 * The other values are fields of the document, and the injected mapper translates the status text
 * into a state.
 */
using System.Globalization;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Cloud.Values;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>Reads a month's summary; which month it is stands in the document's id.</summary>
public sealed class RemoteDcMonthSummaryFromDocumentMapper(
    IMapper<string, DcMonthState> dcMonthStateFromDocumentValueMapper)
    : IMapper<IDocument, RemoteDcMonthSummary>
{
    public RemoteDcMonthSummary Map(IDocument input)
    {
        var month = GetDateTimeFromId(input.GetDocumentId());
        // A missing status becomes None before the mapping, so the mapper gets a text it can look
        // up.
        var state = input.GetValue(
            UsersDailyChallengesSummariesScheme.Status, DailyChallengesMonthSummaryStatuses.None);
        return new(
            new(
                input.GetValue(UsersDailyChallengesSummariesScheme.OwnerId, string.Empty),
                month.GetMonthTimestamp(),
                month.Month,
                dcMonthStateFromDocumentValueMapper.Map(state),
                input.GetValue(UsersDailyChallengesSummariesScheme.TotalDays, month.GetDaysInMonth()),
                input.GetValue(UsersDailyChallengesSummariesScheme.DaysCompleted, 0),
                input.GetValue(UsersDailyChallengesSummariesScheme.DaysInProgress, 0),
                input.GetTimestamp(UsersDailyChallengesSummariesScheme.CreatedAt, 0),
                input.GetTimestamp(UsersDailyChallengesSummariesScheme.UpdatedAt, 0)),
            input.GetValue(UsersDailyChallengesSummariesScheme.RewardTaken, false),
            input.IsDirty());
    }

    /// <summary>
    /// The id starts with the year and the month, joined by a hyphen: 2024-03 gives 1 March 2024,
    /// and a missing total then falls back to 31 days.
    /// </summary>
    private static DateTime GetDateTimeFromId(string id)
    {
        var parts = id.Split('-');
        return new(Parse(parts[0]), Parse(parts[1]), 1);
    }

    /// <summary>
    /// The invariant culture keeps the parsing independent of the player's locale.
    /// </summary>
    private static int Parse(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
