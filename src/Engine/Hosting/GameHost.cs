namespace Kestrova.Engine;

/// <summary>What runs the game: a window on the desktop, or nothing but memory in a test.</summary>
public abstract class GameHost
{
    protected GameHost()
    {
        Clock.Reset();
        MainThread = MainThread.Install();
        Current = this;
    }

    public static GameHost? Current { get; private set; }

    /// <summary>The thread that the game lives on, which is the one that made this host.</summary>
    private protected MainThread MainThread { get; }

    /// <summary>Raised after the last frame, for whoever still writes on other threads to bring that to its end.</summary>
    public event Action? Ended;

    /// <summary>Asked when the player closes the window: true keeps it open.</summary>
    public Func<bool>? StaysOpen { get; set; }

    /// <summary>Asks the program to end after this frame.</summary>
    public abstract void Quit();

    /// <summary>Opens a web or mail address in the program that the system has for it. Tells whether that worked.</summary>
    public Task<bool> OpenAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is ("http" or "https" or "mailto")
            ? OpenInSystem(uri.AbsoluteUri)
            : Task.FromResult(false);

    public abstract string Clipboard { get; set; }

    protected abstract Task<bool> OpenInSystem(string address);

    /// <summary>The mouse pointer takes another shape.</summary>
    protected internal virtual void ShowPointer(PointerShape shape)
    {
    }

    /// <summary>A text field took or gave up the keyboard.</summary>
    protected internal virtual void SetTyping(bool isTyping)
    {
    }

    /// <summary>The player closes the window. Tells whether it does.</summary>
    private protected bool TryClose()
    {
        if (StaysOpen?.Invoke() == true)
            return false;

        Quit();
        return true;
    }

    /// <summary>Ends everything that lives and keeps what the player did. Another host may follow.</summary>
    private protected void EndGame()
    {
        MainThread.RunPosted(); // what goes on after the end would find nothing to go on with
        World.Reset();
        Input.Reset();
        AudioMixer.Reset();
        MainThread.Uninstall();
        Clock.CancelDelays(); // only now, so that nothing of the game goes on in the middle of its end
        Ended?.Invoke();
        Preferences.Save();
        Current = null;
    }
}
