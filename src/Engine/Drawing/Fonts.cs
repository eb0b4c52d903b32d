using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Kestrova.Engine;

/// <summary>The typefaces that come with the engine, at every size that is in use.</summary>
internal static class Fonts
{
    private static readonly List<SizedFont>[] s_fonts = [[], [], []];
    private static readonly SKShaper?[] s_shapers = new SKShaper?[3];
    private static readonly Lock s_gate = new();

    /// <summary>May be called from any thread: the first fonts are made ready while the window opens.</summary>
    public static SizedFont Get(FontFace face, float size)
    {
        lock (s_gate)
        {
            var fonts = s_fonts[(int)face];
            for (var i = 0; i < fonts.Count; i++)
            {
                if (fonts[i].Font.Size == size)
                    return fonts[i];
            }

            var made = new SizedFont(s_shapers[(int)face] ??= new SKShaper(Load(face)), size);
            fonts.Add(made);
            return made;
        }
    }

    private static SKTypeface Load(FontFace face)
    {
        var name = face switch
        {
            FontFace.Regular => "fonts/Roboto-Regular.ttf",
            FontFace.Medium => "fonts/Roboto-Medium.ttf",
            _ => "fonts/Roboto-Bold.ttf",
        };
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream(name)!;
        return SKTypeface.FromStream(stream);
    }
}
