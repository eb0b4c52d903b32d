using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Engine;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Makes the seven configuration assets out of the files that an editor writes.</summary>
public static class ConfigurationAssets
{
    /// <summary>The paths under which the assets are registered.</summary>
    public static ConfigurationArgs Paths { get; } = new(
        "Nimbal Users Configuration",
        "Nimbal Catalog Configuration",
        "Nimbal Daily Challenges Configuration",
        "Nimbal Currencies Configuration",
        "Nimbal Game Properties Configuration",
        "Nimbal Games Configuration",
        "Nimbal Tournaments Configuration");

    public static void Register()
    {
        var json = ConfigurationAssetsJson.Default;
        Register(Paths.UsersConfigurationAssetPath, "Nimbal/users", json.UsersConfigurationAsset);
        Register(Paths.CatalogConfigAssetPath, "Nimbal/catalog", json.CatalogConfigurationAsset);
        Register(Paths.DailyChallengesConfigAssetPath, "Nimbal/daily_challenges", json.DailyChallengesConfigurationAsset);
        Register(Paths.CurrenciesConfigAssetPath, "Nimbal/currencies", json.CurrenciesConfigurationAsset);
        Register(Paths.GamePropertiesConfigAssetPath, "Nimbal/game_properties", json.GamePropertiesConfigurationAsset);
        Register(Paths.GameTypesConfigAssetPath, "Nimbal/games", json.GamesConfigurationAsset);
        Register(Paths.TournamentsConfigAssetPath, "Nimbal/tournaments", json.TournamentsConfigurationAsset);
    }

    private static void Register<TAsset>(string path, string file, JsonTypeInfo<TAsset> type)
        where TAsset : ConfigurationAsset =>
        Resources.Register(path, () => Resources.LoadText(file) is { } text ? Parse(text, type) : null);

    private static TAsset? Parse<TAsset>(string text, JsonTypeInfo<TAsset> type) where TAsset : ConfigurationAsset =>
        JsonSerializer.Deserialize(text, type) is { } asset
            ? asset with { AssetHash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text))) }
            : null;
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UseStringEnumConverter = true,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = false,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(UsersConfigurationAsset))]
[JsonSerializable(typeof(CatalogConfigurationAsset))]
[JsonSerializable(typeof(DailyChallengesConfigurationAsset))]
[JsonSerializable(typeof(CurrenciesConfigurationAsset))]
[JsonSerializable(typeof(GamePropertiesConfigurationAsset))]
[JsonSerializable(typeof(GamesConfigurationAsset))]
[JsonSerializable(typeof(TournamentsConfigurationAsset))]
internal sealed partial class ConfigurationAssetsJson : JsonSerializerContext;
