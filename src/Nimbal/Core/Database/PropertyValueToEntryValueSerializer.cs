/*
 * Turns a typed value into column text that EntryValueDeserializer can read back. The getters and
 * the number layout come from the base class; strings pass without that layout.
 */
using System.Globalization;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>Writes numbers as texts of one width, so that the database can sort by them.</summary>
public sealed class PropertyValueToEntryValueSerializer : PropertyValueSerializer<string>, IPropertyValueToEntryValueSerializer
{
    /// <summary>
    /// Fixes the count of decimals: if the constant were 3, the format would be F3 and 1.5 would
    /// become 1.500.
    /// </summary>
    private static readonly string s_doubleFormat = $"F{PropertyValue.MaxNumberOfSymbolsAfterComma}";

    /// <summary>
    /// The invariant culture keeps the decimal sign a point in every player's language.
    /// </summary>
    public override string Serialize(PropertyValue value) => value.Type switch
    {
        GamePropertyType.Integer => SerializeNumericValue(GetIntegerValue(value).ToString(CultureInfo.InvariantCulture)),
        GamePropertyType.Long => SerializeNumericValue(GetLongValue(value).ToString(CultureInfo.InvariantCulture)),
        GamePropertyType.BigInteger => SerializeNumericValue(GetBigIntegerValue(value).ToString(CultureInfo.InvariantCulture)),
        GamePropertyType.Double => SerializeNumericValue(GetDoubleValue(value).ToString(s_doubleFormat, CultureInfo.InvariantCulture)),
        GamePropertyType.String => GetStringValue(value),
        _ => throw new NotImplementedException($"{value} is not supported!"),
    };
}
