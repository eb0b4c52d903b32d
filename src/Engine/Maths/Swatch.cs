namespace Kestrova.Engine;

/// <summary>A place for a colour that may change while it is on the screen: whatever was painted from it follows.</summary>
public sealed class Swatch(Color initial)
{
    /// <summary>The colour that is in it now.</summary>
    public Color Content { get; private set; } = initial;

    /// <summary>Fills several places at once and has everything drawn anew. Only on the main thread while something is on the screen.</summary>
    public static void Fill(IEnumerable<(Swatch Swatch, Color Color)> colors)
    {
        var changed = false;
        foreach (var (swatch, color) in colors)
        {
            changed |= swatch.Content != color;
            swatch.Content = color;
        }

        if (!changed)
            return;
        SceneLoader.ForEachRoot(static root =>
        {
            foreach (var graphic in root.GetInChildren<Graphic>())
                graphic.Repaint();
        });
    }
}
