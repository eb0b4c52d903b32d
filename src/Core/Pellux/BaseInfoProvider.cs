/*
 * Gathers device and application facts, which a derived class supplies one by one, into a list and
 * into JSON text. GetExtInfoString serializes what GetExtInfo returns, with the metadata and
 * encoder settings of InfoJson. Nothing is cached here: each call asks the abstract getters again.
 */
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Pellux.Enviroment;

/// <summary>Puts the single facts together.</summary>
public abstract class BaseInfoProvider : IInfoProvider
{
    public abstract string GetAttribution();

    public abstract string GetAdvertiserId();

    public abstract bool IsLimitAdTrackingEnabled();

    public abstract string GetAppPkgName();

    public abstract string GetPkgVerCode();

    public abstract string GetPkgInfoVerName();

    public abstract string GetExtInfoVer();

    public abstract string GetOsVersion();

    public abstract string GetDevModelName();

    public abstract string GetLocale();

    public abstract string GetDevTimezoneAbv();

    public abstract string GetCarrierName();

    public abstract long GetScreenWidth();

    public abstract long GetScreenHeight();

    public abstract string GetScreenDensity();

    public abstract long GetCpuCores();

    public abstract long GetExtStorageSize();

    public abstract long GetAvlStorageSize();

    public abstract string GetDevTimezone();

    /// <summary>
    /// A reader can tell the facts apart only by position, so adding, dropping or swapping an entry
    /// changes what the later ones mean. The attribution, the advertiser id and the tracking flag
    /// are not part of the list.
    /// </summary>
    public List<string> GetExtInfo() =>
    [
        GetExtInfoVer(),
        GetAppPkgName(),
        GetPkgVerCode(),
        GetPkgInfoVerName(),
        GetOsVersion(),
        GetDevModelName(),
        GetLocale(),
        GetDevTimezoneAbv(),
        GetCarrierName(),
        Text(GetScreenWidth()),
        Text(GetScreenHeight()),
        GetScreenDensity(),
        Text(GetCpuCores()),
        Text(GetExtStorageSize()),
        Text(GetAvlStorageSize()),
        GetDevTimezone(),
    ];

    /// <summary>
    /// Numbers end up as JSON strings, because the list holds only texts: a width of 1020 is
    /// written as "1020", in quotes.
    /// </summary>
    public string GetExtInfoString() => JsonSerializer.Serialize(GetExtInfo(), InfoJson.Readable.ListString);

    /// <summary>
    /// The invariant culture keeps the player's regional settings, such as another minus sign, out
    /// of the texts.
    /// </summary>
    private static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}

[JsonSerializable(typeof(List<string>))]
internal sealed partial class InfoJson : JsonSerializerContext
{
    /// <summary>Leaves letters of other alphabets as they are.</summary>
    public static InfoJson Readable { get; } = new(new JsonSerializerOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
}
