using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Config;

/// <summary>Stands in for the cloud with the values that come with the game.</summary>
public sealed class PackagedRemoteConfig : IRemoteConfigProvider
{
    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig(TimeSpan cacheExpiration) =>
        Task.FromResult<IReadOnlyDictionary<string, string>>(
            JsonSerializer.Deserialize(Resources.LoadText("Configuration/remote_config") ?? "{}", RemoteConfigJson.Default.DictionaryStringString)!);
}

[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class RemoteConfigJson : JsonSerializerContext;
