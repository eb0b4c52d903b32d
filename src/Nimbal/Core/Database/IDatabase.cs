namespace Kestrova.Nimbal.Core.Database;

/// <summary>The framework's local database: SQL with positional parameters in, mapped rows out.</summary>
/// <remarks>
/// Transactions nest by count on the one connection: only the outermost commit commits,
/// and a rollback at any depth discards the whole transaction.
/// </remarks>
public interface IDatabase
{
    void Prepare();

    void BeginTransaction();

    void Rollback();

    void Commit();

    bool IsInTransaction();

    /// <summary>Names a run of the game in which nothing can be stored, so that what is written may be forgotten; empty in all others.</summary>
    string ForgetfulRun { get; }

    /// <returns>The number of rows changed, or -1 when SQLite refused the statement while it ran.</returns>
    int Execute(string query, params object?[] args);

    List<T> Fetch<T>(string query, IMapper<ICursor, T> mapper, params object?[] args);
}
