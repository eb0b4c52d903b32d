/*
 * Copies a month's result and its reward flag into a cloud document draft and returns that same
 * draft, so that the caller can hand it straight to a write. The draft must already have its
 * document id, because the id is stored as a field too. The injected mapper turns the month's
 * state into the text that is stored, and FirebaseCloudTime converts the creation time.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>The draft to fill and the month that it gets.</summary>
public readonly record struct FillOutRemoteDcMonthSummaryDocumentDraftCommandArgs(
    IDocumentDraft DocumentDraft, RemoteDcMonthSummary RemoteDcMonthSummary);

/// <summary>Writes a month's summary into a draft.</summary>
public sealed class FillOutRemoteDcMonthSummaryDocumentDraftCommand(
    IMapper<DcMonthState, string> documentValueFromDcMonthStateMapper)
    : ICommand<IDocumentDraft, FillOutRemoteDcMonthSummaryDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteDcMonthSummaryDocumentDraftCommandArgs args)
    {
        var (draft, summary) = args;
        var result = summary.DcMonthResult;
        draft.SetValue(UsersDailyChallengesSummariesScheme.Id, draft.GetDocumentId());
        draft.SetValue(UsersDailyChallengesSummariesScheme.Month, result.MonthId);
        draft.SetValue(UsersDailyChallengesSummariesScheme.OwnerId, result.UserId);
        // The year comes out of the month's timestamp, while the month number above is taken from
        // the result as it stands: a timestamp in March 2024 gives 2024 here.
        draft.SetValue(UsersDailyChallengesSummariesScheme.Year, UnixTime.GetDateTime(result.MonthTimestamp).Year);
        draft.SetValue(UsersDailyChallengesSummariesScheme.TotalDays, result.DaysTotal);
        draft.SetValue(UsersDailyChallengesSummariesScheme.DaysCompleted, result.DaysCompleted);
        draft.SetValue(UsersDailyChallengesSummariesScheme.DaysInProgress, result.DaysInProgress);
        // Never taken back: another device may have taken the reward meanwhile.
        draft.SetValueIf(UsersDailyChallengesSummariesScheme.RewardTaken, true, summary.IsRewardTaken);
        draft.SetValue(UsersDailyChallengesSummariesScheme.Status, documentValueFromDcMonthStateMapper.Map(result.State));
        draft.SetValue(
            UsersDailyChallengesSummariesScheme.CreatedAt, FirebaseCloudTime.ToCloudTimestamp(result.CreatedAt));
        // The server sets this time when it stores the write, so the result's own UpdatedAt is not
        // used and the device's clock has no say in it.
        draft.SetValue(UsersDailyChallengesSummariesScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp);
        return draft;
    }
}
