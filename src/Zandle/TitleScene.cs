/*
 * Builds the title screen as a tree under one root object, with the name and a card that holds the
 * tagline. The component sits on that root and watches for Escape during its updates.
 */
using Kestrova.Engine;

namespace Kestrova.Zandle;

/// <summary>The game's name; Escape leaves.</summary>
public sealed class TitleScene : Component
{
    public static void Build(Scene scene)
    {
        var root = new SceneObject("Title", scene);
        root.Add<Canvas>();
        root.Add<TitleScene>();
        root.Add<Panel>(panel => panel.Gradient = new(Color.Hex("#F9FAFE"), Color.Hex("#E9EDFB")));

        var name = new SceneObject("Name", root);
        name.Transform.Center(900, 160, 0, 90);
        name.Add<TextLabel>(label =>
        {
            (label.Text, label.Face, label.FontSize) = ("Zandle", FontFace.Bold, 150);
            label.Color = Color.Hex("#4255D6");
        });
        var card = new SceneObject("Card", root);
        card.Transform.Center(760, 150, 0, -90);
        // The radius of 75 is half of the 150 given to Center above, which rounds the card's ends
        // fully; change the two together.
        card.Add<Panel>(panel => (panel.CornerRadius, panel.Shadow) = (75, new Shadow(Color.Hex("#4255D62E"), 12, 36)));
        var line = new SceneObject("Line", card);
        line.Add<TextLabel>(label => (label.Text, label.FontSize, label.Color) = ("Pair the numbers, clear the board", 40, Color.Hex("#6D78A3")));
    }

    protected override void OnUpdate()
    {
        // Without a current host, Escape does nothing.
        if (Input.WentDown(Key.Escape))
            GameHost.Current?.Quit();
    }
}
