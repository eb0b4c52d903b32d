using System.Text.Json;
using Kestrova.Engine;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// The local cloud's file. Several devices and processes may share it: a lock file lets one in at a time, and names
/// the version of the content, so that an unchanged file is read only once.
/// </summary>
internal sealed class CloudStore(string folder)
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(30);

    private readonly string _file = Path.Combine(folder, "cloud.json");
    private readonly string _lockFile = Path.Combine(folder, "cloud.lock");
    private readonly Lock _lock = new();
    private CloudState? _state;
    private volatile bool _isClosed;
    private Guid _version;

    public T Read<T>(Func<CloudState, T> read) => Use(state => (read(state), false));

    /// <summary>Changes the content and stores it; when the change throws, nothing has happened.</summary>
    public T Change<T>(Func<CloudState, T> change) => Use(state => (change(state), true));

    /// <summary>Returns once nobody uses the file, and lets nobody do so again.</summary>
    public void Close()
    {
        _isClosed = true; // Whoever still waits for the file gives up.
        lock (_lock)
        {
            // Nobody uses it any more.
        }
    }

    private T Use<T>(Func<CloudState, (T Result, bool Store)> work)
    {
        lock (_lock)
        {
            if (_isClosed)
                throw new CloudException(CloudErrorCode.Unavailable, "The game has ended");
            try
            {
                using var entry = Enter();
                var state = Load(entry);
                _state = null;
                var (result, store) = work(state);
                if (store)
                    Save(state, entry);
                _state = state;
                return result;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                throw new CloudException(CloudErrorCode.Unavailable, "The local cloud's file can not be used", error);
            }
        }
    }

    private FileStream Enter()
    {
        var start = Environment.TickCount64;
        while (!_isClosed && Environment.TickCount64 - start < s_patience.TotalMilliseconds)
        {
            if (PlayerData.TryHold(_lockFile) is { } entry)
                return entry;
            Thread.Sleep(2);
        }

        throw new IOException("Another program holds the file");
    }

    private CloudState Load(FileStream entry)
    {
        var version = ReadVersion(entry);
        if (_state is not null && version == _version)
            return _state;
        _version = version;
        return LoadFile();
    }

    private CloudState LoadFile()
    {
        if (!File.Exists(_file))
            return new CloudState();
        try
        {
            return JsonSerializer.Deserialize(File.ReadAllBytes(_file), CloudJson.Default.CloudState)
                ?? throw new JsonException("The file is empty");
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidOperationException)
        {
            PlayerData.SetAside(_file);
            return new CloudState();
        }
    }

    private void Save(CloudState state, FileStream entry)
    {
        var content = JsonSerializer.SerializeToUtf8Bytes(state, CloudJson.Default.CloudState);

        // The version changes first: whoever comes after a crash between the two steps reads the file again.
        var version = Guid.NewGuid();
        entry.Position = 0;
        entry.Write(version.ToByteArray());
        entry.Flush();
        PlayerData.Replace(_file, content);
        _version = version;
    }

    private static Guid ReadVersion(FileStream entry)
    {
        var bytes = new byte[16];
        entry.Position = 0;
        return entry.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length ? new Guid(bytes) : Guid.Empty;
    }
}
