/*
 * Prepares the local database at the start and clears old cached pictures. The database must have
 * been created before Initialize is called.
 */
using Kestrova.Common.Data.Database;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Pictora;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class DatabaseRepository : IDatabaseRepository
{
    private static readonly TimeSpan s_picturesAge = TimeSpan.FromDays(3);

    public void Initialize()
    {
        var database = ApplicationDatabase.Instance ?? throw new InvalidOperationException("DatabaseNotCreated");
        database.Prepare();
        ClearPictures();
    }

    private static void ClearPictures()
    {
        // Picture files that cannot be deleted must not stop the start; other kinds of exception
        // still do.
        try
        {
            PictoraFilesCache.ClearAll(s_picturesAge);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // They go at another start.
        }
    }
}
