/*
 * Makes, colours and sizes the hollow border that marks a tile. Create returns it inactive and
 * fitted to an upright tile, so the caller has to activate it, and call Fit again when the tile
 * lies down.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The frame around a chosen tile, with its sides inside.</summary>
internal static class DiceFrame
{
    private const float SideHeight = 18;

    public static Panel Create(SceneObject parent, float width)
    {
        var frame = Kit.Surface(parent, Color.White, DiceView.CornerRadius + width, "Frame");
        (frame.Hollow, frame.BorderWidth) = (true, width);
        frame.Object.SetActive(false);
        Fit(frame, isHorizontal: false);
        return frame;
    }

    /// <summary>Amber and glowing for the one that counts, else white, or the given colour.</summary>
    public static void Paint(Panel frame, bool isChosen, Color? unchosen = null)
    {
        var amber = Palette.RewardGradient.Evaluate(0);
        frame.BorderColor = isChosen ? amber : unchosen ?? Color.White;
        frame.Shadow = isChosen ? new(amber.WithAlpha(0.7f), 0, 3.5f * frame.BorderWidth) : null;
    }

    public static void Fit(Panel frame, bool isHorizontal)
    {
        var (width, height) = isHorizontal ? (DiceView.Height, DiceView.Width) : (DiceView.Width, DiceView.Height);
        // The border starts at the tile's face, which lies Air inside its cells: a border of 8
        // adds 2 * (8 - 5) = 6 to the width. The height grows by SideHeight as well, and the shift
        // down by half of it leaves the upper edge in place.
        var around = 2 * (frame.BorderWidth - DiceView.Air);
        frame.Transform.Center(width + around, height + around + SideHeight, 0, -SideHeight / 2);
    }
}
