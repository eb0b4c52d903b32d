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

    public static void Fit(Panel frame, bool isHorizontal)
    {
        var (width, height) = isHorizontal ? (DiceView.Height, DiceView.Width) : (DiceView.Width, DiceView.Height);
        var around = 2 * (frame.BorderWidth - DiceView.Air);
        frame.Transform.Center(width + around, height + around + SideHeight, 0, -SideHeight / 2);
    }
}
