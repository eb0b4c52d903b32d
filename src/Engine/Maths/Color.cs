using System.Globalization;

namespace Kestrova.Engine;

/// <summary>A colour of four channels, each 0 to 1, not premultiplied: a fixed one, or whatever its <see cref="Swatch"/> holds.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    private readonly Swatch? _swatch;

    /// <summary>Follows the swatch, also in its opacity until that is given by <see cref="WithAlpha"/>.</summary>
    public Color(Swatch swatch)
        : this(0, 0, 0, float.NaN) => _swatch = swatch;

    public float R { get => _swatch is null ? field : _swatch.Content.R; } = R;

    public float G { get => _swatch is null ? field : _swatch.Content.G; } = G;

    public float B { get => _swatch is null ? field : _swatch.Content.B; } = B;

    public float A { get => _swatch is null || !float.IsNaN(field) ? field : _swatch.Content.A; init; } = A;

    public static Color White { get; } = new(1, 1, 1);
    public static Color Black { get; } = new(0, 0, 0);
    public static Color Clear { get; } = new(0, 0, 0, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA"; the sign may be missing.</summary>
    public static Color Hex(string text)
    {
        var digits = text.AsSpan().TrimStart('#');
        var value = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (digits.Length == 6)
            value = value << 8 | 0xFF;
        return new((value >> 24) / 255f, (value >> 16 & 0xFF) / 255f, (value >> 8 & 0xFF) / 255f, (value & 0xFF) / 255f);
    }

    /// <summary>A fixed colour between the two; at either end, that very colour.</summary>
    public static Color Lerp(Color from, Color to, float t)
    {
        if (t <= 0)
            return from;
        if (t >= 1)
            return to;
        return new(from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Eight upper-case digits: red, green, blue, alpha.</summary>
    public string ToHex() => $"{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}{Byte(A):X2}";

    internal uint ToArgb(float opacity = 1) => (uint)(Byte(A * opacity) << 24 | Byte(R) << 16 | Byte(G) << 8 | Byte(B));

    private static int Byte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
}
