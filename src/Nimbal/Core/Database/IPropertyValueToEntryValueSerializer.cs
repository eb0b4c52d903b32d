namespace Kestrova.Nimbal.Core.Database;

/// <summary>Writes a statistic value as the text of a database column.</summary>
public interface IPropertyValueToEntryValueSerializer : IPropertyValueSerializer<string>;
