namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Where the game keeps its seven configuration assets.</summary>
public readonly record struct ConfigurationArgs(
    string UsersConfigurationAssetPath,
    string CatalogConfigAssetPath,
    string DailyChallengesConfigAssetPath,
    string CurrenciesConfigAssetPath,
    string GamePropertiesConfigAssetPath,
    string GameTypesConfigAssetPath,
    string TournamentsConfigAssetPath);
