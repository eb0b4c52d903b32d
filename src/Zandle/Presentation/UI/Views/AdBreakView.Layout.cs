/*
 * Builds the overlay that AdBreakView shows around an ad: a shade over the parent with a card in
 * the middle, holding a picture on a disc and a line of text. The view sits on the outer object
 * and gets the picture, its sprites and the two animations from here, while Show and Hide in the
 * other half of the class play them.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class AdBreakView
{
    /// <summary>
    /// Show goes through these in order and starts again after the last: Video, Clock, Music, then
    /// Video. At least one path is needed, since Show reads index 0 after wrapping around.
    /// </summary>
    private static readonly string[] s_icons = ["Images/Video", "Images/Clock", "Images/Music"];

    /// <summary>Covers its parent, which should be the whole screen.</summary>
    public static AdBreakView Build(SceneObject parent)
    {
        var overlay = new SceneObject("AdBreak", parent);
        var content = new SceneObject("Content", overlay);
        // Starts hidden. Only the content is off, not the object that carries the view.
        content.SetActive(false);
        content.Add<Panel>(static panel => panel.Color = Palette.Shade);
        var card = new SceneObject("Card", content);
        card.Transform.Center(380, 380);
        card.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.Shadow) = (Palette.Card, 60, new Shadow(Palette.Shadow, 20, 60)));
        var disc = new SceneObject("Disc", card);
        disc.Transform.Center(190, 190, 0, 42);
        // 95 is half of 190, which makes the panel a circle.
        disc.Add<Panel>(static panel => (panel.Color, panel.CornerRadius) = (Palette.PrimarySoft, 95));
        var picture = new SceneObject("Icon", disc);
        picture.Transform.Center(104, 104);
        // No sprite is set here, because Show chooses one before it plays the enter animation.
        var icon = picture.Add<Image>(static image => (image.PreserveAspect, image.Color) = (true, Palette.Primary));
        var text = new SceneObject("Text", card);
        text.Transform.Bottom(64, 38, 30, 30);
        text.Add<TextLabel>(static label => (label.Face, label.FontSize, label.MinFontSize, label.Color) = (FontFace.Medium, 44, 26, Palette.MutedInk));
        text.Add<LocalizedText>(static text => text.Text = StringId.AdLabel);
        return overlay.Add<AdBreakView>(view =>
        {
            (view._icon, view._iconSprites) = (icon, [.. s_icons.Select(static path => Resources.Load<Sprite>(path)!)]);
            view._showAnimation = Motions.Enter(overlay, content, 0.2f, 1);
            view._hideAnimation = Motions.Exit(overlay, content, 0.2f);
        });
    }
}
