namespace Kestrova.Nimbal.Core.Database;

/// <summary>The one way in which the framework writes several rows: all of them or none.</summary>
public static class DatabaseTransactions
{
    /// <exception cref="AggregateException">Holds what <paramref name="write"/> threw; nothing is written then.</exception>
    public static void InTransaction(this IDatabase database, Action write)
    {
        try
        {
            database.BeginTransaction();
            write();
            database.Commit();
        }
        catch (Exception exception)
        {
            database.Rollback();
            throw new AggregateException(exception);
        }
    }
}
