using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Which server the game uses.</summary>
public interface IHostSettingsRepository
{
    /// <summary>Used unless another is chosen.</summary>
    void SetDefaultHost(string defaultHost);

    void SetActiveHost(string host);

    List<CloudHost> GetCloudHosts();
}
