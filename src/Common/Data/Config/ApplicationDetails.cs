/*
 * Composes labelled text about the program, device, graphics, processor and screen. The texts are
 * built anew at each read, so ScreenInfo follows the current size. Facts that are not available
 * keep their label and show "unknown", which leaves the layout the same everywhere.
 * RuntimeConfigData passes these texts on through virtual properties.
 */
using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Config;

/// <summary>What the support needs to know about the program and the machine.</summary>
public static class ApplicationDetails
{
    private const string Unknown = "unknown";

    public static string ApplicationInfo =>
        $"App Info:\n[version] {Version}\n[product name] {Program?.Name}\n[systemLanguage] {CultureInfo.InstalledUICulture.EnglishName}";

    public static string DeviceInfo =>
        $"Device Info:\n[device model] {RuntimeInformation.OSArchitecture}\n[operating system] {RuntimeInformation.OSDescription}";

    /// <summary>The engine draws through a library that hides the graphics card.</summary>
    public static string GraphicInfo =>
        $"Graphics:\n[graphics device name] {Unknown}\n[graphics device type] Skia\n[graphics device vendor] {Unknown}\n[graphics device version] {Unknown}\n" +
        $"[graphics memory size] {Unknown}\n[graphics multi threaded] {false}\n[max texture size] {Unknown}\n[graphics shader level] {Unknown}";

    public static string ProcessorInfo =>
        $"Processor:\n[processor count] {Environment.ProcessorCount}\n[processor frequency] {Unknown}\n[processor type] {RuntimeInformation.ProcessArchitecture}\n" +
        $"[supports async compute] {false}\n[supports compute shaders] {false}";

    /// <summary>
    /// The invariant culture keeps a point in fractional numbers. A square screen counts as
    /// portrait, because the width must exceed the height.
    /// </summary>
    public static string ScreenInfo => string.Create(
        CultureInfo.InvariantCulture,
        $"\n\n__Screen__\n[current resolution] {Screen.PixelWidth} x {Screen.PixelHeight} @ {Screen.RefreshRate}Hz\n[dpi] {Screen.DotsPerInch}\n[fullscreen] {false}\n[orientation] {(Screen.PixelWidth > Screen.PixelHeight ? "Landscape" : "Portrait")}");

    public static string Version => Program?.Version?.ToString(3) ?? "0.0.0";

    /// <summary>
    /// Null when the process was started by native code; the version then falls back and the
    /// product name stays blank.
    /// </summary>
    private static AssemblyName? Program => Assembly.GetEntryAssembly()?.GetName();
}
