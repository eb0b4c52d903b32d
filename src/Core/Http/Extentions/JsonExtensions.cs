namespace Kestrova.Core.Http.Extentions;

/// <summary>Small operations on JSON texts.</summary>
public static class JsonExtensions
{
    /// <summary>The server takes an empty text for a text, and only null for none.</summary>
    public static string ReplaceEmptyStringValuesWithNull(string json) => json.Replace(":\"\"", ":null", StringComparison.Ordinal);
}
