using Kestrova.Engine;

namespace Kestrova.Platform.Sharing;

/// <summary>Hands a text to another program of the player's choice. On a desktop that is a new mail.</summary>
public static class ShareSheet
{
    /// <summary>Mail programs refuse addresses that are much longer.</summary>
    private const int MaxLength = 1500;

    /// <summary>Tells whether a program took it. A long text is cut.</summary>
    public static Task<bool> Share(string title, string text)
    {
        var body = text.Length <= MaxLength ? text : $"{text[..MaxLength]}...";
        return GameHost.Current?.OpenAddress($"mailto:?subject={Uri.EscapeDataString(title)}&body={Uri.EscapeDataString(body)}") ?? Task.FromResult(false);
    }
}
