namespace Kestrova.Nimbal.Core.Database;

/// <summary>How the framework writes a row that must not get lost.</summary>
public static class DatabaseStatements
{
    /// <summary>Runs a statement whose row is missed when it is left out, unlike one row of many.</summary>
    /// <exception cref="DatabaseException">A constraint refused the row.</exception>
    public static void Store(this IDatabase database, string query, params object?[] args)
    {
        if (database.Execute(query, args) < 0)
            throw new DatabaseException("The database refused to store a row!");
    }
}
