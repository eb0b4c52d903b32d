/*
 * Builds a LocalUser from one row, finding each column by name, so the SELECT * in
 * LocalUsersRepository may return them in any order. RELEVANCE_TIMESTAMP is written there but not
 * read back here.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Reads a row of USERS.</summary>
public sealed class LocalUserFromCursorMapper : IMapper<ICursor, LocalUser>
{
    public LocalUser Map(ICursor input) => new(
        new User(
            input.GetString(UsersScheme.Id),
            input.GetString(UsersScheme.Name),
            input.GetString(UsersScheme.Avatar),
            input.GetString(UsersScheme.Country),
            input.GetLong(UsersScheme.CreatedAt),
            input.GetLong(UsersScheme.UpdatedAt)),
        input.GetBool(UsersScheme.IsDirty));
}
