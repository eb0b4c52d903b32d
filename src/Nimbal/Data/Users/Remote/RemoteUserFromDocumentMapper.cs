/*
 * Turns a user's document into a RemoteUser, giving each field a fallback for when the document
 * lacks it. The dirty flag and the revision come from the same document as the fields, so the
 * three describe one state of it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.Users.Remote;

/// <summary>Reads a user's own fields from its document.</summary>
public sealed class RemoteUserFromDocumentMapper : IMapper<IDocument, RemoteUser>
{
    public RemoteUser Map(IDocument input)
    {
        // Taken once, so that all times missing from one document fall back to the same moment and
        // do not differ by the time it takes to read them.
        var now = UnixTime.GetUnixTimestamp();
        return new RemoteUser(
            new User(
                input.GetValue(UsersScheme.Id, string.Empty),
                input.GetValue(UsersScheme.Name, string.Empty),
                input.GetValue(UsersScheme.Avatar, string.Empty),
                input.GetValue(UsersScheme.Country, string.Empty),
                input.GetTimestamp(UsersScheme.CreatedAt, now),
                input.GetTimestamp(UsersScheme.UpdatedAt, now)),
            input.GetValue(UsersScheme.ActiveDeviceId, string.Empty),
            input.GetTimestamp(UsersScheme.LastLoggedAt, now),
            input.IsDirty())
        {
            IsDeleted = input.GetValue(UsersScheme.IsDeleted, false),
            Revision = DocumentRevision.Read(input),
        };
    }
}
