/*
 * Builds the fixed parts of the wheel and the places for the moving ones. On one square object lie
 * the rim with its studs, the ground, an empty "Sectors" object, the sheen, the hub and the
 * pointer. Build then adds the view and gives it the parts it works with, adding the swipe handler
 * to the rim. Sectors are not made here; s_sectorView is the template for them.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Roulette;

public sealed partial class RouletteView
{
    public const float Diameter = 920;

    private const float RimWidth = 42;
    private const float StudSize = 16;
    private const int StudsCount = 24;
    private const float PointerWidth = 96;
    private const float PointerHeight = 128;
    private const float PointerRise = 62;

    private static readonly Template<RouletteSectorView> s_sectorView = new(static parent => RouletteSectorView.Build(parent));

    private SceneObject _sectorsTransform = null!;
    private RouletteCenterView _rouletteCenter = null!;
    private RouletteCylinderView _rouletteCylinder = null!;
    /// <summary>
    /// Made by the caller and kept as a reference; Build does not move it under the wheel.
    /// </summary>
    private SceneObject _vfxConfetti = null!;

    /// <param name="confetti">Thrown for the biggest prize.</param>
    public static RouletteView Build(SceneObject parent, SceneObject confetti)
    {
        var wheel = new SceneObject("Roulette", parent);
        wheel.Transform.Center(Diameter, Diameter);
        var rim = Kit.Surface(wheel, Color.White, name: "Cylinder");
        rim.Gradient = EnvironmentSystem.Instance.GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        (rim.Shadow, rim.IsStill, rim.CatchesPointer) = (new(Palette.Shadow, 18, 56), true, true);
        BuildStuds(rim.Object);

        var ground = Kit.Surface(wheel, Palette.PrimaryLip, name: "Ground");
        ground.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
        var sectors = new SceneObject("Sectors", wheel);
        // The sectors are 920 - 2 * 46 = 828 across on a ground of 836, so a ring of 4 stays
        // visible around them.
        sectors.Transform.Fill(RimWidth + 4, RimWidth + 4, RimWidth + 4, RimWidth + 4);
        // Belongs to the wheel and not to "Sectors", so turning the sectors does not carry it
        // along.
        BuildSheen(wheel);
        var center = RouletteCenterView.Build(wheel);
        var pointer = Kit.Drawing(wheel, "Brindle/Images/WheelPointer", PointerHeight);
        // Rises 62 above the wheel and hangs 128 - 62 = 66 below its top edge: past the rim of 42
        // and 20 into the sectors, which begin at 46.
        pointer.Transform.Place(new(0.5f, 1), PointerWidth, PointerHeight, 0, PointerRise);
        return wheel.Add<RouletteView>(view =>
        {
            (view._sectorsTransform, view._rouletteCenter, view._vfxConfetti) = (sectors, center, confetti);
            // Put on the rim's own object, which was set above to catch the pointer.
            view._rouletteCylinder = rim.Object.Add<RouletteCylinderView>();
        });
    }

    /// <summary>Light from above, which stays where it is while the wheel turns under it.</summary>
    private static void BuildSheen(SceneObject wheel)
    {
        var sheen = Kit.Surface(wheel, Color.White, name: "Sheen");
        sheen.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
        // From white at 0.14 through clear in the middle to black at 0.1, so the colours halfway
        // stay as they are.
        sheen.Gradient = new(new(0, Color.White.WithAlpha(0.14f)), new(0.5f, Color.White.WithAlpha(0)), new(1, Color.Black.WithAlpha(0.1f)));
    }

    private static void BuildStuds(SceneObject rim)
    {
        for (var i = 0; i < StudsCount; i++)
        {
            // Steps of 360 / 24 = 15 degrees, with sine for x and cosine for y, so the count
            // starts at the top and runs clockwise. The added half puts the first stud at 7.5
            // degrees and the last at 352.5, which leaves the top free for the pointer: the
            // nearest studs are about 57 to the side, and the pointer is 48 wide on each side.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / StudsCount);
            // Colours alternate, and an even StudsCount is needed for the last stud to differ from
            // the first.
            var stud = Kit.Surface(rim, i % 2 == 0 ? Palette.RewardSoft : Palette.Card, name: "Stud");
            // The middle of the rim: (920 - 42) / 2 = 439, which is 21 in from the edge at 460.
            const float radius = (Diameter - RimWidth) / 2;
            stud.Transform.Center(StudSize, StudSize, sin * radius, cos * radius);
        }
    }
}
