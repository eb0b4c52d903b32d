namespace Kestrova.Engine;

/// <summary>What runs the game: a window on the desktop, or nothing but memory in a test.</summary>
public abstract class GameHost
{
    public static GameHost? Current { get; protected set; }

    /// <summary>Asks the program to end after this frame.</summary>
    public abstract void Quit();

    /// <summary>Opens a web or mail address in the program that the system has for it. Tells whether that worked.</summary>
    public bool OpenAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is ("http" or "https" or "mailto") && OpenInSystem(uri.AbsoluteUri);

    public abstract string Clipboard { get; set; }

    protected abstract bool OpenInSystem(string address);
}
