namespace Kestrova.Nimbal.Core.Database;

/// <summary>The database could not be opened, migrated or used.</summary>
public class DatabaseException(string message) : Exception(message);
