using SkiaSharp;
using Svg.Skia;

namespace Kestrova.DrawPictures;

/// <summary>Reads an SVG file as a recorded picture whose upper left corner is the origin.</summary>
internal static class SvgPicture
{
    public static SKPicture Read(byte[] content)
    {
        using var svg = new SKSvg();
        using var stream = new MemoryStream(content);
        var picture = svg.Load(stream) ?? throw new InvalidDataException("The picture is no valid SVG.");
        var bounds = picture.CullRect;
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(bounds.Width, bounds.Height));
        canvas.Translate(-bounds.Left, -bounds.Top);
        canvas.DrawPicture(picture);
        return recorder.EndRecording();
    }
}
