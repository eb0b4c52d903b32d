using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Kestrova.Common.Data.Config;

/// <summary>What the support needs to know about the program and the machine.</summary>
public static class ApplicationDetails
{
    public static string ApplicationInfo =>
        $"App Info:\n[version] {Version}\n[product name] Zandle\n[systemLanguage] {CultureInfo.InstalledUICulture.EnglishName}";

    public static string DeviceInfo =>
        $"Device Info:\n[device model] {RuntimeInformation.OSArchitecture}\n[operating system] {RuntimeInformation.OSDescription}";

    public static string Version => Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";
}
