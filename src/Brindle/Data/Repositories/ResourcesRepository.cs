/*
 * Reads the avatar and country lists from semicolon-separated text assets on a pool thread.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class ResourcesRepository : IResourcesRepository
{
    public Task<List<string>> GetAvatars() => Load("avatars-library");

    public Task<List<string>> GetCountries() => Load("countries-library");

    private static Task<List<string>> Load(string name) => Task.Run<List<string>>(() =>
    {
        // A missing asset fails the returned task. Blank entries are dropped and the rest trimmed,
        // so "a; b;;" gives "a" and "b".
        var text = Resources.LoadText(ThisGame.Asset(name)) ?? throw new FileNotFoundException($"There is no {name}.");
        return [.. text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)];
    });
}
