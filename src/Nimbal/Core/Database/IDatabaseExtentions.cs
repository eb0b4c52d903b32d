namespace Kestrova.Nimbal.Core.Database;

/// <summary>How the repositories write.</summary>
public static class IDatabaseExtentions
{
    /// <summary>Runs several statements whole or not at all; what went wrong travels on as the inner exception.</summary>
    public static void InTransaction(this IDatabase database, Action statements)
    {
        try
        {
            database.BeginTransaction();
            statements();
            database.Commit();
        }
        catch (Exception exception)
        {
            database.Rollback();
            throw new AggregateException(exception);
        }
    }

    /// <summary>Runs a statement that must not get lost: one that a full disk refuses is an error, not a quiet nothing.</summary>
    public static void Store(this IDatabase database, string query, params object?[] arguments)
    {
        if (database.Execute(query, arguments) < 0)
            throw new DatabaseException("The database refused to store a row!");
    }
}
