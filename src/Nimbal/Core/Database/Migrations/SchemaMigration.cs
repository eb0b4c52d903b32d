namespace Kestrova.Nimbal.Core.Database.Migrations;

/// <summary>A migration made of statements that run all or not at all, and do no harm when run again.</summary>
public abstract class SchemaMigration : IDatabaseMigration
{
    protected abstract IReadOnlyList<string> Statements { get; }

    public abstract int GetMigrationVersion();

    public void Migrate(IDatabase database) => database.InTransaction(() =>
    {
        foreach (var statement in Statements)
        {
            if (database.Execute(statement) < 0)
                throw new DatabaseException($"Statement failed: {statement}");
        }
    });
}
