namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Writes a statistic value as the value of a document field.</summary>
public interface IPropertyValueToDocumentValueSerializer : IPropertyValueSerializer<object>;
