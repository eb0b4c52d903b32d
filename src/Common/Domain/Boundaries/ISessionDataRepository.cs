namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Numbers the runs of the application.</summary>
public interface ISessionDataRepository
{
    /// <summary>Prepares the next run's number; this run keeps its own.</summary>
    void StartSession();

    bool IsFirstSession();

    int GetSessionId();
}
