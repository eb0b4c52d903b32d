namespace Kestrova.Common.Data.Config;

/// <summary>Fetches the values that are set in the cloud.</summary>
public interface IRemoteConfigProvider
{
    /// <returns>Every value by its key; nothing when the cloud cannot be reached.</returns>
    Task<IReadOnlyDictionary<string, string>> GetRemoteConfig(TimeSpan cacheExpiration);
}
