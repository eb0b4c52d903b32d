using SDL;
using static SDL.SDL3;

namespace Kestrova.Engine;

/// <summary>Opens the window together with the way to draw into it that the machine and the player's switch allow.</summary>
internal static unsafe class WindowSurface
{
    private const SDL_WindowFlags CommonFlags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    public static IWindowSurface? Open(DesktopOptions options, out SDL_Window* window)
    {
        var (width, height) = SizeOnScreen(options);
        if (options.Drawing == Drawing.OpenGl || options.Drawing == Drawing.Automatic && HasGraphicsCard)
        {
            window = SDL_CreateWindow(options.Title, width, height, CommonFlags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window is not null)
            {
                if (OpenGlSurface.TryCreate(window, acceptSoftware: options.Drawing == Drawing.OpenGl) is { } surface)
                    return surface;
                SDL_DestroyWindow(window);
            }

            if (options.Drawing == Drawing.OpenGl)
                EngineLog.Warning("OpenGL does not work here; the processor draws instead.");
        }

        // The processor's picture goes to the window as it is; a detour over a renderer would cost a copy.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        window = SDL_CreateWindow(options.Title, width, height, CommonFlags);
        return window is null ? null : new RasterSurface(window);
    }

    /// <summary>On a low screen, such as most laptops have, the window is smaller, so that nothing of it opens beyond the edge.</summary>
    private static (int Width, int Height) SizeOnScreen(DesktopOptions options)
    {
        const float PartWithoutFrame = 0.92f;

        SDL_Rect screen;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen) || (options.Width <= screen.w && options.Height <= screen.h))
            return (options.Width, options.Height);

        var scale = PartWithoutFrame * MathF.Min((float)screen.w / options.Width, (float)screen.h / options.Height);
        return ((int)(options.Width * scale), (int)(options.Height * scale));
    }

    /// <summary>Linux shows its cards as devices. Without one, only asking OpenGL would load an emulator of 50 MB, to leave it again.</summary>
    private static bool HasGraphicsCard =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidia0") || File.Exists("/dev/dxg");
}
