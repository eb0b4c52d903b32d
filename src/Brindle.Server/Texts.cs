using System.Globalization;

namespace Kestrova.Brindle.Server;

/// <summary>What the server says to players, by language and name.</summary>
public sealed class Texts(IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>> languages)
{
    private const string Spare = "en";

    /// <param name="language">A code such as "de"; English stands in for what is not known.</param>
    public string Get(string language, string name, params object?[] arguments) => string.Format(
        CultureInfo.InvariantCulture, languages.GetValueOrDefault(language, languages[Spare])[name], arguments);
}
