/*
 * Copies a day's result field by field into a cloud document draft, converting times to cloud
 * timestamps on the way. Only the fields named here are set, and the same draft is returned so
 * that the caller can go on with it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>The draft to fill and the day that it gets.</summary>
public readonly record struct FillOutRemoteDcDayResultDocumentDraftCommandArgs(
    IDocumentDraft DocumentDraft, DcDayResult DcDayResult);

/// <summary>Writes a day's result into a draft; the saved game in the same document stays.</summary>
public sealed class FillOutRemoteDcDayResultDocumentDraftCommand
    : ICommand<IDocumentDraft, FillOutRemoteDcDayResultDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteDcDayResultDocumentDraftCommandArgs args)
    {
        var (draft, result) = args;
        // The id comes from the draft, so the document must be chosen before this command runs.
        draft.SetValue(UsersDailyChallengesDaysResultsScheme.Id, draft.GetDocumentId());
        draft.SetValue(UsersDailyChallengesDaysResultsScheme.Day, FirebaseCloudTime.ToCloudTimestamp(result.DayTimestamp));
        draft.SetValue(UsersDailyChallengesDaysResultsScheme.OwnerId, result.UserId);
        draft.SetValue(UsersDailyChallengesDaysResultsScheme.Progress, result.Progress);
        // Completion is the condition and true the value, so an unfinished day never supplies
        // false.
        draft.SetValueIf(UsersDailyChallengesDaysResultsScheme.IsCompleted, true, result.IsCompleted);
        draft.SetValue(
            UsersDailyChallengesDaysResultsScheme.CreatedAt, FirebaseCloudTime.ToCloudTimestamp(result.CreatedAt));
        // The server's time is used in place of result.UpdatedAt, so the device's clock doesn't
        // decide it.
        draft.SetValue(UsersDailyChallengesDaysResultsScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp);
        return draft;
    }
}
