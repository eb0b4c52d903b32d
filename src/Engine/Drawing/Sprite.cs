using System.Numerics;
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A picture that images show: drawn from vectors at the size it is needed, or from pixels.</summary>
public sealed class Sprite : IDisposable
{
    private const int KeptSizes = 6;

    private readonly SKPicture? _picture;
    private readonly SKImage? _image;
    private readonly List<(int Width, int Height, SKImage Image)> _drawn = [];

    private Sprite(SKPicture? picture, SKImage? image, Vector2 size) => (_picture, _image, Size) = (picture, image, size);

    /// <summary>The size in its own units, or pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>Widths of the parts that a sliced image does not stretch: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    public float PixelsPerUnit { get; init; } = 100;

    /// <summary>Vectors are never larger than they are needed.</summary>
    internal bool IsDrawnToSize => _picture is not null;

    /// <summary>A white rectangle, to be tinted and stretched.</summary>
    public static Sprite Plain(float width, float height) => Record(width, height, static canvas => canvas.DrawColor(SKColors.White));

    /// <summary>A white ring of that thickness in a square, to be tinted and filled.</summary>
    public static Sprite Ring(float size, float thickness)
    {
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = thickness, Color = SKColors.White };
        return Record(size, size, canvas => canvas.DrawCircle(size / 2, size / 2, (size - thickness) / 2, paint));
    }

    /// <summary>A picture that the build has recorded from an SVG file.</summary>
    internal static Sprite FromRecording(byte[] content)
    {
        using var data = SKData.CreateCopy(content);
        return FromPicture(SKPicture.Deserialize(data) ?? throw new InvalidDataException("The recorded picture is damaged."));
    }

    public static Sprite FromImage(byte[] content) =>
        FromImage(SKImage.FromEncodedData(content) ?? throw new InvalidDataException("The picture's format is unknown or it is damaged."));

    /// <summary>A picture from elsewhere, which may be small to send and yet huge to draw: its size is read before its pixels.</summary>
    /// <exception cref="InvalidDataException">It is no picture, or longer than that on one side.</exception>
    public static Sprite FromForeignImage(byte[] content, int longestSide)
    {
        using var promise = FromImage(content);
        if (Math.Max(promise.Size.X, promise.Size.Y) > longestSide)
            throw new InvalidDataException($"The picture is larger than {longestSide} x {longestSide} pixels.");

        // Once and for all: a list of such pictures would be decoded anew with every frame.
        return FromImage(promise._image!.ToRasterImage(ensurePixelData: true) ?? throw new InvalidDataException("The picture is damaged."));
    }

    public Sprite WithBorder(float left, float bottom, float right, float top) =>
        new(_picture, _image, Size) { Border = new(left, bottom, right, top), PixelsPerUnit = PixelsPerUnit };

    public byte[] ToPng()
    {
        using var data = Image((int)Size.X, (int)Size.Y).Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    public void Dispose()
    {
        foreach (var (_, _, image) in _drawn)
            image.Dispose();
        _drawn.Clear();
        _picture?.Dispose();
        _image?.Dispose();
    }

    private static Sprite Record(float width, float height, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(width, height)));
        return FromPicture(recorder.EndRecording());
    }

    private static Sprite FromPicture(SKPicture picture) => new(picture, null, new(picture.CullRect.Width, picture.CullRect.Height));

    internal static Sprite FromImage(SKImage image) => new(null, image, new(image.Width, image.Height));

    /// <summary>The picture at about that many pixels; vectors are drawn anew for each size, and the latest sizes are kept.</summary>
    internal SKImage Image(int width, int height)
    {
        if (_image is not null)
            return _image;
        (width, height) = (Math.Clamp(width, 1, 4096), Math.Clamp(height, 1, 4096));
        for (var i = 0; i < _drawn.Count; i++)
        {
            if (_drawn[i].Width == width && _drawn[i].Height == height)
                return _drawn[i].Image;
        }

        if (_drawn.Count == KeptSizes)
        {
            _drawn[0].Image.Dispose();
            _drawn.RemoveAt(0);
        }

        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(width / Size.X, height / Size.Y);
        surface.Canvas.DrawPicture(_picture);
        var image = surface.Snapshot();
        _drawn.Add((width, height, image));
        return image;
    }
}
