namespace Pellux.Enviroment;

/// <summary>Facts about the device and the installed application.</summary>
public interface IInfoProvider
{
    string GetAttribution();

    string GetAdvertiserId();

    bool IsLimitAdTrackingEnabled();

    string GetAppPkgName();

    string GetPkgVerCode();

    string GetPkgInfoVerName();

    string GetExtInfoVer();

    string GetOsVersion();

    string GetDevModelName();

    string GetLocale();

    string GetDevTimezoneAbv();

    string GetCarrierName();

    long GetScreenWidth();

    long GetScreenHeight();

    string GetScreenDensity();

    long GetCpuCores();

    long GetExtStorageSize();

    long GetAvlStorageSize();

    string GetDevTimezone();

    /// <summary>Sixteen of the facts as texts, in the order that the social network's conversions endpoint expects.</summary>
    List<string> GetExtInfo();

    /// <summary>The same texts as a JSON array.</summary>
    string GetExtInfoString();
}
