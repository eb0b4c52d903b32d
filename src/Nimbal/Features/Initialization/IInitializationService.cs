namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Starts the framework: database, configuration, cloud.</summary>
public interface IInitializationService
{
    /// <summary>Never fails: what could not be started is logged, and the rest works without it.</summary>
    Task Initialize(ConfigurationArgs args);

    /// <summary>Compacts the database; allowed once it is open.</summary>
    void Vacuum();
}
