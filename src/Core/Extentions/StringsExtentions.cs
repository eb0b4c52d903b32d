using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;
using System.Web;

namespace Kestrova.Core.Extentions;

/// <summary>Small operations on texts and addresses.</summary>
public static partial class StringsExtentions
{
    public static string? FirstToUpper(this string? text) =>
        text.IsNullOrEmpty() ? text : char.ToUpper(text[0], CultureInfo.CurrentCulture) + text[1..].ToLower(CultureInfo.CurrentCulture);

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    /// <summary>The address with that query argument, in place of an earlier one of the same name.</summary>
    public static Uri AddParameter(this string url, string paramName, object paramValue) =>
        url.AddParameters(new Dictionary<string, object> { [paramName] = paramValue });

    public static Uri AddParameters(this string url, IReadOnlyDictionary<string, object> parameters)
    {
        var address = new UriBuilder(url);
        var query = HttpUtility.ParseQueryString(address.Query);
        foreach (var (name, value) in parameters)
            query[name] = Convert.ToString(value, CultureInfo.InvariantCulture);

        address.Query = query.ToString();
        return address.Uri;
    }

    /// <summary>Puts a "*" for every character that the fonts may lack; most emoji are two.</summary>
    public static string EscapeEmoji(this string text) => Unprintable().Replace(text, "*");

    /// <summary>What follows the last "/"; empty when there is none.</summary>
    public static string GetFileName(this string? path) =>
        path is not null && path.LastIndexOf('/') is >= 0 and var slash ? path[(slash + 1)..] : "";

    /// <summary>The number made of the text's digits and points; signs are dropped with everything else.</summary>
    public static double ToDouble(this string text) => double.Parse(NoDigits().Replace(text, ""), CultureInfo.InvariantCulture);

    [GeneratedRegex(@"[\p{C}]|[\p{So}]|[\u20E3]")]
    private static partial Regex Unprintable();

    [GeneratedRegex("[^0-9.]")]
    private static partial Regex NoDigits();
}
