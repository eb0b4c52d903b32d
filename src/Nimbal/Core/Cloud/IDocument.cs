namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>A document as it was read. Reading a field never fails: it answers the default instead.</summary>
public interface IDocument
{
    string GetDocumentId();

    /// <summary>True when the server has not confirmed what the document shows.</summary>
    bool IsDirty();

    bool HasValue(string path);

    T GetValue<T>(string path, T defaultValue);

    /// <summary>A time in whole Unix seconds.</summary>
    long GetTimestamp(string path, long defaultValue);

    DateTime GetDateTime(string path, DateTime defaultValue);
}
