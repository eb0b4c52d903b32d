using Kestrova.Nimbal.Core.Logging;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>The one way in which the framework writes several rows: all of them or none.</summary>
public static class DatabaseTransactions
{
    /// <summary>
    /// Within another transaction the rows are a part of it: when they fail, they alone are undone, and the caller decides
    /// about the rest.
    /// </summary>
    /// <exception cref="AggregateException">Holds what <paramref name="write"/> threw; nothing of it is written then.</exception>
    public static void InTransaction(this IDatabase database, Action write)
    {
        if (database.IsInTransaction())
            WritePart(database, write);
        else
            WriteWhole(database, write);
    }

    private static void WriteWhole(IDatabase database, Action write)
    {
        try
        {
            database.BeginTransaction();
            write();
            database.Commit();
        }
        catch (Exception exception)
        {
            Undo(database.Rollback);
            throw new AggregateException(exception);
        }
    }

    private static void WritePart(IDatabase database, Action write)
    {
        database.Execute("SAVEPOINT PART;");
        try
        {
            write();
            database.Execute("RELEASE PART;");
        }
        catch (Exception exception)
        {
            Undo(() =>
            {
                database.Execute("ROLLBACK TO PART;");
                database.Execute("RELEASE PART;");
            });
            throw new AggregateException(exception);
        }
    }

    /// <summary>What went wrong first is what the caller has to hear.</summary>
    private static void Undo(Action undo)
    {
        try
        {
            undo();
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"A failed transaction could not be undone: {exception}");
        }
    }
}
