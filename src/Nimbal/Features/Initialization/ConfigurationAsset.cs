using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>One of the files that describe the game to the framework. It is read only when its hash is new.</summary>
public sealed class ConfigurationAsset<TContent>(string text, Func<JsonTypeInfo<TContent>> type) where TContent : class
{
    /// <summary>Changes with every change of the content.</summary>
    public string AssetHash { get; } = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    public TContent Read() => JsonSerializer.Deserialize(text, type()) ?? throw new JsonException("The asset is empty.");
}
