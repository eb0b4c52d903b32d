namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>The things that players can win, with their texts in every language.</summary>
public sealed record CatalogConfigurationAsset(IReadOnlyList<CatalogItemConfiguration> Items);

public sealed record CatalogItemConfiguration(
    string ItemId, string ItemClass, string ItemFamily, string ItemPath, IReadOnlyList<CatalogItemLocalization> Localization);

public sealed record CatalogItemLocalization(string Language, string Title, string Description);
