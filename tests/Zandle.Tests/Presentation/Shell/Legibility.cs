/*
 * Takes the window's pixels twice, once as it is and once with the label colours cleared, and
 * compares both inside each label's rectangle. Faults returns one sentence for each label whose
 * best contrast ratio is under the limit for its font size, and an empty list if there is none.
 * The live scene is changed between the two pictures and put back before the comparison.
 */
using Kestrova.Engine;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

/// <summary>Finds texts that do not stand out from what is behind them, by drawing the window with and without its texts.</summary>
internal static class Legibility
{
    private const double LeastContrast = 4;
    private const double LeastContrastOfLargeText = 3;
    private const float LargeText = 48;

    public static List<string> Faults(HeadlessHost host, SceneObject scene)
    {
        var labels = scene.GetInChildren<TextLabel>().Where(IsRead).ToList();
        var written = host.Pixels();
        var colors = labels.ConvertAll(static label => label.Color);
        labels.ForEach(static label => label.Color = Color.Clear);
        var blank = host.Pixels();
        for (var i = 0; i < labels.Count; i++)
            labels[i].Color = colors[i];

        // A ratio of 3.5 passes at a drawn size of 48 and is a fault at 47.
        return [.. from label in labels
                   let contrast = Contrast(label, written, blank)
                   where contrast < (label.DrawnFontSize >= LargeText ? LeastContrastOfLargeText : LeastContrast)
                   select $"\"{label.Text}\" has a contrast of {contrast:0.0}"];
    }

    /// <summary>What is shown and does react.</summary>
    private static bool IsRead(TextLabel label)
    {
        // One ancestor with an alpha below 1 is enough to leave the label out, so texts that are
        // still fading are not measured.
        for (var at = label.Object; at is not null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is { Alpha: < 1 })
                return false;
        }

        return label.Object.IsActiveInHierarchy && label.Text.Trim().Length > 0;
    }

    /// <summary>That of the pixel which stands out most: the middle of a stroke.</summary>
    private static double Contrast(TextLabel label, byte[] written, byte[] blank)
    {
        var area = label.Transform.WorldRect;
        var scale = Screen.Scale;
        var (left, right) = (Column(area.XMin), Column(area.XMax));
        // World y grows upwards and rows count downwards, so YMax gives the first row.
        var (top, bottom) = (Row(area.YMax), Row(area.YMin));
        // Starts at the ratio of two equal colours: a label with no pixel inside the window keeps
        // 1.0 and counts as a fault.
        var most = 1.0;
        for (var y = top; y < bottom; y++)
        {
            for (var x = left; x < right; x++)
            {
                var at = (y * Screen.PixelWidth + x) * 4;
                var (text, ground) = (Luminance(written, at), Luminance(blank, at));
                // The 0.05 keeps black from dividing by zero; white on black gives 1.05 / 0.05 =
                // 21.
                most = Math.Max(most, (Math.Max(text, ground) + 0.05) / (Math.Min(text, ground) + 0.05));
            }
        }

        return most;

        int Column(float x) => Math.Clamp((int)((x + Screen.Size.X / 2) * scale), 0, Screen.PixelWidth);
        int Row(float y) => Math.Clamp((int)((Screen.Size.Y / 2 - y) * scale), 0, Screen.PixelHeight);
    }

    private static double Luminance(byte[] pixels, int at) =>
        0.2126 * s_linear[pixels[at]] + 0.7152 * s_linear[pixels[at + 1]] + 0.0722 * s_linear[pixels[at + 2]];

    /// <summary>
    /// Indexed by the byte of a channel: 10 / 255 = 0.039 takes the straight part of the curve, 11
    /// / 255 = 0.043 the power.
    /// </summary>
    private static readonly double[] s_linear = [.. Enumerable.Range(0, 256).Select(static value =>
        value / 255.0 is var channel && channel <= 0.04045 ? channel / 12.92 : Math.Pow((channel + 0.055) / 1.055, 2.4))];
}
