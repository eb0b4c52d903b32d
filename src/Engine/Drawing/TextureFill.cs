/*
 * Makes a shader from a sprite and keeps it until Over is given another sprite or rectangle. The
 * shader stays owned here, so callers must not dispose it, and call Release at the end.
 */
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A sprite stretched over a rectangle, as the filling of what is drawn in it.</summary>
internal sealed class TextureFill
{
    private Sprite? _sprite;
    private SKRect _bounds;
    private SKShader? _shader;

    public SKShader? Over(Sprite? sprite, in SKRect bounds)
    {
        if (sprite == _sprite && bounds == _bounds)
            return _shader;
        Release();
        (_sprite, _bounds) = (sprite, bounds);
        if (sprite is null)
            return null;
        var image = sprite.Image((int)MathF.Ceiling(bounds.Width), (int)MathF.Ceiling(bounds.Height));
        // Pixel sprites come in their own size, whatever was asked: 50 pixels over a width of 200
        // are scaled by 4.
        var toBounds = SKMatrix.CreateScaleTranslation(bounds.Width / image.Width, bounds.Height / image.Height, bounds.Left, bounds.Top);
        return _shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), toBounds);
    }

    public void Release()
    {
        _shader?.Dispose();
        (_shader, _sprite) = (null, null);
    }
}
