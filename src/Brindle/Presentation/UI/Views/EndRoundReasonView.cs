/*
 * Builds a banner with one line of text on a gradient face, and lets the text be set later. Build
 * nests an outer object for the place, an inner one for the transition and a face that holds the
 * text, which SetReason then fills.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Tells across the table why the round is over.</summary>
public sealed class EndRoundReasonView : AppearingView
{
    private LocalizedText _reason = null!;

    /// <summary>Lies a little below the middle of its parent.</summary>
    public static EndRoundReasonView Build(SceneObject parent)
    {
        var item = new SceneObject("EndRoundReason", parent);
        item.Transform.Center(860, 132, 0, -60);
        // Handed to the transition in place of the outer object, which keeps the position set
        // above.
        var content = new SceneObject("Content", item);
        var face = Kit.Surface(content, Color.White, name: "Face");
        (face.Gradient, face.Shadow) = (Palette.PrimaryGradient, new(Palette.Shadow, 12, 40));
        Kit.FitWidth(face.Object, 132, 320, 860, 64);
        var reason = Kit.Text(face.Object, string.Empty, Kit.FontSize.Title, FontFace.Bold, Palette.OnColor);
        return item.Add<EndRoundReasonView>(view =>
        {
            view._reason = reason.Object.Get<LocalizedText>()!;
            view.Appear(content, Kit.PopTransition(content, face.Object));
        });
    }

    public void SetReason(string reason) => _reason.SetLocalizedText(reason);
}
