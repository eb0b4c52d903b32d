namespace Kestrova.Nimbal.Core.Database;

/// <summary>Opens the database and keeps its schema up to date.</summary>
public interface IDatabaseManager
{
    bool IsInitialized();

    void Initialize();

    void Vacuum();
}
