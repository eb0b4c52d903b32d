namespace Kestrova.Nimbal.Core.Database.DI;

/// <summary>Hands out the one database of the run and its manager.</summary>
public interface IDatabaseCoreModule
{
    IProvider<IDatabaseManager> GetDatabaseManagerProvider();

    IProvider<IDatabase> GetDatabaseProvider();
}
