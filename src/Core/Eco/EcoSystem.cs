using System.Numerics;
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Eco;

/// <summary>Saves energy: draws fewer pixels on large screens, and half the frames when the player asks for it.</summary>
public sealed class EcoSystem
{
    private const string PrefsKey = "ks-c-e-es-eco-mode-enabled";
    private const int FullFrameRate = 60;

    private static readonly PerGame<EcoSystem> s_instance = new(static () => new());
    private static Vector2 s_originalScreenResolution;

    private EcoSystem() => Initialize();

    public static EcoSystem Instance => s_instance.Value;

    /// <summary>
    /// The share of the screen's pixels, along each side, that a device which fills its screen would draw.
    /// A window is drawn whole, and only when something has changed, so it stays sharp.
    /// </summary>
    public static float ResolutionScale { get; private set; } = 1;

    /// <summary>The screen's size in pixels before it was scaled.</summary>
    public static Vector2 OriginalScreenResolution =>
        s_originalScreenResolution == Vector2.Zero ? new(Screen.PixelWidth, Screen.PixelHeight) : s_originalScreenResolution;

    public bool IsEcoModeEnabled
    {
        get => Preferences.GetBool(PrefsKey);
        set => Preferences.SetBool(PrefsKey, value);
    }

    /// <summary>The size that is drawn on a screen of that many pixels: 95 % of each side up to one megapixel, falling to 65 % at two.</summary>
    public static (int Width, int Height, float Scale) ScaleResolution(int width, int height)
    {
        var excess = Math.Clamp((float)width * height / 1_000_000 - 1, 0, 1);
        var scale = 0.95f - 0.3f * excess;
        return ((int)(scale * width), (int)(scale * height), scale);
    }

    public void SetEcoEnabled(bool enabled)
    {
        IsEcoModeEnabled = enabled;
        Screen.TargetFrameRate = enabled ? FullFrameRate / 2 : FullFrameRate;
        Log.PublicInfo($"dcee-em: {Screen.TargetFrameRate} {Screen.RefreshRate}");
    }

    private void Initialize()
    {
        var (width, height) = (Screen.PixelWidth, Screen.PixelHeight);
        s_originalScreenResolution = new(width, height);
        ResolutionScale = ScaleResolution(width, height).Scale;

        // The second size is what is drawn: the whole window.
        Log.PublicInfo(string.Create(
            System.Globalization.CultureInfo.InvariantCulture,
            $"Set resolution ({width};{height}; {Screen.DotsPerInch}) -> ({Screen.PixelWidth};{Screen.PixelHeight}; {Screen.DotsPerInch})"));
        SetEcoEnabled(IsEcoModeEnabled);
    }
}
