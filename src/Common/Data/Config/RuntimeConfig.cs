using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Config;

/// <summary>The values that are set in the cloud, as last fetched.</summary>
public abstract class RuntimeConfig
{
    /// <summary>Whether a fetch has ended, well or not.</summary>
    public abstract bool Initialized { get; }

    public abstract RuntimeConfigData Data { get; }

    /// <summary>Fetches the values. What cannot be fetched keeps its last value; the task never fails.</summary>
    public abstract Task Initialize(TimeSpan cacheExpiration);
}

/// <inheritdoc />
public class RuntimeConfig<T>(IRemoteConfigProvider configProvider) : RuntimeConfig
    where T : RuntimeConfigData, new()
{
    private readonly T _configValues = new();
    private bool _initialized;

    public override bool Initialized => _initialized;

    public override RuntimeConfigData Data => _configValues;

    public T GetData() => _configValues;

    public override async Task Initialize(TimeSpan cacheExpiration)
    {
        try
        {
            _configValues.ApplyRemoteConfig(await configProvider.GetRemoteConfig(cacheExpiration));
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        _initialized = true;
    }
}
