/*
 * Answers field reads from one platform snapshot. The typed getters go through Read, which turns a
 * missing, null or unconvertible field into the caller's default.
 */
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>A document as the platform read it.</summary>
public sealed class FirebaseDocument(CloudDocument documentSnapshot) : IDocument
{
    private readonly CloudDocument _documentSnapshot =
        documentSnapshot ?? throw new ArgumentException("DocumentSnapshot can not be null!");

    public string GetDocumentId() => _documentSnapshot.Id;

    /// <summary>
    /// Local writes still on their way and a snapshot served from the cache both count as
    /// unconfirmed.
    /// </summary>
    public bool IsDirty() => _documentSnapshot.HasPendingWrites || _documentSnapshot.IsFromCache;

    public bool HasValue(string path) => _documentSnapshot.Fields.TryFind(path, out _);

    public T GetValue<T>(string path, T defaultValue) => Read(path, defaultValue, "Get value error: {0}!");

    /// <summary>
    /// The default travels to a DateTime and back, so it must be a second count that UnixTime can
    /// convert.
    /// </summary>
    public long GetTimestamp(string path, long defaultValue) => UnixTime.GetUnixTimestamp(
        Read(path, UnixTime.GetDateTime(defaultValue), "Get timestamp error: {0}!"));

    public DateTime GetDateTime(string path, DateTime defaultValue) => Read(path, defaultValue, "Get DateTime error: {0}!");

    private T Read<T>(string path, T defaultValue, string warning)
    {
        try
        {
            // A field stored as null gives the default here, although HasValue only asks whether
            // the path is found.
            return _documentSnapshot.Fields.TryFind(path, out var value) && value is not null
                ? CloudValues.To<T>(value)
                : defaultValue;
        }
        catch (Exception error) when (error is InvalidCastException or OverflowException)
        {
            NBLog.LogWarning(string.Format(null, warning, error));
            return defaultValue;
        }
    }
}
