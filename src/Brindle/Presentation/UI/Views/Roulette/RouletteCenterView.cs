/*
 * Builds the round button in the middle of the wheel: a rim with the board's outline gradient, a
 * face inside it and an icon. The rim object carries the button and catches the pointer.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Roulette;

/// <summary>The wheel's hub, which spins it when tapped.</summary>
public sealed class RouletteCenterView : AbstractButton
{
    private const float Diameter = 200;
    private const float RimWidth = 22;

    public static RouletteCenterView Build(SceneObject parent)
    {
        var rim = Kit.Surface(parent, Color.White, name: "Center");
        rim.Transform.Center(Diameter, Diameter);
        // Read once, while building, straight from the environment system, since there is no view
        // yet to ask.
        rim.Gradient = EnvironmentSystem.Instance.GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        (rim.Shadow, rim.CatchesPointer) = (new(Palette.Shadow, 8, 26), true);
        var face = Kit.Surface(rim.Object, Palette.Card, name: "Face");
        // Leaves a face of 200 - 2 * 22 = 156 across, with the icon of 80 in it.
        face.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
        Kit.Icon(face.Object, Icons.Restart, 80, Palette.Primary);
        return Kit.Tappable<RouletteCenterView>(rim.Object, rim.Object, static view => view.DisabledLook = null);
    }
}
