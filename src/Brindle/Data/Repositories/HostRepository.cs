using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>The tile game has no server yet.</remarks>
public sealed class HostRepository : IHostRepository
{
    public Task<bool> GetHostReachability() => Task.FromResult(false);
}
