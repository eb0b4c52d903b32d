namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Knows pictures of the web from those that come with the game.</summary>
public abstract class ResourcesPathMapper
{
    protected static string GetImagePath(string rootFolder, string? path) => IsWebImage(path) ? path! : GetResourcesPath(rootFolder, path);

    protected static bool IsWebImage(string? path) => path?.StartsWith("http", StringComparison.Ordinal) ?? false;

    protected static string GetResourcesPath(string rootFolder, string? path) => $"{rootFolder}/{path}";
}
