namespace Kestrova.Nimbal.Core.Database;

/// <summary>The database was used before it was opened or after it was closed.</summary>
public sealed class DatabaseNotInitializedException() : DatabaseException("Database is not initialized!");
