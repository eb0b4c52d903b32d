using System.Text.Json.Serialization;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>One of the files that describe the game to the framework.</summary>
public abstract record ConfigurationAsset
{
    /// <summary>Changes with every change of the content.</summary>
    [JsonIgnore]
    public string? AssetHash { get; init; }
}
