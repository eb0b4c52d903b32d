namespace Kestrova.Nimbal.Core.Database;

/// <summary>How the framework writes what must not get lost.</summary>
public static class DatabaseStatements
{
    /// <summary>Runs a statement that a full or read-only disk must not swallow.</summary>
    /// <exception cref="DatabaseException">SQLite refused the statement while it ran.</exception>
    public static void Store(this IDatabase database, string query, params object?[] args)
    {
        if (database.Execute(query, args) < 0)
            throw new DatabaseException("The database refused to store a row!");
    }
}
