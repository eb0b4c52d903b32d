/*
 * Stores picture bytes in one folder of the player's data, under a file name computed from the
 * address, so the same address leads to the same file in later runs. PictoraJob asks
 * IsFileChached, then reads, and calls CacheFile after a download. A failed write or folder
 * creation stops further writes through this instance, while reading goes on.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Kestrova.Engine;

namespace Kestrova.Core.Pictora;

/// <summary>Keeps downloaded pictures as files, each named after the digest of its address.</summary>
public sealed class PictoraFilesCache
{
    /// <summary>
    /// Shared by all instances, and concurrent because digests may be asked for from several
    /// threads.
    /// </summary>
    private static readonly ConcurrentDictionary<string, string> s_md5Cache = new();

    private readonly Lock _dirSync = new();
    /// <summary>
    /// Volatile because PictoraJob stores files on pool threads, and a failure on one must be seen
    /// by the others.
    /// </summary>
    private volatile bool _isCachingDisabled;

    public static string CachePath => PlayerData.PathOf("pictora");

    public static bool IsCacheDirectoryExists() => Directory.Exists(CachePath);

    public static void ClearAll()
    {
        if (IsCacheDirectoryExists())
            Directory.Delete(CachePath, recursive: true);
    }

    /// <summary>Deletes the files that are older than the given age.</summary>
    public static void ClearAll(TimeSpan cacheOutdatedTime)
    {
        if (!IsCacheDirectoryExists())
            return;
        var now = DateTime.UtcNow;
        foreach (var file in Directory.GetFiles(CachePath))
        {
            // Both times are UTC, so a clock change for summer time does not matter. With a limit
            // of one day, a file of 25 hours goes and one of exactly 24 hours stays.
            if (now - File.GetCreationTimeUtc(file) > cacheOutdatedTime)
                File.Delete(file);
        }
    }

    public string GetCacheFilePath(string uri) => Path.Combine(CachePath, GetMD5(uri));

    public bool IsFileChached(string uri) => File.Exists(GetCacheFilePath(uri));

    /// <summary>
    /// Throws when the file is missing or locked, so callers must be ready for that even after
    /// IsFileChached said yes.
    /// </summary>
    public byte[] ReadCacheFile(string uri) => File.ReadAllBytes(GetCacheFilePath(uri));

    public string GetMD5(string uri) => s_md5Cache.GetOrAdd(uri, ComputeMD5);

    /// <summary>
    /// Gives 32 uppercase hexadecimal digits. Changing the hash, the encoding or the letter case
    /// would leave existing files unfound.
    /// </summary>
    public string ComputeMD5(string input) => Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(input)));

    /// <summary>Stores the bytes as they came; the first failure ends the caching of this run.</summary>
    public void CacheFile(string uri, byte[] file)
    {
        if (_isCachingDisabled)
            return;
        CreateCacheFolderIfNotExists();
        // Creating the folder may have failed without an exception reaching this method, so its
        // existence is checked again before writing.
        if (!IsCacheDirectoryExists())
            return;
        DisableOnFailure(() => PlayerData.Replace(GetCacheFilePath(uri), file));
    }

    public void CreateCacheFolderIfNotExists()
    {
        if (IsCacheDirectoryExists())
            return;
        // Creating a folder that already exists does nothing, so a thread that waited here while
        // another created it does no harm.
        lock (_dirSync)
            DisableOnFailure(() => Directory.CreateDirectory(CachePath));
    }

    public void DisableCache() => _isCachingDisabled = true;

    private void DisableOnFailure(Action write)
    {
        // Only file and permission errors are absorbed, so that a full disk costs the cache and
        // not the picture; other exceptions reach the caller.
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DisableCache();
            EngineLog.Error(error);
        }
    }
}
