namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Where the word lists are from which names and avatars are made up.</summary>
public sealed record UsersConfigurationAsset(UsersAttributesGeneratorConfiguration UsersAttributesGeneratorConfiguration);

public sealed record UsersAttributesGeneratorConfiguration(
    string NamesTextAssetPath, string NamesPrefixesTextAssetPath, string AvatarsTextAssetPath);
