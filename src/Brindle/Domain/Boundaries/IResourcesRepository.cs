namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The names of the pictures that a profile can show.</summary>
public interface IResourcesRepository
{
    Task<List<string>> GetAvatars();

    Task<List<string>> GetCountries();
}
