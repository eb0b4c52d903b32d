using Kestrova.Common.Data.Config;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Data.Firebase;

/// <summary>
/// The cloud back end beside its documents: analytics, values set in the cloud, links into the game and pushed messages.
/// Until it is known whether the service is available, events wait.
/// </summary>
public sealed class FirebaseService : IDisposable, IRemoteConfigProvider
{
    private static readonly GameSlot<FirebaseService> s_instance = new();

    private readonly TimeSpan _requestsTimeout;
    private readonly Queue<(string Name, Dictionary<string, object>? Args)> _eventsQueue = [];
    private readonly WaitingSource<Uri> _dynamicLinkObservable = new();
    private readonly BehaviorProperty<Optional<Uri>> _lastDynamicLink = new(Optional.Empty<Uri>());
    private readonly DataSource<CloudMessage> _messagingObservable = new();
    private ICloudMessages? _linksSource;
    private ICloudMessages? _messagesSource;
    private bool _isMessagingInitialized;
    private Task? _initialization;
    private bool _initialized;
    private bool _serviceAvailable;

    private FirebaseService(int requestsTimeout) => _requestsTimeout = TimeSpan.FromMilliseconds(requestsTimeout);

    /// <summary>None before <see cref="Create"/>.</summary>
    public static FirebaseService? Instance => s_instance.Value;

    /// <summary>Whether this player tests the game and wants to see new values at once.</summary>
    public bool IsSandboxUser { get; set; }

    /// <param name="requestsTimeout">Milliseconds that a request may take.</param>
    public static void Create(int requestsTimeout) => s_instance.GetOrCreate(() => new(requestsTimeout));

    public static void Destroy() => Instance?.Dispose();

    /// <summary>Finds out, once, whether the service is available; never fails.</summary>
    public Task Initialize() => _initialization ??= CheckAvailability();

    public void LogEvent(string eventName, Dictionary<string, object>? args)
    {
        if (!_initialized)
            _eventsQueue.Enqueue((eventName, args));
        else if (IsAvailable())
            FirebaseApi.LogEvent(eventName, args);
    }

    /// <summary>Unlike events, properties do not wait: what is set too early is lost.</summary>
    public void SetUserProperty(string? key, string? value)
    {
        if (!IsAvailable() || key is null || value is null)
            return;
        Log.PublicInfo($"Firebase: Set user property {key} = {value}");
        FirebaseApi.SetUserProperty(key, value);
    }

    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig(TimeSpan cacheExpiration) => GetRemoteConfigAsync(cacheExpiration, TimeSpan.Zero);

    /// <param name="timeout">Zero stands for that of all requests.</param>
    /// <returns>Nothing when the cloud cannot be reached in time.</returns>
    public async Task<IReadOnlyDictionary<string, string>> GetRemoteConfigAsync(TimeSpan cacheExpiration, TimeSpan timeout)
    {
        await Initialize();
        return IsAvailable()
            ? await FirebaseApi.FetchAndApplyRemoteConfigAsync(IsSandboxUser ? TimeSpan.Zero : cacheExpiration, timeout > TimeSpan.Zero ? timeout : _requestsTimeout)
            : new Dictionary<string, string>();
    }

    /// <returns>Nothing when the service is not available.</returns>
    public async Task<Uri?> CreateDynamicLinkAsync(CreateDynamicLinkForm form)
    {
        await Initialize();
        return IsAvailable() ? await FirebaseApi.CreateDynamicLinkAsync(form, _requestsTimeout) : null;
    }

    public async Task InitializeRemoteNotifications()
    {
        if (_isMessagingInitialized)
        {
            Log.Warning("InitializeRemoteNotifications() called second time!");
            return;
        }

        _isMessagingInitialized = true;
        await Initialize();
        _messagesSource = CloudPlatform.Service.Messages;
        _messagesSource.MessageReceived += _messagingObservable.Accept;
    }

    /// <summary>A link that comes while nobody can follow it waits for the next who can.</summary>
    public ISource<Uri> OnReceiveDynamicLink() => _dynamicLinkObservable;

    public IProperty<Optional<Uri>> WaitingDynamicLink() => _dynamicLinkObservable.Waiting;

    public IProperty<Optional<Uri>> LastReceivedDynamicLink() => _lastDynamicLink;

    public void Dispose()
    {
        _linksSource?.LinkOpened -= OnReceiveDynamicLink;
        _messagesSource?.MessageReceived -= _messagingObservable.Accept;
    }

    private async Task CheckAvailability()
    {
        try
        {
            _serviceAvailable = await FirebaseApi.CheckAndFixDependenciesAsync(_requestsTimeout);
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
        }

        if (_serviceAvailable)
        {
            _linksSource = CloudPlatform.Service.Messages;
            _linksSource.LinkOpened += OnReceiveDynamicLink;
        }

        _initialized = true;
        while (_eventsQueue.TryDequeue(out var waiting))
            LogEvent(waiting.Name, waiting.Args);
    }

    private bool IsAvailable()
    {
        if (!_serviceAvailable)
            Log.Warning("Firebase service is not available");
        return _serviceAvailable;
    }

    private void OnReceiveDynamicLink(Uri link)
    {
        _lastDynamicLink.Set(Optional.OfNullable(link));
        _dynamicLinkObservable.Accept(link);
    }
}
