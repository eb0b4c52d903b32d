/*
 * Writes the given fields of a user into a document draft and returns that same draft, so a caller
 * can go on filling it. Only the id is set unconditionally; each other field comes with a flag
 * that tells whether to write it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Writes a user's own fields into the draft of its document.</summary>
public sealed class FillOutRemoteUserDocumentDraftCommand
    : ICommand<IDocumentDraft, FillOutRemoteUserDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteUserDocumentDraftCommandArgs args)
    {
        var draft = args.DocumentDraft;
        draft.SetValue(UsersScheme.Id, args.UserId);
        draft.SetValueIf(UsersScheme.Name, args.UserName, args.HasUserName);
        draft.SetValueIf(UsersScheme.Avatar, args.UserAvatar, args.HasUserAvatar);
        draft.SetValueIf(UsersScheme.ActiveDeviceId, args.ActiveDeviceId, args.HasActiveDeviceId);
        draft.SetValueIf(UsersScheme.Country, args.UserCountry, args.HasUserCountry);
        // Can only set the mark: when IsDeleted is false nothing is written, not the value false.
        draft.SetValueIf(UsersScheme.IsDeleted, true, args.IsDeleted);
        // The three times use the server's timestamp and not the device clock, which may be wrong.
        draft.SetValueIf(UsersScheme.CreatedAt, FirebaseCloudTime.ServerTimestamp, args.InvalidateCreatedAt);
        draft.SetValueIf(UsersScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp, args.InvalidateUpdatedAt);
        draft.SetValueIf(UsersScheme.LastLoggedAt, FirebaseCloudTime.ServerTimestamp, args.InvalidateLastLoggedAt);
        return draft;
    }
}
