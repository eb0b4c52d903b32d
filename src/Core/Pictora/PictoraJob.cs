using Kestrova.Engine;
using Kestrova.Platform.Web;

namespace Kestrova.Core.Pictora;

/// <summary>One request for the picture behind an address: from the cache, else from the web, where requests share a download.</summary>
public sealed class PictoraJob(string path)
{
    private const int MaxBytes = 16 * 1024 * 1024;

    /// <summary>Far more than a player's picture is shown at, and still decoded within a frame or two.</summary>
    private const int LongestSide = 1024;

    private static readonly Lock s_syncRoot = new();
    private static readonly Dictionary<string, Task<Sprite>> s_activeTasks = [];
    private static readonly PictoraFilesCache s_cache = new();

    public string Path { get; } = path;

    public async Task<Sprite> Execute()
    {
        if (!Uri.TryCreate(Path, UriKind.Absolute, out var address) || address.IsFile)
            throw new ArgumentException($"Not valid path: {Path}");
        return LoadCacheImage() ?? await Download(address);
    }

    /// <summary>The cached picture; a file that is no picture is dropped, so that the next download replaces it.</summary>
    private Sprite? LoadCacheImage()
    {
        if (!s_cache.IsFileChached(Path))
            return null;
        try
        {
            return Sprite.FromForeignImage(s_cache.ReadCacheFile(Path), LongestSide);
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"A cached picture can not be read: {error.Message}");
            return null;
        }
    }

    private async Task<Sprite> Download(Uri address)
    {
        Task<Sprite>? download;
        bool isOwner;
        lock (s_syncRoot)
        {
            isOwner = !s_activeTasks.TryGetValue(Path, out download);
            if (isOwner)
                s_activeTasks[Path] = download = DownloadImage(address);
        }

        try
        {
            return await download!;
        }
        finally
        {
            if (isOwner)
            {
                lock (s_syncRoot)
                    s_activeTasks.Remove(Path);
            }
        }
    }

    private async Task<Sprite> DownloadImage(Uri address)
    {
        try
        {
            var content = await WebDownload.Get(address, MaxBytes);
            var sprite = Sprite.FromForeignImage(content, LongestSide);
            await Task.Run(() => s_cache.CacheFile(Path, content));
            return sprite;
        }
        catch (Exception error) when (error is HttpRequestException or InvalidDataException)
        {
            throw new HttpRequestException($"load image {Path} failed with error: {error.Message}", error);
        }
    }
}
