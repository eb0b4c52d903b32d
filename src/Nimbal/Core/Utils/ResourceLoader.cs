using Kestrova.Engine;

namespace Kestrova.Nimbal.Core.Utils;

/// <summary>Loads one resource and says what is wrong when it is missing or of another kind.</summary>
public sealed class ResourceLoader<T> where T : class
{
    private string _resourcePath = string.Empty;
    private T? _resource;

    /// <summary>Done when it returns: the files are small, and a detour over another thread costs more than reading them.</summary>
    public Task<T> Load(string resourcePath)
    {
        (_resourcePath, _resource) = (resourcePath, Resources.Load<T>(resourcePath));
        return _resource is null ? Task.FromException<T>(CreateError(resourcePath)) : Task.FromResult(_resource);
    }

    public bool IsDone() => _resource is not null;

    public T GetResource() =>
        _resource ?? throw new MissingResourceException($"Resource at path '{_resourcePath}' is not loaded yet!");

    private static MissingResourceException CreateError(string resourcePath)
    {
        var other = Resources.Load<object>(resourcePath);
        return new(
            $"Resource at path '{resourcePath}' is not present ('{other is not null}') or\n"
            + $"specified asset type is not correct ('{other is T}' => requested {typeof(T).Name}; loaded {other?.GetType().Name})!");
    }
}
