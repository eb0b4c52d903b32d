using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class ResourcesRepository : IResourcesRepository
{
    public Task<List<string>> GetAvatars() => throw new NotImplementedException();

    public Task<List<string>> GetCountries() => throw new NotImplementedException();
}
