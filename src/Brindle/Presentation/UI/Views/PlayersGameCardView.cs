/*
 * Draws a table of cloth with a rim, using the gradients of the game board's style. Build nests
 * the cloth inside the rim and adds a lamp glow on it; both panels are white until Invalidate
 * gives them their gradients. Players' cards are added under Cloth by whoever uses the view.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The cloth on which players meet before their game.</summary>
public sealed class PlayersGameCardView() : StyledView(StyleGroupId.BoardView)
{
    private const float RimWidth = 16;
    private const float CornerRadius = 56;

    private Panel _rim = null!;
    private Panel _background = null!;

    /// <summary>Where the players' cards belong.</summary>
    public SceneObject Cloth => _background.Object;

    /// <summary>Fills its parent.</summary>
    public static PlayersGameCardView Build(SceneObject parent)
    {
        var rim = Kit.Surface(parent, Color.White, CornerRadius, "PlayersCard");
        rim.Shadow = new(Palette.Shadow, 14, 40);
        // The inner radius is 56 - 16 = 40, the rim's less its width, so the rim stays equally
        // wide around the corners. The fill below uses the same 16.
        var cloth = Kit.Surface(rim.Object, Color.White, CornerRadius - RimWidth, "Cloth");
        cloth.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
        // Does not catch the pointer, so the glow cannot take taps meant for something else on the
        // cloth.
        new SceneObject("Lamp", cloth.Object).Add<Image>(static image =>
            (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>("Environment/Sprites/LampGlow"), false));
        return rim.Object.Add<PlayersGameCardView>(view => (view._rim, view._background) = (rim, cloth));
    }

    /// <summary>
    /// Reads both gradients afresh and keeps no copy of its own, so calling it again is enough to
    /// follow a change of style.
    /// </summary>
    public override void Invalidate()
    {
        base.Invalidate();
        _rim.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        _background.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewBackgroundGradient);
    }
}
