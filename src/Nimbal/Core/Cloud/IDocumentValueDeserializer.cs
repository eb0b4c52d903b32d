using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Reads a statistic value from a document field.</summary>
public interface IDocumentValueDeserializer
{
    PropertyValue Deserialize(IDocument document, string path, GamePropertyType propertyType);
}
