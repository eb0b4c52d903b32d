namespace Kestrova.Common.Domain.Interactors;

/// <summary>The names of the pictures that come with the game.</summary>
public interface IResourcesModel
{
    Task<List<string>> GetAvatars();

    Task<List<string>> GetCountries();
}
