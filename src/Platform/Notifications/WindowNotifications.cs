using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Engine;

namespace Kestrova.Platform.Notifications;

/// <summary>
/// A desktop has nobody who would remind the player while the game is closed. So a file keeps what is pending, and what is
/// due shows in the window while the game runs. The player is asked when there is something to show for the first time.
/// </summary>
public sealed class WindowNotifications : INotificationManager
{
    private const double SecondsBetweenLooks = 1;

    private readonly string _path = PlayerData.PathOf("notifications.json");
    private NotificationsFile _file = new();
    private Task _writing = Task.CompletedTask;
    private bool _hasChanged;
    private bool _isAsking;

    public bool IsInitialized { get; private set; }

    /// <summary>Where they are shown; nowhere until somebody offers it.</summary>
    public INotificationDisplay? Display { get; set; }

    /// <summary>The player's answer; none before there is one.</summary>
    public bool? IsAllowed
    {
        get => _file.IsAllowed;
        set => (_file.IsAllowed, _hasChanged) = (value, true);
    }

    /// <summary>In the order of their delivery.</summary>
    public IReadOnlyList<LocalNotification> Pending => _file.Pending;

    public void Initialize(IReadOnlyList<NotificationChannel> channels)
    {
        if (IsInitialized)
            throw new InvalidOperationException("The notifications are initialized already.");
        _file = Read();
        IsInitialized = true;
        GameHost.Current?.Ended += Close;
        Watch().Forget();
    }

    public LocalNotification? CreateNotification() => IsInitialized ? new() : null;

    public void Schedule(LocalNotification notification)
    {
        RequireInitialized();
        var later = _file.Pending.FindIndex(other => other.DeliveryTime > notification.DeliveryTime);
        _file.Pending.Insert(later < 0 ? _file.Pending.Count : later, notification);
        _hasChanged = true;
    }

    public void CancelAll()
    {
        RequireInitialized();
        _hasChanged |= _file.Pending.Count > 0;
        _file.Pending.Clear();
    }

    public void DismissAll() => Display?.DismissAll();

    private static bool IsDue(LocalNotification notification) => notification.DeliveryTime is not { } time || time <= WallClock.Now;

    private void RequireInitialized()
    {
        if (!IsInitialized)
            throw new InvalidOperationException("The notifications are not initialized.");
    }

    /// <summary>Goes on as long as the game.</summary>
    private async Task Watch()
    {
        while (true)
        {
            await Clock.Delay(SecondsBetweenLooks);
            try
            {
                Deliver();
            }
            catch (Exception exception)
            {
                EngineLog.Error(exception);
            }

            Store();
        }
    }

    /// <remarks>After a long sleep of the machine several are due at once: the latest says it all.</remarks>
    private void Deliver()
    {
        var latest = _file.Pending.FindLast(IsDue);
        if (latest is null || _isAsking || Display is not { IsFree: true })
            return;
        _file.Pending.RemoveAll(IsDue);
        _hasChanged = true;
        if (IsAllowed == true)
            Display.Show(latest);
        else if (IsAllowed is null)
            AskPermission(Display);
    }

    private async void AskPermission(INotificationDisplay display)
    {
        _isAsking = true;
        try
        {
            if (await display.AskPermission() is { } answer)
                IsAllowed = answer;
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception);
        }

        _isAsking = false;
    }

    private NotificationsFile Read()
    {
        try
        {
            if (File.Exists(_path) && JsonSerializer.Deserialize(File.ReadAllBytes(_path), NotificationsJson.Default.NotificationsFile) is { Pending: not null } file)
                return file;
        }
        catch (JsonException)
        {
            PlayerData.SetAside(_path);
        }

        return new();
    }

    /// <summary>Writes beside the game, which does not wait for the disk.</summary>
    private void Store()
    {
        if (!_hasChanged || !_writing.IsCompleted)
            return;
        _hasChanged = false;
        var content = JsonSerializer.SerializeToUtf8Bytes(_file, NotificationsJson.Default.NotificationsFile);
        _writing = Task.Run(() => Write(content));
    }

    private void Write(byte[] content)
    {
        try
        {
            PlayerData.Replace(_path, content);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The notifications could not be stored: {exception.Message}");
        }
    }

    private void Close()
    {
        _writing.Wait();
        Store();
        _writing.Wait();
    }
}

/// <summary>What is kept from run to run.</summary>
internal sealed class NotificationsFile
{
    public bool? IsAllowed { get; set; }

    public List<LocalNotification> Pending { get; set; } = [];
}

[JsonSourceGenerationOptions(WriteIndented = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
[JsonSerializable(typeof(NotificationsFile))]
internal sealed partial class NotificationsJson : JsonSerializerContext;
