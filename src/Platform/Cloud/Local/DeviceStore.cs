using System.Text.Json;
using Kestrova.Engine;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>The device's own file beside the shared cloud: who is signed in, and what still has to be sent.</summary>
internal sealed class DeviceStore
{
    private readonly string _file;
    private readonly Lock _lock = new();
    private readonly Lock _writing = new();
    private readonly DeviceState _state;
    private int _changes;
    private int _stored;
    private bool _isClosed;

    public DeviceStore(string file)
    {
        _file = file;
        _state = Load(file);
    }

    public T Read<T>(Func<DeviceState, T> read)
    {
        lock (_lock)
            return read(_state);
    }

    /// <summary>Changes what the device remembers and stores it.</summary>
    public void Change(Action<DeviceState> change)
    {
        Update(change);
        Save();
    }

    /// <summary>Changes only the memory, so that the caller need not wait for the disk.</summary>
    public void Update(Action<DeviceState> change)
    {
        lock (_lock)
        {
            change(_state);
            _changes++;
        }
    }

    public void Save()
    {
        lock (_writing)
        {
            var (changes, content) = Read(state => _isClosed || _changes == _stored
                ? (_stored, null)
                : (_changes, JsonSerializer.SerializeToUtf8Bytes(state, CloudJson.Default.DeviceState)));
            if (content is null)
                return;
            try
            {
                PlayerData.Replace(_file, content);
                _stored = changes;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // A full disk must not stop the game: this run goes on from memory.
                EngineLog.Warning($"The cloud's device file can not be written: {error.Message}");
            }
        }
    }

    /// <summary>Saves for the last time.</summary>
    public void Close()
    {
        lock (_writing)
        {
            Save();
            _isClosed = true;
        }
    }

    private static DeviceState Load(string file)
    {
        if (!File.Exists(file))
            return new DeviceState();
        try
        {
            return JsonSerializer.Deserialize(File.ReadAllBytes(file), CloudJson.Default.DeviceState) ?? new DeviceState();
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidOperationException)
        {
            PlayerData.SetAside(file);
            return new DeviceState();
        }
    }
}
