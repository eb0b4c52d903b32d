/*
 * Runs the game from start to exit in an SDL window. Run secures the player's data, opens the
 * window, stays in Loop until the game quits and leaves the rest to Close. Each round of Loop
 * reads the events, advances the world, draws if something asks for it, and rests until the next
 * frame. Rests grow longer while nothing moves, and other threads end them through Wake.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Kestrova.Engine;

/// <summary>The game in a native window.</summary>
public sealed unsafe class DesktopHost : GameHost
{
    /// <summary>What a frame may come late before the game's time waits for it.</summary>
    private const double LongestDelay = 0.1;

    /// <summary>After so many seconds in which nothing moved the game takes longer steps, and later longer ones still.</summary>
    private static readonly (double After, double Step)[] s_rests = [(3, 1 / 5.0), (0.5, 1 / 15.0)];

    private readonly DesktopOptions _options;
    /// <summary>
    /// Null until OpenWindow succeeds, which Close takes into account.
    /// </summary>
    private SDL_Window* _window;
    private IWindowSurface _surface = null!;
    private AudioDevice? _audio;
    /// <summary>
    /// Volatile because Quit may run on another thread, as it does for signals, while Loop reads
    /// this.
    /// </summary>
    private volatile bool _quit;
    private bool _isHidden;
    /// <summary>
    /// On Loop's clock, in seconds.
    /// </summary>
    private double _savedAt;
    private SDL_Cursor* _cursor;

    private DesktopHost(DesktopOptions options) => _options = options;

    /// <summary>
    /// A target of 0 or less follows the display: 60 Hz gives 16.7 ms.
    /// </summary>
    private static double FrameSeconds => 1.0 / (Screen.TargetFrameRate > 0 ? Screen.TargetFrameRate : Screen.RefreshRate);

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>Opens the window, plays until the player leaves, and returns the program's exit code.</summary>
    public static int Run(DesktopOptions options)
    {
        WarmUp.Begin();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            Console.Error.WriteLine($"{options.Title} needs a display to open its window, and found none ({SDL_GetError()}).");
            return 1;
        }

        if (!PlayerData.TryEnter(out var hold))
        {
            // Another instance holds the data. If this start carries a link and the game handles
            // links, that instance is offered it, and success ends this one without a message.
            if (options is { Link: { } link, OpenLink: not null } && LinkDoor.TryHandOver(link))
            {
                SDL_Quit();
                return 0;
            }

            SayAlreadyOpen(options);
            return 1;
        }

        // Let go last: until the game has saved, the next one may not begin.
        using var held = hold;
        var host = new DesktopHost(options);
        try
        {
            if (host.OpenWindow() is { } problem)
            {
                Console.Error.WriteLine($"{options.Title} could not open its window: {problem}.");
                return 1;
            }

            host.Loop();
            return 0;
        }
        finally
        {
            // Also runs when the window failed to open, so Close must cope with a host that is
            // only partly set up.
            host.Close();
        }
    }

    public override void Quit()
    {
        // The flag comes before the wake-up, or a loop that wakes at once could miss it and go
        // back to rest.
        _quit = true;
        Wake();
    }

    protected internal override void SetTyping(bool isTyping)
    {
        if (isTyping)
            SDL_StartTextInput(_window);
        else
            SDL_StopTextInput(_window);
    }

    protected internal override void ShowPointer(PointerShape shape)
    {
        var previous = _cursor;
        _cursor = SDL_CreateSystemCursor(shape switch
        {
            PointerShape.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
            PointerShape.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
            _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
        });
        // The new cursor is put in use before the old one is destroyed, so the cursor shown is
        // never one already freed.
        SDL_SetCursor(_cursor);
        if (previous is not null)
            SDL_DestroyCursor(previous);
    }

    /// <remarks>On Linux SDL would not tell whether there was a program for it.</remarks>
    protected override Task<bool> OpenInSystem(string address) =>
        OperatingSystem.IsLinux() ? DesktopOpener.Open(address) : Task.FromResult<bool>(SDL_OpenURL(address));

    private static void SayAlreadyOpen(DesktopOptions options)
    {
        var message = options.AlreadyOpen();
        Console.Error.WriteLine(message);

        // A game that ends by itself has nobody who would close the message.
        if (options.QuitAfter <= 0)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, options.Title, message, null);
        SDL_Quit();
    }

    private string? OpenWindow()
    {
        _surface = WindowSurface.Open(_options, out _window)!;
        if (_surface is null)
            return SDL_GetError();
        SDL_SetWindowMinimumSize(_window, 270, 400);
        // The screen's size must be known before Loop loads the first scene.
        ReadScreen();
        return null;
    }

    private void Loop()
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, OnSignal);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, OnSignal);
        // Lets work posted from elsewhere end a long rest instead of waiting up to a fifth of a
        // second.
        MainThread.Posted = Wake;
        // The device is opened at the first need and kept, even a silent one, so a failed opening
        // is not tried again.
        AudioMixer.DeviceNeeded = () => _audio ??= AudioDevice.Open();
        _options.Prepare?.Invoke();
        // Disposed when Loop ends, before Close destroys the window that OnLink raises.
        using var door = _options.OpenLink is null ? null : new LinkDoor(OnLink);
        if (_options.Link is { } link)
            _options.OpenLink?.Invoke(link);
        SceneLoader.Load(_options.FirstScene);

        var clock = Stopwatch.StartNew();
        // The time the world has reached, the time of the last movement or drawing, the length of
        // the rest just taken, and whether the start has been reported.
        var (previous, lastMoved, step, reported) = (0.0, 0.0, 0.0, false);
        while (!_quit && (_options.QuitAfter <= 0 || previous < _options.QuitAfter))
        {
            ReadEvents();
            var now = clock.Elapsed.TotalSeconds;
            // A stall does not make the game leap: after 2 seconds at 60 Hz it moves on by 0.117.
            // The planned rest is part of the limit, so a long one counts in full.
            World.Step(Math.Min(now - previous, step + LongestDelay));
            previous = now;
            // Something that has begun counts as movement even before it draws, and brings back
            // the quick pace.
            if (World.HasBegun)
                (World.HasBegun, lastMoved) = (false, now);
            // While the window is hidden the request stays set and is met on return. It is cleared
            // before drawing, so one made during the drawing is kept for the next round.
            if (World.MustDraw && !_isHidden)
            {
                World.MustDraw = false;
                _surface.Draw();
                lastMoved = now;
                if (_options.ReportStart && !reported && SceneLoader.Loaded[0].IsActivated)
                {
                    reported = true;
                    ReportStart();
                }
            }

            SavePreferences(now);
            // A hidden window counts as quiet for ever and gets the longest rest.
            step = StepAfter(_isHidden ? double.MaxValue : now - lastMoved);
            // After an uninterrupted rest the next round's World.Step covers the time slept. After
            // one cut short it is covered right here, before ReadEvents handles what woke the
            // game.
            if (!Rest(clock, now, step))
                continue;

            // What the player did begins now, and not when the rest began.
            previous = clock.Elapsed.TotalSeconds;
            World.Step(previous - now);
        }
    }

    private void SavePreferences(double now)
    {
        // Saves at most once a second. Later changes remain marked as unsaved and are picked up by
        // a later round.
        if (!Preferences.HasUnsavedChanges || now - _savedAt < 1)
            return;
        _savedAt = now;
        // Written in the background, so the frame does not wait for the disk.
        Task.Run(Preferences.Save).Forget();
    }

    private static double StepAfter(double quietSeconds)
    {
        // The longest time must come first, as the first match wins: 4 quiet seconds give 1/5, 1
        // second gives 1/15, and 0.2 match nothing and give the normal frame.
        foreach (var (after, step) in s_rests)
        {
            if (quietSeconds > after)
                return step;
        }

        return FrameSeconds;
    }

    /// <summary>
    /// Sleeps until the next frame is due: there is never more than one a refresh, however much the player does.
    /// A longer rest ends as soon as he does something. Tells whether he cut one short.
    /// </summary>
    private static bool Rest(Stopwatch clock, double began, double step)
    {
        var left = Math.Max(began + step - clock.Elapsed.TotalSeconds, 0); // SDL takes less than nothing for ever
        // Waiting with null leaves the event in the queue for ReadEvents. At the normal pace no
        // event is awaited, so input cannot shorten a frame.
        var isWoken = step > FrameSeconds && SDL_WaitEventTimeout(null, (int)(left * 1000));
        // Even a woken rest lasts one full frame. Woken after 5 ms at 60 Hz, it sleeps 11.7 ms
        // more and returns false, as so short a time can simply pass in the next step.
        var early = began + FrameSeconds - clock.Elapsed.TotalSeconds;
        if (early <= 0)
            return isWoken;
        SDL_DelayNS((ulong)(early * 1e9));
        return false;
    }

    private void Close()
    {
        // A window that closes also loses the focus, which is when games are saved.
        World.NotifyFocus(false);
        World.NotifyPause(true);
        // The game ends while sound and window still exist. Then they go in order of dependence:
        // the surface before the window it draws on, and SDL itself last.
        EndGame();
        _audio?.Dispose();
        _surface?.Dispose();
        if (_window is not null)
            SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    /// <summary>Whoever opens a link elsewhere wants to see where it leads.</summary>
    private void OnLink(Uri link)
    {
        // Raising alone would not bring back a minimized window, so it is restored first.
        if (_isHidden)
            SDL_RestoreWindow(_window);
        SDL_RaiseWindow(_window);
        _options.OpenLink?.Invoke(link);
    }

    private void OnSignal(PosixSignalContext signal)
    {
        // Cancels the immediate end of the process, so that Loop can finish its round and Close
        // can still notify and end the game.
        signal.Cancel = true;
        Quit();
    }

    /// <summary>An empty event ends the wait for the next one.</summary>
    private static void Wake()
    {
        // Callable from any thread. SDL copies the event, so a local is enough, and ReadEvents has
        // no case for this type and lets it pass.
        SDL_Event wake = default;
        wake.type = (uint)SDL_EventType.SDL_EVENT_USER;
        SDL_PushEvent(&wake);
    }

    private void ReadEvents()
    {
        SDL_Event item;
        // Empties the whole queue, so all input waiting at this point takes effect in the same
        // World.Step.
        while (SDL_PollEvent(&item))
        {
            switch ((SDL_EventType)item.type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    // When the game refuses to close, a hidden window is brought back.
                    if (!TryClose() && _isHidden)
                        SDL_RestoreWindow(_window); // or nobody sees why
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                    ReadScreen();
                    break;
                // The system may have lost the window's content, so it is drawn although nothing
                // in the game changed.
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                    World.MustDraw = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                    SetHidden(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                    SetHidden(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    World.NotifyFocus(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    World.NotifyFocus(false);
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN:
                    // Repeats count for typing but not as presses: a held Backspace goes on
                    // deleting, while a held Escape acts once.
                    if (Input.Typing is not null)
                        Input.Type(EditingText(item.key));
                    if (!item.key.repeat)
                        Press(item.key.key);
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                    Input.Type(item.text.GetText() ?? "");
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when item.button.button == 1:
                    Point(Input.PointerAction.Down, item.button.x, item.button.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when item.button.button == 1:
                    Point(Input.PointerAction.Up, item.button.x, item.button.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    Point(Input.PointerAction.Move, item.motion.x, item.motion.y);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                    Hover.MoveTo(null);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    // The wheel event carries the pointer's place itself, so scrolling hits what
                    // lies under it without a preceding move.
                    Point(Input.PointerAction.Scroll, item.wheel.mouse_x, item.wheel.mouse_y, new(item.wheel.x, item.wheel.y));
                    break;
            }
        }
    }

    private void SetHidden(bool hidden)
    {
        // Minimizing and hiding both lead here, and may follow one another; the game is told of
        // one pause only.
        if (_isHidden == hidden)
            return;
        _isHidden = hidden;
        World.NotifyPause(hidden);
        World.MustDraw = true;
        // Saved at once and on this thread, without the one-second spacing of SavePreferences.
        if (hidden)
            Preferences.Save();
    }

    private void Point(Input.PointerAction action, float x, float y, System.Numerics.Vector2 scroll = default)
    {
        // SDL reports the pointer in window units while Screen works in pixels: at a density of 2,
        // (100, 50) becomes (200, 100).
        var density = SDL_GetWindowPixelDensity(_window);
        Input.Point(action, Screen.ToWorld(x * density, y * density), scroll);
    }

    /// <summary>What a key that writes no character does to a text, and what Control and V put there.</summary>
    private string EditingText(in SDL_KeyboardEvent key) => key.key switch
    {
        SDL_Keycode.SDLK_BACKSPACE => TextField.Backspace.ToString(),
        SDL_Keycode.SDLK_TAB => TextField.Tab.ToString(),
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => TextField.Enter.ToString(),
        SDL_Keycode.SDLK_V when (key.mod & SDL_Keymod.SDL_KMOD_CTRL) != 0 => string.Concat(Clipboard.Where(static character => !char.IsControl(character))),
        _ => "",
    };

    private static void Press(SDL_Keycode code)
    {
        var key = code switch
        {
            SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
            SDL_Keycode.SDLK_RETURN => Key.Enter,
            SDL_Keycode.SDLK_SPACE => Key.Space,
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_UP => Key.Up,
            SDL_Keycode.SDLK_DOWN => Key.Down,
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_TAB => Key.Tab,
            SDL_Keycode.SDLK_F11 => Key.F11,
            SDL_Keycode.SDLK_KP_0 => Key.Keypad0,
            SDL_Keycode.SDLK_KP_1 => Key.Keypad1,
            SDL_Keycode.SDLK_KP_2 => Key.Keypad2,
            SDL_Keycode.SDLK_KP_3 => Key.Keypad3,
            SDL_Keycode.SDLK_KP_9 => Key.Keypad9,
            SDL_Keycode.SDLK_KP_PLUS => Key.KeypadPlus,
            SDL_Keycode.SDLK_KP_MINUS => Key.KeypadMinus,
            _ => Key.None,
        };
        // Keys without an entry above are dropped here; their characters arrive separately as text
        // input.
        if (key != Key.None)
            Input.Press(key);
    }

    private void ReadScreen()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        // A scale of 1 stands for 96 dots per inch, so 1.5 gives 144. SDL returns 0 on failure,
        // and the lower limit turns that into 48.
        Screen.DotsPerInch = 96 * Math.Max(SDL_GetWindowDisplayScale(_window), 0.5f);
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
        // A missing mode, or a rate below 30 such as 0 for unknown, falls back to 60; 59.94 is
        // rounded to 60. FrameSeconds divides by this, so it must not be 0.
        Screen.RefreshRate = mode is not null && mode->refresh_rate >= 30 ? (int)MathF.Round(mode->refresh_rate) : 60;
        // Comes last, so that whatever the resize sets off finds the new density and refresh rate.
        Screen.Resize(width, height);
    }

    internal static void ReportStart()
    {
        using var process = Process.GetCurrentProcess();
        // Counted from the start of the process, so the loading of the runtime is included.
        var milliseconds = (DateTime.Now - process.StartTime).TotalMilliseconds;
        EngineLog.Info(FormattableString.Invariant($"First frame after {milliseconds:F0} ms, {process.WorkingSet64 / 1048576.0:F1} MB resident."));
    }
}
