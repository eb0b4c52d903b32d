using System.Globalization;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Writes numbers as numbers; those too big for the cloud become texts of one width, by which it can still sort.</summary>
public sealed class PropertyValueToDocumentValueSerializer : PropertyValueSerializer<object>, IPropertyValueToDocumentValueSerializer
{
    public override object Serialize(PropertyValue value) => value.Type switch
    {
        GamePropertyType.Integer => GetIntegerValue(value),
        GamePropertyType.Long => GetLongValue(value),
        GamePropertyType.BigInteger => SerializeNumericValue(GetBigIntegerValue(value).ToString(CultureInfo.InvariantCulture)),
        GamePropertyType.Double => GetDoubleValue(value),
        GamePropertyType.String => GetStringValue(value),
        _ => throw new NotImplementedException($"{value} is not supported!"),
    };
}
