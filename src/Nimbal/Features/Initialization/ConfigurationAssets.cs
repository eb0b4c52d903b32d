/*
 * Registers each configuration asset as a factory under its path, so that the gateways can load it
 * by that path later. The users asset is built in code from three word list paths; the other six
 * wrap the text of a JSON file in a ConfigurationAsset, which hashes the text at once but parses
 * it only in Read. The serializer context below sets how strict that parsing is: an unknown
 * property or a null where none is allowed throws, while a missing property takes its type's
 * default.
 */
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Engine;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Makes the seven configuration assets, six of them out of the files that an editor writes.</summary>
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

    /// <summary>
    /// Has to run before the configuration is synced, because the gateways look the assets up by
    /// these paths.
    /// </summary>
    public static void Register()
    {
        Resources.Register(Paths.UsersConfigurationAssetPath, static () => new UsersConfigurationAsset(
            new("Nimbal/Users/names", "Nimbal/Users/names_prefixes", "Nimbal/Users/avatars")));
        // The first argument is the name that gateways ask for, the second the file behind it;
        // only the first has to match what Initialize receives.
        Register(Paths.CatalogConfigAssetPath, "Nimbal/catalog", () => ConfigurationAssetsJson.Default.CatalogConfigurationAsset);
        Register(Paths.DailyChallengesConfigAssetPath, "Nimbal/daily_challenges", () => ConfigurationAssetsJson.Default.DailyChallengesConfigurationAsset);
        Register(Paths.CurrenciesConfigAssetPath, "Nimbal/currencies", () => ConfigurationAssetsJson.Default.CurrenciesConfigurationAsset);
        Register(Paths.GamePropertiesConfigAssetPath, "Nimbal/game_properties", () => ConfigurationAssetsJson.Default.GamePropertiesConfigurationAsset);
        Register(Paths.GameTypesConfigAssetPath, "Nimbal/games", () => ConfigurationAssetsJson.Default.GamesConfigurationAsset);
        Register(Paths.TournamentsConfigAssetPath, "Nimbal/tournaments", () => ConfigurationAssetsJson.Default.TournamentsConfigurationAsset);
    }

    /// <summary>
    /// A missing file gives null instead of an asset. The type information comes as a function, so
    /// a start on which the hash is unchanged never asks for it.
    /// </summary>
    private static void Register<TContent>(string path, string file, Func<JsonTypeInfo<TContent>> type)
        where TContent : class =>
        Resources.Register(
            path, () => Resources.LoadText(file) is { } text ? new ConfigurationAsset<TContent>(text, type) : null);
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UseStringEnumConverter = true,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = false,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(CatalogConfigurationAsset))]
[JsonSerializable(typeof(DailyChallengesConfigurationAsset))]
[JsonSerializable(typeof(CurrenciesConfigurationAsset))]
[JsonSerializable(typeof(GamePropertiesConfigurationAsset))]
[JsonSerializable(typeof(GamesConfigurationAsset))]
[JsonSerializable(typeof(TournamentsConfigurationAsset))]
internal sealed partial class ConfigurationAssetsJson : JsonSerializerContext;
