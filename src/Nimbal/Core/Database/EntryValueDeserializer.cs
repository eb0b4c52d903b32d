using System.Globalization;
using System.Numerics;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>Reads the texts of the database; one that is no number reads as 0.</summary>
public sealed class EntryValueDeserializer : IEntryValueDeserializer
{
    public PropertyValue Deserialize(string serializedValue, GamePropertyType propertyType) => new(propertyType, propertyType switch
    {
        GamePropertyType.Integer => int.TryParse(serializedValue, CultureInfo.InvariantCulture, out var value) ? value : 0,
        GamePropertyType.Long => long.TryParse(serializedValue, CultureInfo.InvariantCulture, out var value) ? value : 0L,
        GamePropertyType.BigInteger =>
            BigInteger.TryParse(serializedValue, CultureInfo.InvariantCulture, out var value) ? value : BigInteger.Zero,
        GamePropertyType.Double => ParseDouble(serializedValue),
        GamePropertyType.String => serializedValue,
        _ => throw new NotImplementedException($"{propertyType} is not supported!"),
    });

    /// <summary>Earlier rows were written with the decimal sign of the player's language.</summary>
    private static double ParseDouble(string text) =>
        double.TryParse(text.Replace(',', '.'), CultureInfo.InvariantCulture, out var value) ? value : 0;
}
