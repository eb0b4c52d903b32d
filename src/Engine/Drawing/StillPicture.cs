using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>Something large that seldom changes, kept as the pixels that it last had.</summary>
internal sealed class StillPicture : IDisposable
{
    private SKImage? _image;
    private SKMatrix _matrix;
    private SKRect _reach;

    /// <summary>Draws it at the canvas's place; it is painted anew only for another place or size.</summary>
    /// <param name="reach">What it may cover, in the canvas's space.</param>
    public void Draw(SKCanvas canvas, in SKRect reach, SKPaint blend, Action<SKCanvas> paint)
    {
        var matrix = canvas.TotalMatrix;
        var pixels = SKRectI.Ceiling(matrix.MapRect(reach), outwards: true);
        if (_image is null || _matrix != matrix || _reach != reach)
        {
            Dispose();
            (_matrix, _reach) = (matrix, reach);
            using var surface = SKSurface.Create(new SKImageInfo(Math.Max(pixels.Width, 1), Math.Max(pixels.Height, 1), SKImageInfo.PlatformColorType, SKAlphaType.Premul));
            surface.Canvas.SetMatrix(matrix.PostConcat(SKMatrix.CreateTranslation(-pixels.Left, -pixels.Top)));
            paint(surface.Canvas);
            _image = surface.Snapshot();
        }

        canvas.ResetMatrix();
        canvas.DrawImage(_image, pixels.Left, pixels.Top, SKSamplingOptions.Default, blend);
        canvas.SetMatrix(matrix);
    }

    public void Dispose()
    {
        _image?.Dispose();
        _image = null;
    }
}
