/*
 * Wraps the window's default framebuffer in a Skia surface, which Draw paints and then swaps onto
 * the screen. TryCreate owns the context until it returns an object; if a step fails, it destroys
 * the context and returns null. The target is made at the first Draw and again when Screen's pixel
 * size differs from it.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestrova.Engine;

/// <summary>Draws with the graphics card.</summary>
internal sealed unsafe class OpenGlSurface : IWindowSurface
{
    private const uint GlRenderer = 0x1F01;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRContext _skia;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    private OpenGlSurface(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        _window = window;
        _context = context;
        _skia = skia;
    }

    /// <summary>None when there is no context, or only one that a program emulates while the processor would be quicker by itself.</summary>
    public static OpenGlSurface? TryCreate(SDL_Window* window, bool acceptSoftware)
    {
        var context = SDL_GL_CreateContext(window);
        if (context is null)
            return null;
        // The renderer's name can be asked for only now, because SDL_GL_CreateContext has made the
        // context current.
        if ((acceptSoftware || !IsSoftware()) && GRGlInterface.Create() is { } gl && GRContext.CreateGl(gl) is { } skia)
        {
            SDL_GL_SetSwapInterval(1);
            return new(window, context, skia);
        }

        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Draw()
    {
        if (_target is null || _target.Width != Screen.PixelWidth || _target.Height != Screen.PixelHeight)
            Resize();
        Renderer.Draw(_surface!.Canvas, Screen.PixelWidth, Screen.PixelHeight);
        // Skia holds commands back, so they must reach OpenGL before the swap shows the frame.
        _skia.Flush();
        SDL_GL_SwapWindow(_window);
    }

    public void Dispose()
    {
        // Skia's objects release their OpenGL resources through the context, so it goes last.
        _surface?.Dispose();
        _target?.Dispose();
        _skia.Dispose();
        SDL_GL_DestroyContext(_context);
    }

    private void Resize()
    {
        _surface?.Dispose();
        _target?.Dispose();
        _target = new GRBackendRenderTarget(Screen.PixelWidth, Screen.PixelHeight, 0, 8, new GRGlFramebufferInfo(0, SKColorType.Rgba8888.ToGlSizedFormat()));
        // OpenGL counts rows from the bottom; with the other origin the picture would be upside
        // down.
        _surface = SKSurface.Create(_skia, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    private static bool IsSoftware()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        var name = getString is null ? null : Marshal.PtrToStringUTF8((nint)getString(GlRenderer));
        // A driver that gives no name counts as software too.
        return name is null || name.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) || name.Contains("softpipe", StringComparison.OrdinalIgnoreCase);
    }
}
