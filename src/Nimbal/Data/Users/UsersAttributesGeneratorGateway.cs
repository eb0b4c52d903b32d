using System.Globalization;
using Kestrova.Nimbal.Core.Extentions;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Utils;

namespace Kestrova.Nimbal.Data.Users;

/// <summary>Draws names and avatars from the word lists of the game's assets.</summary>
public sealed class UsersAttributesGeneratorGateway : IUsersAttributesGeneratorGateway
{
    private const char Separator = ';';

    private UsersAttributesGeneratorProperties? _properties;

    public void SetGeneratorProperties(UsersAttributesGeneratorProperties properties)
    {
        if (string.IsNullOrEmpty(properties.NamesTextAssetPath)
            || string.IsNullOrEmpty(properties.NamesPrefixesTextAssetPath)
            || string.IsNullOrEmpty(properties.AvatarsTextAssetPath))
        {
            throw new ArgumentException("All fields must be filled in!");
        }

        _properties = properties;
    }

    public async Task<string> GetRandomUserName()
    {
        var properties = GetProperties();
        var prefixes = await LoadList(properties.NamesPrefixesTextAssetPath);
        var names = await LoadList(properties.NamesTextAssetPath);
        return $"{prefixes.GetRandomElement()} {names.GetRandomElement()}";
    }

    public async Task<string> GetRandomUserAvatar() => (await LoadList(GetProperties().AvatarsTextAssetPath)).GetRandomElement();

    public string GetCultureCountryCode()
    {
        // A system without a regional setting names no country, which is no fault.
        if (CultureInfo.CurrentCulture.Name.Length == 0)
            return string.Empty;
        try
        {
            // By name: many cultures have no number of their own on every system.
            return new RegionInfo(CultureInfo.CurrentCulture.Name).TwoLetterISORegionName.ToLowerInvariant();
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Get culture country code error: {exception}");
            return string.Empty;
        }
    }

    private UsersAttributesGeneratorProperties GetProperties() => _properties ?? throw new InvalidOperationException(
        "Generator properties are not set! Be sure to call SetGeneratorProperties() before use the gateway!");

    // Editors end a file with a line break, which is not part of the last entry.
    private static async Task<string[]> LoadList(string path) =>
        (await new ResourceLoader<string>().Load(path)).TrimEnd('\r', '\n').Split(Separator);
}
