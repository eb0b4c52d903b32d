using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class BrindleHostSettingsRepository : IHostSettingsRepository
{
    public void SetDefaultHost(string defaultHost) => throw new NotImplementedException();

    public void SetActiveHost(string host) => throw new NotImplementedException();

    public List<CloudHost> GetCloudHosts() => throw new NotImplementedException();
}
