namespace Kestrova.Nimbal.Core.Database;

/// <summary>Brings the schema from the version before its own to its own.</summary>
public interface IDatabaseMigration
{
    int GetMigrationVersion();

    void Migrate(IDatabase database);
}
