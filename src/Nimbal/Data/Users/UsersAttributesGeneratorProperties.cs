namespace Kestrova.Nimbal.Data.Users;

/// <summary>Where the word lists are; the entries of a list are separated by semicolons.</summary>
public readonly record struct UsersAttributesGeneratorProperties(
    string NamesTextAssetPath, string NamesPrefixesTextAssetPath, string AvatarsTextAssetPath);
