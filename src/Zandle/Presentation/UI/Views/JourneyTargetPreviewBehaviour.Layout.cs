/*
 * Builds the card that states a level's target, and hands its parts and its enter and exit motions
 * to the view. The score and the crystals take nearly the same strip at the card's lower edge, so
 * only one of them should be visible for a target; the crystals' SetTarget hides their row when
 * the game is not about crystals.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class JourneyTargetPreviewBehaviour
{
    /// <summary>A card in the middle of its parent, with the rest of it veiled.</summary>
    public static JourneyTargetPreviewBehaviour Build(SceneObject parent)
    {
        var preview = new SceneObject("TargetPreview", parent);
        var content = new SceneObject("Content", preview);
        // Only the content starts hidden. The preview object that carries the view stays on.
        content.SetActive(false);
        var card = new SceneObject("Card", content);
        card.Transform.Center(800, 400);
        card.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.Shadow) = (Palette.Card, 56, new Shadow(Palette.Shadow, 24, 90)));
        var title = new SceneObject("Title", card);
        title.Transform.Top(70, 74, 50, 50);
        var titleLabel = title.Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.MinFontSize, label.Color) = (FontFace.Medium, 48, 30, Palette.MutedInk));

        var placement = new SceneObject("TargetScore", card);
        placement.Transform.Bottom(180, 56, 50, 50);
        var score = NumericTextView.Build(placement, FontFace.Bold, 130, Palette.Primary);
        var row = new SceneObject("Crystals", card);
        row.Transform.Bottom(140, 62, 50, 50);
        // Enlarges the row for the card: a counter of 92 by 108 appears as 115 by 135, which still
        // fits the height of 140.
        row.Transform.LocalScale = new(1.25f, 1.25f, 1);
        var crystals = JourneyTargetCrystalsView.Build(row);
        return preview.Add<JourneyTargetPreviewBehaviour>(view =>
        {
            (view._content, view._title, view._targetScorePlacement) = (content, titleLabel, placement);
            (view._targetScore, view._targetCrystals) = (score, crystals);
            view._showAnimation = Motions.Enter(preview, content, 0.28f, 0.8f);
            view._hideAnimation = Motions.Exit(preview, content, 0.2f);
        });
    }
}
