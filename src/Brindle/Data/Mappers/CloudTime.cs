using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Mappers;

internal static class CloudTime
{
    private static readonly long s_first = DateTime.MinValue.ToUnixTimestamp();
    private static readonly long s_last = DateTime.MaxValue.ToUnixTimestamp();

    /// <summary>The date of a server's Unix seconds. Nonsense gives the first or the last date: it must not keep a cached row from being read.</summary>
    public static DateTime ToDate(long seconds) => Math.Clamp(seconds, s_first, s_last).ToDateTime();
}
