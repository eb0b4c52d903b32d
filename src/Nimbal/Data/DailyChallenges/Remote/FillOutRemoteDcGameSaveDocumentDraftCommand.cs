using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>The draft to fill and the saved game that it gets.</summary>
public readonly record struct FillOutRemoteDcGameSaveDocumentDraftCommandArgs(
    IDocumentDraft DocumentDraft, DcGameSave DcGameSave);

/// <summary>Writes a saved game into the draft of its day; the day's result in the same document stays.</summary>
public sealed class FillOutRemoteDcGameSaveDocumentDraftCommand
    : ICommand<IDocumentDraft, FillOutRemoteDcGameSaveDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteDcGameSaveDocumentDraftCommandArgs args)
    {
        var (draft, gameSave) = args;
        Set(UsersGamesSavesScheme.OwnerId, gameSave.UserId);
        Set(UsersGamesSavesScheme.GameType, gameSave.GameId);
        Set(UsersGamesSavesScheme.Data, gameSave.Data);
        Set(UsersGamesSavesScheme.CreatedAt, FirebaseCloudTime.ToCloudTimestamp(gameSave.CreatedAt));
        Set(UsersGamesSavesScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp);
        return draft;

        void Set(string property, object value) =>
            draft.SetValue([UsersDailyChallengesDaysResultsScheme.Game, property], value);
    }
}
