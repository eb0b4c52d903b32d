/*
 * Lets Skia paint directly into the memory of SDL's window surface, which SDL then shows; the
 * wrapper is kept from frame to frame while that memory and its size stay the same.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestrova.Engine;

/// <summary>Draws with the processor, straight into the window's pixels.</summary>
internal sealed unsafe class RasterSurface(SDL_Window* window) : IWindowSurface
{
    private SKSurface? _surface;
    private nint _pixels;
    private (int Width, int Height) _size;

    public void Draw()
    {
        var target = SDL_GetWindowSurface(window);
        if (target is null)
            return;
        // SDL may replace its surface when the window is resized, and an old wrapper would then
        // write to freed memory.
        if (_surface is null || _pixels != target->pixels || _size != (target->w, target->h))
        {
            _surface?.Dispose();
            (_pixels, _size) = (target->pixels, (target->w, target->h));
            _surface = SKSurface.Create(new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Opaque), target->pixels, target->pitch);
        }

        Renderer.Draw(_surface.Canvas, target->w, target->h);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() => _surface?.Dispose();
}
