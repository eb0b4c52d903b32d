using System.Globalization;
using System.Numerics;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Reads document fields; a missing one gives the type's empty value.</summary>
public sealed class DocumentValueDeserializer : IDocumentValueDeserializer
{
    public PropertyValue Deserialize(IDocument document, string path, GamePropertyType propertyType) => new(propertyType, propertyType switch
    {
        GamePropertyType.Integer => document.GetValue(path, PropertyValue.EmptyInteger),
        GamePropertyType.Long => document.GetValue(path, PropertyValue.EmptyLong),
        GamePropertyType.BigInteger => BigInteger.TryParse(
            document.GetValue(path, string.Empty), CultureInfo.InvariantCulture, out var value) ? value : BigInteger.Zero,
        GamePropertyType.Double => document.GetValue(path, PropertyValue.EmptyDouble),
        GamePropertyType.String => document.GetValue(path, string.Empty),
        _ => throw new NotImplementedException($"{propertyType} is not supported!"),
    });
}
