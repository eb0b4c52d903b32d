using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>Reads a statistic value from the text of a database column.</summary>
public interface IEntryValueDeserializer
{
    PropertyValue Deserialize(string serializedValue, GamePropertyType propertyType);
}
