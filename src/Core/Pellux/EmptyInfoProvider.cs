/*
 * Answers each question about the device with a constant, so it needs no platform call and gives
 * the same result on every machine. PelluxEnviroment hands out one shared instance, and the
 * inherited GetExtInfo builds its list from these values, beginning with "n0",
 * "pellux.info.provider" and "100".
 */
namespace Pellux.Enviroment;

/// <summary>Fixed answers, for devices that give no such facts away.</summary>
public sealed class EmptyInfoProvider : BaseInfoProvider
{
    public override string GetAttribution() => "0000-00-0000-0000";

    public override string GetAdvertiserId() => "0000-00-0000-0000";

    /// <summary>
    /// True reports that ad tracking is limited, which goes with an advertiser id that is only a
    /// constant.
    /// </summary>
    public override bool IsLimitAdTrackingEnabled() => true;

    public override string GetAppPkgName() => "pellux.info.provider";

    public override string GetPkgVerCode() => "100";

    public override string GetPkgInfoVerName() => "v1";

    public override string GetExtInfoVer() => "n0";

    public override string GetOsVersion() => "PelluxOS";

    public override string GetDevModelName() => "pellux";

    public override string GetLocale() => "en_GB";

    public override string GetDevTimezoneAbv() => "GMT";

    public override string GetCarrierName() => "NoCarrier";

    public override long GetScreenWidth() => 1020;

    public override long GetScreenHeight() => 1980;

    public override string GetScreenDensity() => "2.0";

    public override long GetCpuCores() => 8;

    public override long GetExtStorageSize() => 5;

    public override long GetAvlStorageSize() => 1;

    public override string GetDevTimezone() => "0";
}
