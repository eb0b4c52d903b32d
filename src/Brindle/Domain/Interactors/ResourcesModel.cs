/*
 * Offers the lists of avatars and countries by handing each call to one resources repository,
 * without caching or changing the results.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class ResourcesModel : IResourcesModel
{
    private readonly IResourcesRepository _resources = new ResourcesRepository();

    public Task<List<string>> GetAvatars() => _resources.GetAvatars();

    public Task<List<string>> GetCountries() => _resources.GetCountries();
}
