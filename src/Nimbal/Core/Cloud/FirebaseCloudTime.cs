using Kestrova.Nimbal.Core.Time;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Times as cloud documents hold them.</summary>
public static class FirebaseCloudTime
{
    /// <summary>Stands for the server's own time when it stores the document.</summary>
    public static object ServerTimestamp => FirebaseContext.IsAlive ? ServerTime.Value : throw FirebaseContext.NotAlive();

    public static object ToCloudTimestamp(long unixSeconds) => UnixTime.GetDateTime(unixSeconds);
}
